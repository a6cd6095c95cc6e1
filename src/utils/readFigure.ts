import { removeAccent } from '#/utils/text'

/** Unit words that can follow a number, without accents: "5 trieu" is 5 million. */
const multipliers = {
  thousands: /\b(k|nghin|ngan|thousand)\b/,
  millions: /\b(m|mn|tr|trd|trieu|million)\b/,
  billions: /\b(b|bn|ty|ti|billion)\b/,
}

export type FigureUnit = keyof typeof multipliers

/**
 * Reads a figure in Vietnamese or English notation: "1.234.567,5 đồng" and "1,234,567.5" become "1234567.5".
 * Returns undefined if the text may mean something else. A figure such as "1,5 tỷ" (1.5 billion) is only read
 * for a field whose `unit` is "billions".
 */
export function readFigure(text: string, unit?: FigureUnit) {
  const [, sign = '', figure = '', ending = ''] =
    /^(-?)(?:[$€₫]|VN[DĐ]|USD|EUR)? ?(\d(?:[\d., ]*\d)?)([^\d%+-]*)$/i.exec(text.trim()) ?? []
  const word = removeAccent(ending).toLowerCase()
  if (Object.entries(multipliers).some(([name, words]) => name !== unit && words.test(word))) return

  // Matches only separated groups of three digits, so the separator in "0.125" or "12345.678" marks decimals.
  const [whole = ''] =
    /^[1-9]\d{0,2}([., ])\d{3}(\1\d{3})*(?!\1|\d)/.exec(figure) ?? /^\d+/.exec(figure) ?? []
  const decimals = figure.slice(whole.length)
  return whole && /^([.,]\d+)?$/.test(decimals)
    ? sign + whole.replace(/\D/g, '') + decimals.replace(',', '.')
    : undefined
}
