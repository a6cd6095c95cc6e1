/** Removes everything that can't be part of a number: "-2 500 VND" becomes "-2500". */
export function keepNumberCharacters(typed: string) {
  const sign = typed.trim().startsWith('-') ? '-' : ''
  return sign + typed.replace(/[^\d.,]/g, '')
}
