type Rules = { isValid: (text: string) => boolean; invalid: string; duplicate: string }

/**
 * Returns an error message for each invalid or duplicate text, and "" for the others. Empty texts are valid.
 */
export function validateRows(texts: string[], { isValid, invalid, duplicate }: Rules) {
  const plain = texts.map(text => text.trim().toLowerCase())
  return plain.map((text, index) => {
    if (!text) return ''
    if (!isValid(text)) return invalid
    return plain.indexOf(text) !== index || plain.lastIndexOf(text) !== index ? duplicate : ''
  })
}
