/** What belongs to a number of what somebody types: digits, their groups, points, and a minus in front. */
export function typedFigure(typed: string) {
  const sign = typed.trim().startsWith('-') ? '-' : ''
  return sign + typed.replace(/[^\d.,]/g, '')
}

/** The number so far: "-" is none yet, and the point of "5." is still waiting for decimals. */
export function finishedFigure(typed: string) {
  const figure = typed.replaceAll(',', '').replace(/[-.]+$/, '')
  // A second point makes them groups.
  return /\..*\./.test(figure) ? figure.replaceAll('.', '') : figure
}
