import { convertString } from '#/utils/empty'

export const VIETNAMESE_LETTERS =
  'àáảãạăằắẳẵặâầấẩẫậèéẻẽẹêềếểễệìíỉĩịòóỏõọôồốổỗộơờớởỡợùúủũụưừứửữựỳýỷỹỵđ' +
  'ÀÁẢÃẠĂẰẮẲẴẶÂẦẤẨẪẬÈÉẺẼẸÊỀẾỂỄỆÌÍỈĨỊÒÓỎÕỌÔỒỐỔỖỘƠỜỚỞỠỢÙÚỦŨỤƯỪỨỬỮỰỲÝỶỸỴĐ'
const VIETNAMESE_LETTER = new RegExp(`[${VIETNAMESE_LETTERS}]`, 'g')

/**
 * Creates a function that removes all characters except the given ones. Some keyboards send letters and
 * accents separately, so they are combined first.
 */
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

/**
 * Matches spaces and special characters, which are not allowed in numbers such as amounts. Commas are
 * allowed, because they separate thousands.
 */
export const specialCharacter = /[ `!@#$%^&*()_+\-=[\]{};':"\\|.<>/?~]/

/**
 * Replaces special spaces with normal ones and removes invisible characters. Texts copied from Word or web
 * pages often contain them. U+200D stays, because emoji need it.
 */
export function removeInvisible(text: string): string {
  return text
    .replace(/[\u00a0\u2009\u202f]/g, ' ')
    .replace(/[\u200b\u200e\u200f\u202a-\u202e\u2060\u2066-\u2069\ufeff]/g, '')
}

export function removeSpace(value: unknown): string {
  return convertString(value).replace(/\s/g, '')
}

export function removeSpecialAllChar(value: unknown): string {
  return convertString(value).replace(/[!#$%^&*()<>'"`~\\|;:?,.+{}[\]\-/@]/g, '')
}

/** Removes all accents, so that a search for "dong" also finds "đồng". */
export function removeAccent(value: unknown): string {
  return convertString(value)
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('đ', 'd')
    .replaceAll('Đ', 'D')
}

/**
 * Converts text to lower case for a search that respects accents. Some keyboards send letters and accents
 * separately, so they are combined first.
 */
export const normaliseCase = (value: unknown) => convertString(value).normalize('NFC').toLowerCase()

/** Removes Vietnamese accents. Letters that Vietnamese doesn't have, such as "ñ", stay as they are. */
export function removeVietnameseTones(value: unknown): string {
  return convertString(value)
    .replace(VIETNAMESE_LETTER, removeAccent)
    .replace(/[\u0300-\u0303\u0306\u0309\u031b\u0323\u02c6]/g, '')
}

/** Removes Vietnamese accents and repeated spaces, then replaces each punctuation mark with a space. */
export function removeVietnamese(value: unknown): string {
  return removeVietnameseTones(value)
    .replace(/ {2,}/g, ' ')
    .trim()
    .replace(/[!@%^*()+=<>?/,.:;'"&#[\]~$_`\-{}|\\]/g, ' ')
}

/** Truncates a text. Other values are returned unchanged. */
export function reduceStrings<T>(value: T, length: number): T | string {
  return typeof value === 'string' ? value.slice(0, length) : value
}

export function stringPlus(first: unknown, second: unknown): string {
  return convertString(first) + convertString(second)
}

export function errorMessageMaxLength(label: string, max: number): string {
  return `Trường ${label} có độ dài tối đa '${max}' ký tự, vui lòng kiểm tra lại'`
}
