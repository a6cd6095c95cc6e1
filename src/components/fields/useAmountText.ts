import { useState } from 'react'
import { appFormatMoney } from '#/utils/numbers'

const groupDigits = (amount: string) => amount.replace(/\d+/, appFormatMoney)

/**
 * Formats an amount while the user types at its end. Doesn't format it while they type in the middle, because
 * formatting would move the cursor.
 */
export function useAmountText(amount: string, format = groupDigits) {
  const [editedText, setEditedText] = useState<string>()
  const text = editedText?.replace(amount.includes('.') ? /[^\d,.]/g : /[^\d,]/g, '') ?? format(amount)
  return {
    text,
    onType(typed: string) {
      const isAtEnd = typed.startsWith(text) || text.startsWith(typed)
      setEditedText(isAtEnd ? undefined : typed)
    },
    onLeave: () => setEditedText(undefined),
  }
}
