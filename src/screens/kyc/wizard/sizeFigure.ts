import { appFormatMoney } from '#/utils/numbers'

/** What a field shows of a typed figure, and the number that it holds: -1 for none. */
export function readFigure(typed: string, isWhole: boolean) {
  const text = typed.replace(isWhole ? /\D/g : /[^\d.]/g, '')
  if (text.includes('.')) {
    const figure = text.replace(/\.+$/, '')
    // A second point makes them groups.
    const number = /\..*\./.test(figure) ? figure.replaceAll('.', '') : figure
    return { text, value: number ? Number(number) : -1 }
  }
  const whole = text.replace(/^0+(?=\d)/, '')
  return { text: appFormatMoney(whole), value: whole ? Number(whole) : -1 }
}
