type Text = string | number | null | undefined

/** "RM00412 - Nguyễn Thu Hà", or whichever of the two there is. With `missing`, that stands for one that is not. */
export function withCode(code: Text, name: Text, missing?: string) {
  const parts = [code, name].map(part => (part || part === 0 ? part : missing))
  return parts.filter(part => part !== undefined).join(' - ')
}
