type Text = string | number | null | undefined

/** "RM00412 - Nguyễn Thu Hà", or whichever of the two there is. */
export const withCode = (code: Text, name: Text) =>
  [code, name].filter(part => part || part === 0).join(' - ')
