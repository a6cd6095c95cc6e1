import type { ChartOption } from '#/platform/charts/chartOption'
import { reportDay } from '../parseReportDate'
import type { KpiDetailRowDTO, KpiPeriod } from './kpiTypes'

/** What the line of a tile is labelled with. */
export type TileType = 'value' | 'percent'

const palette = ['#1FB266', '#FF1A12', '#FFD300', '#B4A5FA', '#62B3FF', '#FAA21B', '#A0D2FF', '#9BE6C8']

/** One chart for each KPI item: what was assigned as bars, what was reached as a line over them. */
export function kpiTiles(
  rowsByItem: Record<string, KpiDetailRowDTO[]>,
  type: TileType,
  period: KpiPeriod | '',
) {
  const { timeOf, nameOf } = period === 'daily' ? days : months
  return Object.entries(rowsByItem).map(([itemCode, received], place) => {
    const rows = [...received].sort((a, b) => timeOf(a) - timeOf(b))
    const { itemName, unitName, minValue, maxValue } = rows.at(-1) ?? {}
    const bounds = { min: minValue ?? undefined, max: maxValue ?? undefined, type: 'value' } as const
    const result = type === 'percent' ? '%HTKH' : 'Kết quả'
    const option: ChartOption = {
      grid: { top: 44 },
      legend: { data: ['Phân giao', result], right: 0 },
      series: [
        {
          barWidth: 17,
          color: palette[place % palette.length],
          data: rows.map(({ entrustValue }) => entrustValue ?? null),
          name: 'Phân giao',
          type: 'bar',
        },
        {
          color: '#002EDB',
          data: rows.map(({ value, entrustPoint }) => ({
            value,
            label: type === 'percent' ? { formatter: `${entrustPoint} %` } : undefined,
          })),
          label: { position: 'top', show: true },
          name: result,
          type: 'line',
          yAxisIndex: 1,
        },
      ],
      xAxis: { data: rows.map(row => (row.bussiessDate ? nameOf(row) : '')), type: 'category' },
      yAxis: [
        { ...bounds, ...withoutMax, name: unitName ?? '' },
        { ...bounds, show: false },
      ],
    }
    return { itemCode, title: itemName ?? '', option }
  })
}

/** The upper limit is rarely a round number, so its label would overlap the one below. */
const withoutMax = { axisLabel: { showMaxLabel: false }, splitLine: { showMaxLine: false } }

const days = {
  timeOf: ({ bussiessDate }: KpiDetailRowDTO) => reportDay(bussiessDate)?.valueOf() ?? 0,
  nameOf: ({ bussiessDate }: KpiDetailRowDTO) => reportDay(bussiessDate)?.format('DD/MM') ?? '',
}

/** Named like "5/24"; by the date's text only where the row doesn't tell its month. */
const months = {
  timeOf: ({ month, year }: KpiDetailRowDTO) => year * 12 + month,
  nameOf: ({ month, year, bussiessDate }: KpiDetailRowDTO) =>
    (month && year ? `${month}/${year}` : `${bussiessDate}`).replace(/^0?(\d+\/)\d\d(\d\d)$/, '$1$2'),
}
