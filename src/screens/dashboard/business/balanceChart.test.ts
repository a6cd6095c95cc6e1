import { expect, test } from 'vitest'
import { asBusinessChartRow } from '../reportTypes'
import { balanceChart, convertLabel } from './balanceChart'

test('shows balances and changes in billions, and only increases in green', () => {
  const row = (net: unknown, balance: unknown) => ({
    D_SNAPSHOT_DT: '25/12/2026',
    NET_MD: net,
    BAL_MD_T: balance,
  })
  const rows = [row(4e6, 1_234_500_000), row('-500000000', '2000000000'), row(0, null), row('?', undefined)]
  const option = balanceChart('md', rows.map(asBusinessChartRow), 'DAY')
  expect(option?.series).toMatchObject([
    {
      data: [
        { value: 0, itemStyle: { color: '#66bb6a' } },
        { value: -0.5, itemStyle: { color: '#f44336' } },
        { value: 0, itemStyle: { color: '#f44336' } },
        { value: 0, itemStyle: { color: '#f44336' } },
      ],
    },
    { name: 'Bảo lãnh TĐ (tỷ đồng)', data: [1.23, 2, 0, 0] },
  ])
})

test.each([
  ['DAY', '24/12/2026'],
  ['WEEK', '21/12-26/12'],
  ['MONTH', '12/2026'],
  ['YEAR', '2026'],
])('labels a %s period as %s', (dateType, label) => {
  expect(convertLabel('24/12/2026', dateType)).toBe(label)
})
