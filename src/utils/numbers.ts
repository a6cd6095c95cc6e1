import { convertString } from '#/utils/empty'

/** Maximum number of digits of an amount. With more digits, a number could lose precision. */
export const MAX_DIGITS = 15

const formats = new Map<number, Intl.NumberFormat>()

/**
 * Formats a number as "1,234.5". Reuses the `NumberFormat` objects, because creating one for every table cell
 * would be slow.
 */
function formatGrouped(value: number, maxDecimals: number): string {
  const format =
    formats.get(maxDecimals) ?? new Intl.NumberFormat('en-US', { maximumFractionDigits: maxDecimals })
  formats.set(maxDecimals, format)
  const text = format.format(value)
  return text === '-0' ? '0' : text
}

/**
 * Rounds halves up, based on the decimal notation. For example, 1.005 becomes 1.01, although its binary value
 * is slightly below 1.005.
 */
export function roundHalfUp(value: number, decimals: number): number {
  return movePoint(Math.round(movePoint(value, decimals)), -decimals)
}

function movePoint(value: number, places: number): number {
  const [digits, exponent = 0] = String(value).split('e')
  return Number(`${digits}e${Number(exponent) + places}`)
}

/**
 * Formats a number, such as 1234 or "1234", with commas between thousands. Returns "NaN" for a string such as
 * "abc".
 */
export function parseNumberToString(value: unknown, maxDecimals = 3): string {
  const text = convertString(value)
  return text === '' ? '' : formatGrouped(Number(text.replaceAll(',', '')), maxDecimals)
}

/** Like `parseNumberToString`, but returns "" for 0 and for text that isn't a number. */
export function parseNumber(value: unknown): string {
  const text = parseNumberToString(value)
  return convertString(value) === '0' || text === 'NaN' ? '' : text
}

/**
 * Rounds a number to two decimals, then formats it with `decimals` decimals: 3 becomes "3.00" if `decimals`
 * is 2. Returns "-" for missing or invalid values.
 */
export function formatNumber(value: unknown, decimals: number): string {
  const number = Number(value)
  return !value || Number.isNaN(number) ? '-' : roundHalfUp(number, 2).toFixed(decimals)
}

/**
 * Inserts commas between the thousands in every run of digits: "1000 - 2000000" becomes "1,000 - 2,000,000".
 */
export function appFormatMoney(text: unknown): string {
  return convertString(text).replace(/\d{4,}/g, digits => {
    const head = digits.length % 3 || 3
    return digits.slice(0, head) + digits.slice(head).replace(/\d{3}/g, ',$&')
  })
}

/**
 * Whether dots separate the thousands. True for "1.234.567" and "1.234,5", false for "1.234", which may be a
 * decimal number.
 */
export const hasPointGroups = (figure: string) =>
  /^[^,]*\.\d+[.,]/.test(figure) && !/^-?\d*\.\d{1,2}(,\d{3})+(,\d*)?$/.test(figure)

/**
 * Converts a partly typed number to one that can be saved. "-" becomes "", "5." becomes "5", and "1.234,5"
 * becomes "1234.5".
 */
export function finishedFigure(typed: string) {
  const figure = typed.replace(/[-.,]+$/, '')
  const point = figure.indexOf(hasPointGroups(figure) ? ',' : '.')
  return figure.replace(/[.,]/g, (_, place) => (place === point ? '.' : ''))
}

type AmountFormat = {
  value: unknown
  /** The amount is divided by this number. For example, pass 1,000,000 to display millions. */
  typeCurrency?: number
  toFixed?: number
  defaultValue?: string
  unitStr?: string
  /** If true, `defaultValue` is shown without `unitStr`. The name has a typo: "Until" should be "Unit". */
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
  if (Number.isFinite(amount)) return formatGrouped(roundHalfUp(amount, toFixed), toFixed) + unitStr
  return hideUntilWhenDefault ? defaultValue : `${defaultValue} ${unitStr}`
}
