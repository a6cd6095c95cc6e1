import { parseNumberToString } from '#/utils/numbers'

/** Formats a number from the server, which may be a string with commas. Returns "" if it can't be parsed. */
export function formatFigure(value: unknown, maxDecimals?: number) {
  const text = parseNumberToString(value, maxDecimals)
  return text === 'NaN' ? '' : text
}
