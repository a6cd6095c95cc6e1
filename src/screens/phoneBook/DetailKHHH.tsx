/*
 * Turns a customer record into the two columns of a card, with the address below them. The record
 * comes from one request, and the segment and the manager's name come from two others, so they are
 * passed in separately. Tapping the phone number starts a call through the contact actions of this
 * customer.
 */
import { useContactActions } from '#/activity/useContactActions'
import { AddressLine } from '#/company/AddressLine'
import { CompanyCard } from '#/company/CompanyCard'
import type { CustomerDetailDTO } from '#/company/data/customerDetailTypes'
import { translate } from '#/i18n/translate'
import { AppConstants } from '#/utils/constants'
import { parseNumber } from '#/utils/numbers'
import { withCode } from '#/utils/withCode'

/**
 * `segment` and `rmMangement` are undefined until their requests have answered, and the card can
 * already be on screen by then.
 */
type Props = {
  customerData: CustomerDetailDTO
  segment?: string | null
  rmMangement?: string | null
  tabOn: boolean
}

/**
 * Two values have a second source, chosen with `||` so that an empty string falls through as well
 * as null. With an `industryDes` of "" and a `korvelIndustry` of "Retail", the card shows
 * "Retail". The tax code falls back to `vatInvSerial` in the same way.
 */
export function DetailKHHH({ customerData, segment, rmMangement, tabOn }: Props) {
  // `CustomerEntry` passes an empty object when it has no record, so each of these parts can be
  // undefined.
  const { customerInfo, systemInfo, otherInfo, businessInfo, remainingInfo } = customerData
  const { openPhoneCall } = useContactActions(
    { customerCode: systemInfo?.code ?? '' },
    AppConstants.RS_NAME.KH360,
  )
  // Read once, so that the number on the card is also the one handed to `openPhoneCall`.
  const phone = customerInfo?.mobileNumber
  return (
    <CompanyCard
      columns={[
        [
          { label: translate('customer_code'), value: systemInfo?.code },
          { label: translate('business_registration_code'), value: customerInfo?.registrationNumber },
          { label: translate('business_est_date'), value: businessInfo?.dateofbrith },
          { label: translate('national'), value: customerInfo?.nationality },
          { label: translate('worker_number'), value: parseNumber(customerInfo?.employeesNo) },
          {
            label: translate('business_profession'),
            value: customerInfo?.industryDes || otherInfo?.korvelIndustry,
          },
          {
            label: translate('open_branch'),
            value: withCode(systemInfo?.branchCode, systemInfo?.branchName, ''),
          },
        ],
        [
          { label: translate('customer_fullname'), value: customerInfo?.fullName },
          { label: translate('tax_code'), value: businessInfo?.taxCode || remainingInfo?.vatInvSerial },
          { label: translate('business_phone_number'), value: phone, onPress: () => openPhoneCall(phone) },
          { label: translate('business_type'), value: systemInfo?.sectorName },
          { label: translate('business_segment'), value: segment },
          { label: translate('customer_type'), value: systemInfo?.accountType },
          { label: translate('rm_manage'), value: rmMangement },
        ],
      ]}
      isOpen={tabOn}
      title="Thông tin cơ bản"
    >
      <AddressLine address={customerInfo?.address} />
    </CompanyCard>
  )
}
