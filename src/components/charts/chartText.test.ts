/*
 * Runs each option through `chartText` and compares the whole spoken text, so separators and order
 * matter as well as the figures.
 */
import { expect, test } from 'vitest'
import type { ChartOption } from '#/platform/charts/chartOption'
import { chartText } from './chartText'

const months = ['11/2024', '12/2024']

/**
 * Each entry holds the end of the test title, the option and the expected text. In the first case
 * the null drops out entirely, so "Phân giao" has no 12/2024, and the formatter "87 %" is read in
 * place of the 95.
 */
const cases: [string, ChartOption, string][] = [
  [
    'the label of a point instead of its value, and nothing for a missing value',
    {
      series: [
        { data: [80, null], name: 'Phân giao', type: 'bar' },
        { data: [70, { label: { formatter: '87 %' }, value: 95 }], name: '%HTKH', type: 'line' },
      ],
      xAxis: { data: months, type: 'category' },
      yAxis: { type: 'value' },
    },
    'Phân giao: 11/2024 80; %HTKH: 11/2024 70, 12/2024 87 %',
  ],
  [
    'the y value of a point with two coordinates',
    {
      series: { data: [{ name: '11/2024', value: [0, 120] }], type: 'line' },
      xAxis: { type: 'value' },
      yAxis: { type: 'value' },
    },
    '11/2024 120',
  ],
  [
    'the names of the slices of a pie',
    { series: { data: [{ name: 'ACTIVE', value: 12 }], type: 'pie' } },
    'ACTIVE 12',
  ],
]

test.each(cases)('says %s', (_, option, text) => {
  expect(chartText(option)).toBe(text)
})
