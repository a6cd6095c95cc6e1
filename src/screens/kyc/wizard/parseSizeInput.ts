import { appFormatMoney, finishedFigure, hasPointGroups } from '#/utils/numbers'

/** Parses the text of a number field. In the result, `value` is -1 if the text contains no digits. */
export function parseSizeInput(typed: string, isWhole: boolean) {
  const input = typed.replace(isWhole ? /\D/g : /[^\d.,]/g, '')
  // Remove commas that separate thousands. In "1.234.567,5", the comma marks the decimals, so it stays.
  const text = hasPointGroups(input) ? input : input.replaceAll(',', '')
  if (text.includes('.')) {
    const finished = finishedFigure(input)
    return { text, value: finished ? Number(finished) : -1 }
  }
  const whole = text.replace(/^0+(?=\d)/, '')
  return { text: appFormatMoney(whole), value: whole ? Number(whole) : -1 }
}
