import { convertString } from '#/utils/empty'

export const VIETNAMESE_LETTERS =
  'àáảãạăằắẳẵặâầấẩẫậèéẻẽẹêềếểễệìíỉĩịòóỏõọôồốổỗộơờớởỡợùúủũụưừứửữựỳýỷỹỵđ' +
  'ÀÁẢÃẠĂẰẮẲẴẶÂẦẤẨẪẬÈÉẺẼẸÊỀẾỂỄỆÌÍỈĨỊÒÓỎÕỌÔỒỐỔỖỘƠỜỚỞỠỢÙÚỦŨỤƯỪỨỬỮỰỲÝỶỸỴĐ'
const VIETNAMESE_LETTER = new RegExp(`[${VIETNAMESE_LETTERS}]`, 'g')

/** A filter for typed text. Composing first keeps the accents of letters that arrive as base letter and mark. */
function keepOnly(characters: string) {
  const others = new RegExp(`[^${characters}]`, 'g')
  return (value: unknown) => convertString(value).normalize('NFC').replace(others, '')
}

export const removeExceptNumbers = keepOnly('0-9')
export const removeExceptDashForwardslashNumbers = keepOnly('0-9/-')
export const removeExceptTextAndNumbers = keepOnly('A-Za-z0-9')
export const removeExceptTextAndNumbersAndSpace = keepOnly('A-Za-z0-9 ')
export const removeExceptTextAndSpace = keepOnly(`A-Za-z${VIETNAMESE_LETTERS} `)
export const removeExceptTextNumStrikeForwardslash = keepOnly(`A-Za-z0-9${VIETNAMESE_LETTERS}/-`)
export const removeExceptTextNumStrikeForwardslashSpace = keepOnly(`A-Za-z0-9${VIETNAMESE_LETTERS}\\s/-`)
export const removeExceptTextNumSpaceStrikeForwardslashCommasDot = keepOnly(
  `A-Za-z0-9${VIETNAMESE_LETTERS} /,.-`,
)

/** What an amount or a count must not hold; the comma between groups of digits is none of them. */
export const specialCharacter = /[ `!@#$%^&*()_+\-=[\]{};':"\\|.<>/?~]/

export function removeSpace(value: unknown): string {
  return convertString(value).replace(/\s/g, '')
}

export function removeSpecialAllChar(value: unknown): string {
  return convertString(value).replace(/[!#$%^&*()<>'"`~\\|;:?,.+{}[\]\-/@]/g, '')
}

/** The text without any accent, for comparing what a user types with what a list shows. */
export function removeAccent(value: unknown): string {
  return convertString(value)
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('đ', 'd')
    .replaceAll('Đ', 'D')
}

/** For finding a typed text in a shown one by its accents, too, which some keyboards send apart from their letters. */
export const foldCase = (value: unknown) => convertString(value).normalize('NFC').toLowerCase()

/** Vietnamese letters as their base letters; accents of other languages stay. */
export function removeVietnameseTones(value: unknown): string {
  return convertString(value)
    .replace(VIETNAMESE_LETTER, removeAccent)
    .replace(/[\u0300-\u0303\u0306\u0309\u031b\u0323\u02c6]/g, '')
}

/** Base letters, single spaces, and a space for every punctuation mark. */
export function removeVietnamese(value: unknown): string {
  return removeVietnameseTones(value)
    .replace(/ {2,}/g, ' ')
    .trim()
    .replace(/[!@%^*()+=<>?/,.:;'"&#[\]~$_`\-{}|\\]/g, ' ')
}

/** The first characters of a text; anything but a text comes back as it is. */
export function reduceStrings<T>(value: T, length: number): T | string {
  return typeof value === 'string' ? value.slice(0, length) : value
}

export function stringPlus(first: unknown, second: unknown): string {
  return convertString(first) + convertString(second)
}

export function errorMessageMaxLength(label: string, max: number): string {
  return `Trường ${label} có độ dài tối đa '${max}' ký tự, vui lòng kiểm tra lại'`
}
