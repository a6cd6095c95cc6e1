type Text = string | null | undefined

/** "RM00412 - Nguyễn Thu Hà", or whichever of the two there is. */
export const withCode = (code: Text, name: Text) => [code, name].filter(Boolean).join(' - ')
