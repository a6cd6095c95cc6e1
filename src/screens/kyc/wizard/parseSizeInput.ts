import { appFormatMoney, finishedFigure, hasPointGroups } from '#/utils/numbers'

/** What a field shows of a typed figure, and the number that it holds: -1 for none. */
export function readFigure(typed: string, isWhole: boolean) {
  const figure = typed.replace(isWhole ? /\D/g : /[^\d.,]/g, '')
  // The field makes groups by itself: only a comma in front of decimals stays.
  const text = hasPointGroups(figure) ? figure : figure.replaceAll(',', '')
  if (text.includes('.')) {
    const finished = finishedFigure(figure)
    return { text, value: finished ? Number(finished) : -1 }
  }
  const whole = text.replace(/^0+(?=\d)/, '')
  return { text: appFormatMoney(whole), value: whole ? Number(whole) : -1 }
}
