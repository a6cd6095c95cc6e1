const number = /^[+-]?\d+(\.\d+)?$/

const isPercent = (value: number) => value >= 0 && value <= 100

/** Whether the text is a percentage from 0 to 100. */
export const isWaiverPercent = (text: string) => number.test(text.trim()) && isPercent(Number(text))

/**
 * Returns the error message for a typed percentage. Digits after the decimal point are ignored: "100.5" gets
 * no error message, although `isWaiverPercent` rejects it.
 */
export function validateWaiver(name: string, text: string) {
  if (!text) return `${name} không được để trống`
  return number.test(text) && isPercent(Number.parseInt(text, 10)) ? undefined : `${name} không hợp lệ`
}
