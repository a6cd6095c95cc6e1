/** The enterprise as the request has it. */
export function InfoCompany() {
  return null
}
