/*
 * Tests the path from raw KPI rows to finished chart options. The rows pass through the reader,
 * the grouping and kpiTiles, as in the app, so the tests cover their combined result: order, axis
 * labels, titles and the line's labels.
 */
import { expect, test } from 'vitest'
import { convertKPIDetailDashboardData } from './kpiConverters'
import { kpiTiles, type TileType } from './kpiTiles'
import { asKpiDetailRow, type KpiDetailRowDTO, type KpiPeriod } from './kpiTypes'

/**
 * Later spreads win, so `more` can replace a default figure such as maxValue.
 */
const row = (itemCode: string, bussiessDate: string, more?: object) => {
  const figures = { value: 4, entrustValue: 5, entrustPoint: 80, minValue: 0, maxValue: 10 }
  return asKpiDetailRow({
    itemCode,
    itemName: `${itemCode} ${bussiessDate}`,
    bussiessDate,
    ...figures,
    ...more,
  })
}

const tiles = (rows: KpiDetailRowDTO[], type: TileType = 'value', period: KpiPeriod = 'monthly') =>
  kpiTiles(convertKPIDetailDashboardData(rows).dataChart, type, period)

test('sorts the charts by code and their periods by time', () => {
  // Item 10 gets its later month first. The sort values are 2024 * 12 + 12 = 24300 and 2025 * 12 +
  // 1 = 24301, so December moves to the front. Title and maximum come from the last sorted row,
  // hence 10 and not 20.
  const shown = tiles([
    row('10', '01/2025', { month: 1, year: 2025 }),
    row('2', '05/2024'),
    row('A1', '01/2025'),
    row('10', '12/2024', { month: 12, year: 2024, maxValue: 20 }),
  ])
  expect(shown.map(({ title }) => title)).toEqual(['2 05/2024', '10 01/2025', 'A1 01/2025'])
  expect(shown[0]?.option.xAxis).toMatchObject({ data: ['5/24'] })
  expect(shown[1]?.option).toMatchObject({
    xAxis: { data: ['12/24', '1/25'] },
    yAxis: [{ max: 10 }, { max: 10, show: false }],
  })
})

test.each<[KpiPeriod, string, string, string[]]>([
  ['monthly', '28/05/2024', '30/04/2024', ['4/24', '5/24']],
  ['monthly', '05-2024', '04-2024', ['4/24', '5/24']],
  ['monthly', '2024-05-28', '', ['', '5/24']],
  ['daily', '2024-05-02', '2024-04-30', ['30/04', '02/05']],
  ['daily', '02/05/2024', '30/04/2024', ['30/04', '02/05']],
])('labels %s periods dated %s and %s', (period, may, april, data) => {
  // April's month and year are text, which the reader must turn into numbers. Otherwise 2024 * 12
  // + '4' would give '242884' and sort April after May's 24293. An empty date leaves its label
  // empty, even if month and year are known.
  const rows = [row('1', may, { month: 5, year: 2024 }), row('1', april, { month: '4', year: '2024' })]
  expect(tiles(rows, 'value', period)).toMatchObject([{ title: `1 ${may}`, option: { xAxis: { data } } }])
})

test('the line is labelled with values or percentages', () => {
  // ECharts accepts one series or a list, so flat() handles both types. Index 1 is the line, after
  // the bars.
  const lineOf = (type: TileType) => [tiles([row('1', '05/2024')], type)[0]?.option.series].flat()[1]
  expect(lineOf('value')).toMatchObject({ name: 'Kết quả', data: [{ value: 4 }] })
  expect(lineOf('percent')).toMatchObject({
    name: '%HTKH',
    data: [{ value: 4, label: { formatter: '80 %' } }],
  })
})
