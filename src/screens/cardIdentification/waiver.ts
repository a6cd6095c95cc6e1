const number = /^[+-]?\d+(\.\d+)?$/

const isPercent = (value: number) => value >= 0 && value <= 100

/** Whether a typed text tells how many percent of a fee are waived. */
export const isFee = (text: string) => number.test(text.trim()) && isPercent(Number(text))

/** What is told of a text; a fraction beyond the limits only keeps the request from being saved. */
export function feeFault(name: string, text: string) {
  if (!text) return `${name} không được để trống`
  return number.test(text) && isPercent(Number.parseInt(text, 10)) ? undefined : `${name} không hợp lệ`
}
