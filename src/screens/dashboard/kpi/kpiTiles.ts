import type { ChartOption } from '#/platform/charts/chartOption'
import { parseReportDate } from '../parseReportDate'
import type { KpiDetailRowDTO, KpiPeriod } from './kpiTypes'

/** Whether the KPI results are labelled with values or percentages. */
export type TileType = 'value' | 'percent'

const palette = ['#1FB266', '#FF1A12', '#FFD300', '#B4A5FA', '#62B3FF', '#FAA21B', '#A0D2FF', '#9BE6C8']

/** Builds a chart for each KPI item, with the targets as bars and the results as a line. */
export function kpiTiles(
  rowsByItem: Record<string, KpiDetailRowDTO[]>,
  type: TileType,
  period: KpiPeriod | '',
) {
  const { sortValue, labelOf } = period === 'daily' ? days : months
  return Object.entries(rowsByItem).map(([itemCode, received], index) => {
    const rows = [...received].sort((a, b) => sortValue(a) - sortValue(b))
    const { itemName, unitName, minValue, maxValue } = rows.at(-1) ?? {}
    const bounds = { min: minValue ?? undefined, max: maxValue ?? undefined, type: 'value' } as const
    const result = type === 'percent' ? '%HTKH' : 'Kết quả'
    const option: ChartOption = {
      grid: { top: 44 },
      legend: { data: ['Phân giao', result], right: 0 },
      series: [
        {
          barWidth: 17,
          color: palette[index % palette.length],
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
      xAxis: { data: rows.map(row => (row.bussiessDate ? labelOf(row) : '')), type: 'category' },
      yAxis: [
        { ...bounds, ...(maxValue != null && withoutMax), name: unitName ?? '' },
        { ...bounds, show: false },
      ],
    }
    return { itemCode, title: itemName ?? '', option }
  })
}

/** Hides the topmost axis label and its grid line, because the label could overlap the one below. */
const withoutMax = { axisLabel: { showMaxLabel: false }, splitLine: { showMaxLine: false } }

const days = {
  sortValue: ({ bussiessDate }: KpiDetailRowDTO) => parseReportDate(bussiessDate)?.valueOf() ?? 0,
  labelOf: ({ bussiessDate }: KpiDetailRowDTO) => parseReportDate(bussiessDate)?.format('DD/MM') ?? '',
}

/** Sorts and labels the monthly figures. The label of May 2024 is "5/24". */
const months = {
  sortValue: ({ month, year }: KpiDetailRowDTO) => year * 12 + month,
  labelOf: ({ month, year, bussiessDate }: KpiDetailRowDTO) =>
    (month && year ? `${month}/${year}` : `${bussiessDate}`).replace(/^0?(\d+\/)\d\d(\d\d)$/, '$1$2'),
}
