import type { ChartOption } from '#/platform/chartOption'
import { dayjs } from '#/utils/dates'
import type { KpiDetailRowDTO, KpiPeriod } from './kpiTypes'

/** What the line of a tile is labelled with. */
export type TileType = 'value' | 'percent'

const palette = ['#1FB266', '#FF1A12', '#FFD300', '#B4A5FA', '#62B3FF', '#FAA21B', '#A0D2FF', '#9BE6C8']

type Tiles = { rowsByItem: Record<string, KpiDetailRowDTO[]>; period: KpiPeriod | ''; type: TileType }

/** One chart for each KPI item: what was assigned as bars, what was reached as a line over them. */
export function kpiTiles({ rowsByItem, period, type }: Tiles) {
  return Object.entries(rowsByItem).map(([itemCode, received], place) => {
    const rows = [...received].sort((a, b) => timeOf(a, period) - timeOf(b, period))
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
            value: value ?? 0,
            label: type === 'percent' ? { formatter: `${entrustPoint} %` } : undefined,
          })),
          label: { position: 'top', show: true },
          name: result,
          type: 'line',
          yAxisIndex: 1,
        },
      ],
      xAxis: { data: rows.map(row => periodText(row, period)), type: 'category' },
      yAxis: [
        { ...bounds, name: unitName ?? '' },
        { ...bounds, show: false },
      ],
    }
    return { itemCode, title: itemName ?? '', option }
  })
}

function timeOf({ bussiessDate, month, year }: KpiDetailRowDTO, period: KpiPeriod | '') {
  return period === 'monthly' ? (year ?? 0) * 12 + (month ?? 0) : dayjs(bussiessDate).valueOf()
}

/** "25/12" for a day, "12/24" for the month "12/2024". */
function periodText({ bussiessDate }: KpiDetailRowDTO, period: KpiPeriod | '') {
  if (!bussiessDate) return ''
  if (period !== 'monthly') return dayjs(bussiessDate).format('DD/MM')
  return bussiessDate.replace(/^0?(\d+)\/\d\d(\d\d)$/, '$1/$2')
}
