type Text = string | null

export type ShareholderDTO = {
  tenTvCd?: Text
  /** Identity paper of a person, registration of a business. */
  soChungThuc?: Text
  diaChi?: Text
  /** Birth of a person, founding of a business. */
  ngaysinhThanhlap?: Text
  tyLePhantram?: Text | number
  /** In đồng. */
  vonGop?: Text | number
}
