import { expect, test } from 'vitest'
import { convertKPIDetailDashboardData } from './kpiConverters'
import { kpiTiles } from './kpiTiles'
import type { KpiDetailRowDTO } from './kpiTypes'

const row = (itemCode: string, bussiessDate: string, maxValue = 10): KpiDetailRowDTO => {
  const figures = { value: 4, entrustValue: 5, entrustPoint: 80, minValue: 0, maxValue }
  return { itemCode, itemName: `${itemCode} ${bussiessDate}`, bussiessDate, ...figures }
}

const tiles = (rows: KpiDetailRowDTO[], type: 'value' | 'percent' = 'value') =>
  kpiTiles(convertKPIDetailDashboardData(rows).dataChart, type)

test('the tiles stand in the order of their codes, the periods in that of time', () => {
  const shown = tiles([
    row('10', '01/2025'),
    row('2', '05/2024'),
    row('A1', '01/2025'),
    row('10', '12/2024', 20),
  ])
  expect(shown.map(({ title }) => title)).toEqual(['2 05/2024', '10 01/2025', 'A1 01/2025'])
  expect(shown[1]?.option).toMatchObject({
    xAxis: { data: ['12/24', '1/25'] },
    yAxis: [{ max: 10 }, { max: 10, show: false }],
  })
  expect(tiles([row('1', '2025-03-05'), row('1', '2025-02-28')])[0]?.option.xAxis).toMatchObject({
    data: ['28/02', '05/03'],
  })
})

test('the line tells values or percentages', () => {
  const lineOf = (type: 'value' | 'percent') =>
    [tiles([row('1', '05/2024')], type)[0]?.option.series].flat()[1]
  expect(lineOf('value')).toMatchObject({ name: 'Kết quả', data: [{ value: 4 }] })
  expect(lineOf('percent')).toMatchObject({
    name: '%HTKH',
    data: [{ value: 4, label: { formatter: '80 %' } }],
  })
})
