// What the wizard asks of its pages, through their refs. Each page tells its own failures.

export type PriceHandle = {
  /** Whether the fee agreed with the customer is missing; the field then says so. */
  checkError: () => boolean
}

export type EnterpriseInfoHandle = {
  /** `onSaved` follows when the data are complete and stored. */
  saveCustomerInfo: (onSaved: () => void) => void
  /** Asks whether to keep a draft; `leave` follows unless that could not be stored. */
  saveDraftCustomerInfo: (leave: () => void) => void
}

export type SelectRoleHandle = {
  /** Publishes NEXT_TO_UPLOAD once the approval mode is stored. */
  nextStep: () => void
}

export type ConfirmAccountHandle = {
  /** Whether everybody has signed who must. */
  nextStep: () => boolean
  /** `onTaken` follows when the back end has taken the signatures; the opening file in the store is then the new one. */
  completedSignature: (onTaken: () => void) => void
}
