import { expect, test } from 'vitest'
import { type FigureUnit, readFigure } from './readFigure'

test.each<[string, string | undefined, FigureUnit?]>([
  ['166.000.000.000,00', '166000000000.00'],
  ['1,234,567.00', '1234567.00'],
  ['1234567.5', '1234567.5'],
  ['12500,50', '12500.50'],
  ['27.171', '27171'],
  ['27,171', '27171'],
  ['0,125', '0.125'],
  ['12345.678', '12345.678'],
  [' 12.500.000 đồng. ', '12500000'],
  ['$ 1,200.5', '1200.5'],
  ['VND 1,200,000', '1200000'],
  ['-1 234 567 VND', '-1234567'],
  ['1.200 người', '1200'],
  ['1.234.56', undefined],
  ['1.234.567.8901', undefined],
  ['1,234.567,8', undefined],
  ['1.66E+11', undefined],
  ['12-15', undefined],
  ['12%', undefined],
  ['đồng', undefined],
  ['166,5 tỷ đồng', '166.5', 'billions'],
  ['166,5 tỷ đồng', undefined, 'millions'],
  ['5 trăm triệu', undefined],
])('%j is read as %j', (text, figure, unit) => {
  expect(readFigure(text, unit)).toBe(figure)
})
