type Rules = { isValid: (text: string) => boolean; invalid: string; duplicate: string }

/** What is wrong with each of some texts that must differ, "" when nothing is; empty ones don't count. */
export function rowFaults(texts: string[], { isValid, invalid, duplicate }: Rules) {
  const plain = texts.map(text => text.trim().toLowerCase())
  return plain.map((text, index) => {
    if (!text) return ''
    if (!isValid(text)) return invalid
    return plain.indexOf(text) !== index || plain.lastIndexOf(text) !== index ? duplicate : ''
  })
}
