import { useState } from 'react'
import { appFormatMoney } from '#/utils/numbers'

/**
 * The text of a field for an amount, in groups of digits. New groups would send the cursor to the end: a text that is
 * mended in its middle keeps those it has until the field is left.
 */
export function useAmountText(amount: string) {
  const [mended, setMended] = useState<string>()
  const text = mended ?? amount.replace(/\d+/, appFormatMoney)
  return {
    text,
    onType(typed: string) {
      const isAtEnd = typed.startsWith(text) || text.startsWith(typed)
      setMended(isAtEnd ? undefined : typed.replace(amount.includes('.') ? /[^\d,.]/g : /[^\d,]/g, ''))
    },
    onLeave: () => setMended(undefined),
  }
}
