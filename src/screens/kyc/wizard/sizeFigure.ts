import { appFormatMoney } from '#/utils/numbers'

/** What a field shows of a typed figure, and the number that it holds: -1 for none. */
export function readFigure(typed: string, isWhole: boolean) {
  const [digits = '', ...decimals] = typed.replace(isWhole ? /\D/g : /[^\d.]/g, '').split('.')
  if (decimals.length > 0) {
    const text = `${digits}.${decimals.join('')}`
    return { text, value: text === '.' ? -1 : Number(text) }
  }
  const whole = digits.replace(/^0+(?=\d)/, '')
  return { text: appFormatMoney(whole), value: whole ? Number(whole) : -1 }
}
