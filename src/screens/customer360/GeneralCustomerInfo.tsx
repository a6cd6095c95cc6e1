/*
 * Lays out a customer's general data as a collapsible card with two columns of label and value
 * pairs and an address line below them. The values come from five optional parts of
 * `customerData`, so each is read with `?.` and a missing part leaves its values undefined instead
 * of throwing. `rmManagement`, `segment` and `status` arrive as separate props, and nothing is
 * loaded here. The phone row is the one that reacts to a tap.
 */
import { StyleSheet } from 'react-native'
import { useContactActions } from '#/activity/useContactActions'
import { AddressLine } from '#/company/AddressLine'
import type { CustomerDetailDTO } from '#/company/data/customerDetailTypes'
import { TaxStatus } from '#/company/TaxStatus'
import { AppView } from '#/components/basics/AppView'
import { CollapsibleCard } from '#/components/cards/CollapsibleCard'
import { DetailColumns } from '#/components/cards/GeneralDetailItem'
import { translate } from '#/i18n/translate'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { withCode } from '#/utils/withCode'

type Props = { customerData: CustomerDetailDTO; rmManagement: string; segment: string; status: string }

export function GeneralCustomerInfo({ customerData, rmManagement, segment, status }: Props) {
  // Some values have a second source, chosen with `||`, so an empty string falls through as well
  // as null. With `segment` '' the segment row shows the description from `customerInfo`, and an
  // empty tax code gives way to `vatInvSerial`.
  const { customerInfo, systemInfo, otherInfo, businessInfo, remainingInfo } = customerData
  // The hook needs a string, so the code is '' until `systemInfo` is there.
  const { openPhoneCall } = useContactActions(
    { customerCode: systemInfo?.code ?? '' },
    AppConstants.RS_NAME.KH360,
  )
  // Read once so that the number shown and the number dialled are the same.
  const phone = customerInfo?.mobileNumber
  return (
    <CollapsibleCard
      title={translate('customer_general_info')}
      badge={status !== '' && <TaxStatus text={status} />}
    >
      <AppView style={styles.content}>
        <DetailColumns
          columns={[
            [
              { label: translate('customer_code'), value: systemInfo?.code },
              { label: translate('business_registration_code'), value: customerInfo?.registrationNumber },
              { label: translate('business_est_date'), value: customerInfo?.registrationDate },
              { label: translate('national'), value: customerInfo?.nationality },
              { label: translate('worker_number'), value: customerInfo?.employeesNo },
              {
                label: translate('business_profession'),
                value: withCode(otherInfo?.korvelIndustry, otherInfo?.korvelIndustryDesc, ''),
              },
              {
                label: translate('open_branch_code'),
                value: withCode(systemInfo?.branchCode, systemInfo?.branchName, ''),
              },
            ],
            [
              { label: translate('customer_fullname'), value: customerInfo?.fullName },
              { label: translate('tax_code'), value: businessInfo?.taxCode || remainingInfo?.vatInvSerial },
              {
                label: translate('business_phone_number'),
                value: phone,
                onPress: () => openPhoneCall(phone),
              },
              { label: translate('business_type'), value: systemInfo?.sectorName },
              {
                label: translate('business_segment'),
                value: segment || customerInfo?.segmentDescriptionDTO?.description,
              },
              { label: translate('customer_type'), value: systemInfo?.accountType },
              { label: translate('rm_manager_code'), value: rmManagement },
            ],
          ]}
        />
        <AddressLine address={customerInfo?.address} />
      </AppView>
    </CollapsibleCard>
  )
}

/**
 * `paddingBottom` overrides `paddingVertical` at the bottom edge, so `spacing.normal` applies only
 * at the top.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: spacing.normal, paddingBottom: spacing.sm },
})
