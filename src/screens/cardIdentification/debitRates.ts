/** How much of a card's debt is debited from the account: all or the minimum. */
export const debitRates = [
  { key: 'F', text: 'Full' },
  { key: 'M', text: 'Min' },
]
