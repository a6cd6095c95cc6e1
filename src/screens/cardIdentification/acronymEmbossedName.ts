import { removeVietnameseTones } from '#/utils/text'

/** Maximum length of a person's or a company's name on a bank card. */
export const embossedLength = 26

/**
 * Abbreviates words until the cardholder's name fits on the bank card: "ALPHA BRAVO CHARLIE DELTA ECHO
 * FOXTROT" becomes "ABC DELTA ECHO FOXTROT".
 */
export function acronymEmbossedName(cardUserName: string | null | undefined) {
  const name = removeVietnameseTones(cardUserName)
  if (name.length <= embossedLength) return name
  const words = name.trim().split(' ')
  const shortened = words.map((_, last) => {
    const letters = words.slice(0, last + 1).map(word => word.slice(0, 1))
    return `${letters.join('')} ${words.slice(last + 1).join(' ')}`
  })
  return shortened.find(({ length }) => length <= embossedLength) ?? ''
}
