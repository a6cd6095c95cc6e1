import { appFormatMoney, finishedFigure } from '#/utils/numbers'

/** What a field shows of a typed figure, and the number that it holds: -1 for none. */
export function readFigure(typed: string, isWhole: boolean) {
  // The field makes groups by itself: only a comma behind a point is part of the number.
  const others = /\..*,/.test(typed) ? /[^\d.,]/g : /[^\d.]/g
  const text = typed.replace(isWhole ? /\D/g : others, '')
  if (text.includes('.')) {
    const figure = finishedFigure(text)
    return { text, value: figure ? Number(figure) : -1 }
  }
  const whole = text.replace(/^0+(?=\d)/, '')
  return { text: appFormatMoney(whole), value: whole ? Number(whole) : -1 }
}
