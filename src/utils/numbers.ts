import { convertString } from '#/utils/empty'

const formats = new Map<number, Intl.NumberFormat>()

/** "1,234.5". A format is too dear to be made for every cell of a table. */
function writeNumber(value: number, maxDecimals: number): string {
  const format =
    formats.get(maxDecimals) ?? new Intl.NumberFormat('en-US', { maximumFractionDigits: maxDecimals })
  formats.set(maxDecimals, format)
  const text = format.format(value)
  return text === '-0' ? '0' : text
}

/** Rounds halves towards plus infinity, as the number reads in decimal: 1.005 gives 1.01. */
export function roundHalfUp(value: number, decimals: number): number {
  return movePoint(Math.round(movePoint(value, decimals)), -decimals)
}

function movePoint(value: number, places: number): number {
  const [digits, exponent = 0] = String(value).split('e')
  return Number(`${digits}e${Number(exponent) + places}`)
}

/** en-US text of a number or of a text that may already be grouped; "" stays "", anything else gives "NaN". */
export function parseNumberToString(value: unknown, maxDecimals = 3): string {
  const text = convertString(value)
  return text === '' ? '' : writeNumber(Number(text.replaceAll(',', '')), maxDecimals)
}

/** As parseNumberToString, but "" for zero and for what is no number. */
export function parseNumber(value: unknown): string {
  const text = parseNumberToString(value)
  return convertString(value) === '0' || text === 'NaN' ? '' : text
}

/** A figure with fixed decimals (two count), "-" where there is none. */
export function formatNumber(value: unknown, decimals: number): string {
  const number = Number(value)
  return !value || Number.isNaN(number) ? '-' : roundHalfUp(number, 2).toFixed(decimals)
}

/** Commas between the groups of three in every run of digits. */
export function appFormatMoney(text: unknown): string {
  return convertString(text).replace(/\d{4,}/g, digits => {
    const head = digits.length % 3 || 3
    return digits.slice(0, head) + digits.slice(head).replace(/\d{3}/g, ',$&')
  })
}

/** True for "1.234.567", "1.234,5" and unfinished edits of them. False for "23.4,567": "234,567" with a point added. */
export const hasPointGroups = (figure: string) =>
  /^[^,]*\.\d+[.,]/.test(figure) && !/^-?\d*\.\d{1,2}(,\d{3})+(,\d*)?$/.test(figure)

/** The number so far: "-" is none yet, and the point of "5." is still waiting for decimals. */
export function finishedFigure(typed: string) {
  const figure = typed.replace(/[-.,]+$/, '')
  const point = figure.indexOf(hasPointGroups(figure) ? ',' : '.')
  return figure.replace(/[.,]/g, (_, place) => (place === point ? '.' : ''))
}

type AmountFormat = {
  value: unknown
  /** What one unit on the screen is worth: 1,000,000 shows millions. */
  typeCurrency?: number
  toFixed?: number
  defaultValue?: string
  unitStr?: string
  hideUntilWhenDefault?: boolean
}

export function formatCurrentFroundToFixed({
  value,
  typeCurrency = 1,
  toFixed = 0,
  defaultValue = '',
  unitStr = '',
  hideUntilWhenDefault = false,
}: AmountFormat): string {
  const text = convertString(value).trim()
  const amount = text === '' ? Number.NaN : Number(text) / typeCurrency
  if (Number.isFinite(amount)) return writeNumber(roundHalfUp(amount, toFixed), toFixed) + unitStr
  return hideUntilWhenDefault ? defaultValue : `${defaultValue} ${unitStr}`
}
