/** What belongs to a number of what somebody types: digits, their groups, points, and a minus in front. */
export function typedFigure(typed: string) {
  const sign = typed.trim().startsWith('-') ? '-' : ''
  return sign + typed.replace(/[^\d.,]/g, '')
}
