import { SaleFlow } from '#/screens/accountOpening/SaleFlow'
import { ConfirmAccountStep } from '#/screens/signatories/ConfirmAccountStep'
import { SelectRoleStep } from '#/screens/signatories/SelectRoleStep'

/** The opening of an account, with the pages about those who sign for the customer. */
export function AccountOpening() {
  return <SaleFlow ConfirmAccountStep={ConfirmAccountStep} SelectRoleStep={SelectRoleStep} />
}
