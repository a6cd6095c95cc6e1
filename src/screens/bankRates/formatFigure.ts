import { parseNumberToString } from '#/utils/numbers'

/** A figure of the server, which may be a text with commas; "" for one that cannot be read. */
export function figureText(value: unknown, maxDecimals?: number) {
  const text = parseNumberToString(value, maxDecimals)
  return text === 'NaN' ? '' : text
}
