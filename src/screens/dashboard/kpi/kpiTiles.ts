import type { ChartOption } from '#/platform/chartOption'
import { dayjs } from '#/utils/dates'
import type { KpiDetailRowDTO } from './kpiTypes'

/** What the line of a tile is labelled with. */
export type TileType = 'value' | 'percent'

const palette = ['#1FB266', '#FF1A12', '#FFD300', '#B4A5FA', '#62B3FF', '#FAA21B', '#A0D2FF', '#9BE6C8']

/** One chart for each KPI item: what was assigned as bars, what was reached as a line over them. */
export function kpiTiles(rowsByItem: Record<string, KpiDetailRowDTO[]>, type: TileType) {
  return Object.entries(rowsByItem).map(([itemCode, received], place) => {
    const rows = [...received].sort((a, b) => dateOf(a).diff(dateOf(b)))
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
            label: type === 'percent' ? { formatter: `${entrustPoint ?? 0} %` } : undefined,
          })),
          label: { position: 'top', show: true },
          name: result,
          type: 'line',
          yAxisIndex: 1,
        },
      ],
      xAxis: { data: rows.map(periodText), type: 'category' },
      yAxis: [
        { ...bounds, name: unitName ?? '' },
        { ...bounds, show: false },
      ],
    }
    return { itemCode, title: itemName ?? '', option }
  })
}

const isMonth = (date?: string | null) => /^\d\d\/\d{4}$/.test(date ?? '')

function dateOf({ bussiessDate: date, month, year }: KpiDetailRowDTO) {
  if (!date) return dayjs(new Date(year ?? 0, (month ?? 1) - 1))
  return isMonth(date) ? dayjs(date, 'MM/YYYY') : dayjs(date)
}

function periodText(row: KpiDetailRowDTO) {
  if (!row.bussiessDate) return ''
  return dateOf(row).format(isMonth(row.bussiessDate) ? 'M/YY' : 'DD/MM')
}
