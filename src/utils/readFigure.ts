import { finishedFigure } from '#/utils/numbers'
import { removeAccent } from '#/utils/text'

/** Unit words that can follow a number, without accents: "5 trieu" is 5 million. */
const units = {
  thousands: 'k|nghin|ngan|thousand',
  millions: 'm|mn|tr|trd|trieu|million',
  billions: 'b|bn|ty|ti|billion',
}
const anyUnit = new RegExp(`\\b(tram|hundred|${Object.values(units).join('|')})\\b`)

export type FigureUnit = keyof typeof units

/** An amount repeated in words: "5.000.000 đồng (Năm triệu đồng)" or "5.000.000 đồng. Bằng chữ: Năm triệu". */
const amountInWords =
  /\b(d|dong|vnd) ?[.:(][ .:(]*(bang chu[ :]*)?(mot|hai|ba|bon|nam|sau|bay|tam|chin|muoi)\b.*/s

/**
 * Reads a figure in Vietnamese or English notation: "1.234.567,5 đồng" and "1,234,567.5" become "1234567.5".
 * Returns undefined if the text may mean something else. A figure such as "1,5 tỷ" (1.5 billion) is only read
 * for a field whose `unit` is "billions". "27.171" is 27171, or 27.171 if `isAppNotation` is true.
 */
export function readFigure(text: string, unit?: FigureUnit, isAppNotation = false) {
  const [, label = '', sign = '', currency = '', figure = '', ending = ''] =
    /^(?:([^\d:]+):)? ?(-?)([$€₫]|VN[DĐ]|USD|EUR)? ?(\d(?:[\d., ]*\d)?)([^\d%+-]*)$/i.exec(text.trim()) ?? []
  const simplify = (words: string) => removeAccent(words).toLowerCase()
  const words = simplify(currency + ending).replace(amountInWords, '$1')
  const otherWords = unit ? words.replace(new RegExp(`^[^a-z]*(vnd |dong )?(${units[unit]})\\b`), '') : words
  if (anyUnit.test(`${simplify(label)} ${otherWords}`)) return
  // Reject "5.000.000 đồng" in a field in millions, where it would become 5,000,000 million.
  if (unit && otherWords === words && /₫|\b(d|dong|vnd)\b/.test(words)) return
  if (isAppNotation) return sign + finishedFigure(figure)

  // Matches only separated groups of three digits, so the separator in "0.125" or "12345.678" marks decimals.
  const [whole = ''] =
    /^[1-9]\d{0,2}([., ])\d{3}(\1\d{3})*(?!\1|\d)/.exec(figure) ?? /^\d+/.exec(figure) ?? []
  const decimals = figure.slice(whole.length)
  return whole && /^([.,]\d+)?$/.test(decimals)
    ? sign + whole.replace(/\D/g, '') + decimals.replace(',', '.')
    : undefined
}
