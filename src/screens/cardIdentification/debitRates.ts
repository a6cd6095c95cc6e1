/** How much of a card's debt is debited. */
export const debitRates = [
  { key: 'F', text: 'Full' },
  { key: 'M', text: 'Min' },
]
