// Methods that the wizard calls on its pages through refs. If a method fails, the page itself shows the
// error.

export type PriceHandle = {
  /** Returns true if the fee for the vanity account number is missing. The fee field then shows an error. */
  checkError: () => boolean
}

export type EnterpriseInfoHandle = {
  /** Validates and saves the data, and then calls `onSaved`. */
  saveCustomerInfo: (onSaved: () => void) => void
  /** Offers to save a draft. Calls `leave` afterwards, unless saving has failed. */
  saveDraftCustomerInfo: (leave: () => void) => void
}

export type SelectRoleHandle = {
  /** Saves how many people must approve an e-banking transaction, and then opens the upload page. */
  nextStep: () => void
}

export type ConfirmAccountHandle = {
  /** Returns whether all required signatures are present. */
  nextStep: () => boolean
  /** Submits the signatures, and then calls `onAccepted`. */
  completedSignature: (onAccepted: () => void) => void
}
