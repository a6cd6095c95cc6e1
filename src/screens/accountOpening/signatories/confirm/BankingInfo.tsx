/*
 * Looks up the name of the chosen package and collects the phone numbers for SMS from two places:
 * a separately entered number and the signatories whose roles were selected.
 */
import { AppText } from '#/components/basics/AppText'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { FieldRows } from './FieldRows'

/** The customer's e-banking package, and the phone numbers that receive SMS notifications. */
export function BankingInfo() {
  const { account, servicePackage } = useAppSelector(state => state.saleFlowState)
  const holders = useAppSelector(state => state.selectRoleState.listIdentify)
  const { qeltoPackage, smsPhone, smsOtherPhone } = account
  // `smsPhone` holds role codes, not phone numbers. For example, "1;3" gives ["1", "3"], which is
  // why the role is converted to a string before it is compared.
  const roles = smsPhone?.split(';') ?? []
  const phones = [
    ...(smsOtherPhone ? [smsOtherPhone] : []),
    ...holders.filter(({ role }) => roles.includes(String(role))).map(({ phone }) => phone),
  ]
  // Numbering makes the labels unique, which they must be to become keys of a single row object.
  const numbers = phones.map((phone, index) => [`Số điện thoại ${index + 1}`, phone])
  return (
    <CompWrapper style={{ gap: spacing.normal }}>
      <AppText boldOrLight="bold">QELTO KORVELBANK</AppText>
      <FieldRows
        rows={[
          { Gói: servicePackage.find(({ code }) => code === qeltoPackage)?.name },
          ...(numbers.length > 0 ? [Object.fromEntries(numbers)] : []),
        ]}
      />
    </CompWrapper>
  )
}
