import { useState } from 'react'
import { appFormatMoney } from '#/utils/numbers'

const inGroups = (amount: string) => amount.replace(/\d+/, appFormatMoney)

/**
 * The text of a field for an amount, in groups of digits unless `write` says otherwise. New groups would send the
 * cursor to the end: a text that is mended in its middle keeps those it has until the field is left.
 */
export function useAmountText(amount: string, write = inGroups) {
  const [mended, setMended] = useState<string>()
  const text = mended?.replace(amount.includes('.') ? /[^\d,.]/g : /[^\d,]/g, '') ?? write(amount)
  return {
    text,
    onType(typed: string) {
      const isAtEnd = typed.startsWith(text) || text.startsWith(typed)
      setMended(isAtEnd ? undefined : typed)
    },
    onLeave: () => setMended(undefined),
  }
}
