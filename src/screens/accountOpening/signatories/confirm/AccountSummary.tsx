/*
 * Shows the enterprise, its management data and its payment account as read-only fields.
 * Everything comes from the sale flow state in the store, except the managing RM, who is the
 * logged-in user. Codes are turned into readable text by looking them up in constants or in store
 * lists. Most fields go through `FieldRows`, so whether a value ends up undefined or as an empty
 * string decides between "---" and an empty field.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { FieldRow } from '#/components/fields/FieldRow'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { parseNumberToString } from '#/utils/numbers'
import { showTime } from '#/utils/showTime'
import { withCode } from '#/utils/withCode'
import { FieldLabel } from './FieldLabel'
import { FieldRows } from './FieldRows'

const { COMMON_DATE, INCOME_SEGMENTATION, commonSegment } = AppConstants

/**
 * Zero, an empty string and undefined all become null before formatting, so 0 is treated as no
 * date and not as a timestamp.
 */
const day = (date: string | number | null | undefined) => showTime(date || null, COMMON_DATE)
/**
 * Joins the detailed address and its area with a space. An empty or missing detail becomes "---",
 * while a missing area adds nothing visible.
 */
const address = (detail: string | null | undefined, area: string | null | undefined) =>
  `${detail || '---'} ${area ?? ''}`

/** Summary of the enterprise, its RMs and its bank account. */
export function AccountSummary() {
  const { account, countries, rmByBranch } = useAppSelector(state => state.saleFlowState)
  const manager = useAppUser().getBasiclUserLoginInfo()?.fullName ?? ''
  // The check on `code` matters when no cross-selling RM is set: without it, an entry that has no
  // code would match an undefined `rmCrossSelling`. Inactive RMs are skipped, so a code that
  // belongs to one gives no result.
  const crossSeller = rmByBranch.find(({ active, code }) => active && code && code === account.rmCrossSelling)
  // The price fields work together: `accountPrice` decides whether a fee is shown, and
  // `accountPriceInput` is the amount that is formatted. A price of 0 therefore shows "---".
  const { accountNumberBeautiful, accountPrice, accountPriceInput } = account

  // The account number depends on progress: when `processDone` is 2 it is `accountNumber`, and
  // before that the chosen `accountNumberBeautiful`. The `|| undefined` turns an empty string into
  // a missing value, so it shows as "---". An unknown customer segment falls back to an empty
  // string and leaves its field empty.
  return (
    <>
      <CompWrapper title={`${account.accountName ?? ''}(Viết tắt: ${account.shortName ?? ''})`}>
        <AppView style={styles.rows}>
          <FieldRows
            rows={[
              {
                'Tên tài khoản': account.accountName,
                'Giấy phép doanh nghiệp': account.registrationNumber,
                'Ngày cấp': day(account.registrationIssuedDate),
                'Nơi cấp': account.registrationIssuedAddress,
              },
              {
                'Ngày cấp ĐKKD lần đầu': day(account.registrationIssuedFirstDate),
                'Mã số thuế': account.taxCode || undefined,
                'Nơi cư trú': countries.find(({ key }) => key === account.residenceAddress)?.value,
              },
            ]}
          />
          <FieldRow>
            <FieldLabel
              label="Địa chỉ đăng ký kinh doanh"
              value={address(account.registrationAddress, account.registrationAddressFull)}
            />
            <FieldLabel
              label="Địa chỉ hiện tại"
              value={address(account.currentAddress, account.currentAddressFull)}
            />
          </FieldRow>
        </AppView>
      </CompWrapper>
      <CompWrapper title="Thông tin quản trị">
        <AppView style={styles.rows}>
          <FieldRows
            rows={[
              {
                Email: account.email,
                Khối: account.blockCode,
                'Phân khúc khách hàng':
                  commonSegment.find(({ key }) => key === account.customerSegment)?.name ?? '',
                'Doanh thu xd phân khúc kh (VND)': INCOME_SEGMENTATION.find(
                  ({ key }) => key === account.segmentByRevenue,
                )?.text,
              },
            ]}
          />
          <FieldRow>
            <FieldRow>
              <FieldLabel label="RM quản lý" value={manager} />
              <FieldLabel label="RM bán chéo" value={withCode(crossSeller?.code, crossSeller?.fullName)} />
            </FieldRow>
            <FieldLabel
              label={account.parentBusinessName || 'Ngành nghề'}
              value={account.businessName ?? '---'}
            />
          </FieldRow>
        </AppView>
      </CompWrapper>
      <CompWrapper title="Tài khoản thanh toán">
        <FieldRows
          rows={[
            {
              'Loại tài khoản': accountNumberBeautiful ? 'Tài khoản số đẹp' : 'Tài khoản thông thường',
              'Số tài khoản':
                (account.processDone === 2 ? account.accountNumber : accountNumberBeautiful) || undefined,
              Phí: accountPrice ? parseNumberToString(accountPriceInput, 2) : '---',
            },
          ]}
        />
      </CompWrapper>
    </>
  )
}

const styles = StyleSheet.create({ rows: { gap: spacing.normal } })
