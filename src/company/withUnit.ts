import { parseNumberToString } from '#/utils/numbers'

/** Formats an amount with its unit: "1,000 VNĐ". Returns "" if the amount is missing or 0. */
export function withUnit(amount: unknown, unit: string, maxDecimals?: number) {
  const text = parseNumberToString(amount, maxDecimals)
  return ['', '0', 'NaN'].includes(text) ? '' : `${text} ${unit}`
}
