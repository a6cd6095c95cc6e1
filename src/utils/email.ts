const LOCAL_PART = /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")$/
const DOMAIN = /^(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?!-)(?:[a-z\d-]+\.)+[a-z]{2,})$/i

export function isValidEmail(text: string | null | undefined, maxLength = Number.POSITIVE_INFINITY): boolean {
  const address = text?.trim() ?? ''
  if (address.length > maxLength) return false
  const at = address.lastIndexOf('@')
  return LOCAL_PART.test(address.slice(0, Math.max(at, 0))) && DOMAIN.test(address.slice(at + 1))
}

/** Like `isValidEmail`, but rejects addresses that contain "_". */
export function is2ValidEmail(text: string | null | undefined, maxLength: number): boolean {
  return isValidEmail(text, maxLength) && !text?.includes('_')
}
