type Text = string | number | null | undefined

/**
 * Joins a code and a name, as in "RM00412 - Nguyễn Thu Hà". Replaces a missing part with `placeholder`, or
 * leaves it out if there is no placeholder.
 */
export function withCode(code: Text, name: Text, placeholder?: string) {
  const parts = [code, name].map(part => (part || part === 0 ? part : placeholder))
  return parts.filter(part => part !== undefined).join(' - ')
}
