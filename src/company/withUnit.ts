import { parseNumberToString } from '#/utils/numbers'

/** "1,000 VNĐ"; nothing for an amount that is missing or zero. */
export function withUnit(amount: unknown, unit: string, maxDecimals?: number) {
  const text = parseNumberToString(amount, maxDecimals)
  return ['', '0', 'NaN'].includes(text) ? '' : `${text} ${unit}`
}
