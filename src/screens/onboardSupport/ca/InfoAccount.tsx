/** The account holder; only the position can be changed. */
export function InfoAccount(_: { editable: boolean }) {
  return null
}
