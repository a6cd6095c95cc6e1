/** What belongs to a number of what somebody types: digits, their groups, one point, and a minus in front. */
export function typedFigure(typed: string) {
  const [whole = '', ...decimals] = typed.replace(/[^\d.,]/g, '').split('.')
  const sign = typed.trim().startsWith('-') ? '-' : ''
  return sign + whole + (decimals.length > 0 ? `.${decimals.join('')}` : '')
}

/** The number so far: "-" is none yet, and the point of "5." is still waiting for decimals. */
export function finishedFigure(typed: string) {
  return typed.replaceAll(',', '').replace(/[-.]+$/, '')
}
