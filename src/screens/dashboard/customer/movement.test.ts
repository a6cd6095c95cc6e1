/*
 * Checks that raw rows read by `asCustomerMovement` become a fixed number of periods that end at
 * the selected month or year.
 */
import { expect, test } from 'vitest'
import { asCustomerMovement } from './customerTypes'
import { movementChart } from './movement'

test('shows six months up to the selected one, with 0 for missing months and the sum of duplicate rows', () => {
  const rows = [
    { month: '202501', nbrCstQeltoMTD: '12', nbrTxnQeltoMTD: 40 },
    { month: '202501', nbrCstQeltoMTD: 3, nbrTxnQeltoMTD: null },
    { month: '202409', nbrCstQeltoMTD: '99' },
  ]
  const { labels, valueCustomer, valueTransfer } = movementChart(rows.map(asCustomerMovement), '03/2025')
  expect(labels).toEqual(['10/2024', '11/2024', '12/2024', '01/2025', '02/2025', '03/2025'])
  // Index 3 is 01/2025, where the text '12' and the number 3 add up to 15. The row for 202409 lies
  // one month before the first period, so its 99 appears nowhere.
  expect(valueCustomer.map(({ y }) => y)).toEqual([0, 0, 0, 15, 0, 0])
  expect(valueTransfer[3]).toEqual({ x: 3, y: 40 })
})

test('shows four years up to the selected one', () => {
  const chart = movementChart(
    [asCustomerMovement({ year: 2022, nbrCstQeltoYTD: '7', nbrTxnQeltoYTD: '70' })],
    '2025',
  )
  expect(chart.labels).toEqual(['2022', '2023', '2024', '2025'])
  expect(chart.valueCustomer[0]).toEqual({ x: 0, y: 7 })
})
