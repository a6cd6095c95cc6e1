import { removeVietnameseTones } from '#/utils/text'

/** How many letters a card has for the name of its user, and for that of the company. */
export const embossedLength = 26

/** The name of a card's user, with its words cut to their first letters one by one until the card has room for it. */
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
