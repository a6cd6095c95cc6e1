/*
 * Checks the conversion of report JSON to chart data: which rows are kept, their order, rounding,
 * colours and labels.
 */
import { expect, test } from 'vitest'
import { convertIncomeData, convertRevenueDashboardData } from './periodReports'

const week = (WEEK: number, amounts: object) => ({
  WEEK,
  DATA_START_DATE: `2024-03-0${WEEK}`,
  DATA_END_DATE: `2024-03-1${WEEK}`,
  ...amounts,
})

test('shows the last four rows of a weekly report, in billions', () => {
  // Sorting gives weeks 6 to 1, and the last four of these are 4, 3, 2, 1. The rows have no
  // `DUNO_NET`, which has to be charted as 0 and coloured green.
  const rows = [1, 2, 3, 4, 5, 6].map(number => week(number, { DUNO: number * 1e9, HDV_NET: -2_500_000 }))
  const { DUNO, HDV } = convertRevenueDashboardData({ type: 'WEEKLY', dashboardValue: JSON.stringify(rows) })
  expect(DUNO).toEqual({
    line: [4, 3, 2, 1],
    bar: [0, 0, 0, 0],
    barColors: Array(4).fill('#58CF8D'),
    barLegends: ['04/03-14/03', '03/03-13/03', '02/03-12/03', '01/03-11/03'],
  })
  expect(HDV.barColors).toEqual(Array(4).fill('#FF3446'))
})

test('if a day has two rows, the last one counts', () => {
  // After sorting, both rows of 5 March keep their order, so 2,345,000 replaces 1,000,000 and is
  // shown as 2.35.
  const rows = [
    { DATA_DATE: '2024-03-06', DTTSRR: 3e6 },
    { DATA_DATE: '2024-03-05', DTTSRR: 1e6 },
    { DATA_DATE: '2024-03-05', DTTSRR: 2_345_000 },
  ]
  const reply = [{ type: 'DAILY', dashboardValue: JSON.stringify(rows) }]
  expect(convertIncomeData(reply, 'SRR')).toEqual({ dataLine: [2.35, 3], labels: ['05/03', '06/03'] })
})
