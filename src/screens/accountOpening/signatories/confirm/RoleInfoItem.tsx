/*
 * Shows one signatory's personal data in rows of three, with the photos of their papers beside
 * them. Codes and dates are turned into text first, and empty values become undefined so that
 * `FieldRows` shows "---".
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { FileView } from '#/components/files/FileView'
import { borders, colors, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { parseHolderDate, type RoleHolder, roleText } from '../roleHolder'
import { FieldRows } from './FieldRows'

const { COMMON_DATE, RESIDENCE, SEX } = AppConstants

/**
 * With `unknown` as the key type, `info.gender` can be looked up whatever its declared type. A
 * value that isn't in the map gives undefined.
 */
const genders = new Map<unknown, string>([
  [SEX.NAM, 'Nam'],
  [SEX.NU, 'Nữ'],
])
/**
 * A date that `parseHolderDate` gives no result for becomes undefined instead of failing on
 * `format`.
 */
const day = (text: string | null | undefined) => parseHolderDate(text)?.format(COMMON_DATE)

/** Data of one signatory, with the photos of their identity document. */
export function RoleInfoItem({ info }: { info: RoleHolder }) {
  const { identityPaperNumber, issuedDate, issuedAddress, digitalOTPPhone, usbCASerial } = info
  // `filter(Boolean)` drops a method whose phone or serial is missing. A holder with both gets the
  // two texts joined by " | ".
  const methods = [
    digitalOTPPhone && `Digital OTP, SĐT: ${digitalOTPPhone}`,
    usbCASerial && `USB CA, Serial: ${usbCASerial}`,
  ].filter(Boolean)
  // Line breaks are removed from the address because a field shows a single line. The identity
  // field is a built sentence, so missing parts leave gaps in it and it never becomes "---". With
  // no transaction method, spreading `false` adds nothing, so the last row has two fields instead
  // of three.
  return (
    <CompWrapper title={roleText(info.role)}>
      <AppView style={styles.content}>
        <AppView style={styles.fields}>
          <FieldRows
            columns={3}
            rows={[
              {
                'Họ tên': info.fullName || undefined,
                'Giới tính': genders.get(info.gender),
                'Nơi cư trú': RESIDENCE.find(({ key }) => key === info.residence)?.text,
              },
              {
                'Quốc tịch': info.nationality || undefined,
                'Địa chỉ thường trú': info.address?.replace(/[\r\n]+/g, '') || undefined,
                'Ngày sinh': day(info.dateOfBirth),
              },
              {
                'Chứng minh thư nhân dân': `${identityPaperNumber ?? ''}, Ngày cấp: ${issuedDate ?? ''}, tại ${issuedAddress ?? ''}`,
                'Tên user đăng nhập QELTO KORVELBANK': info.qeltoUser || undefined,
                'Số điện thoại': info.phone || undefined,
              },
              {
                Email: info.email || undefined,
                ...(methods.length > 0 && { 'Phương thức giao dịch': methods.join(' | ') }),
                'Ngày hết hạn': day(info.expiryDate),
              },
            ]}
          />
        </AppView>
        <AppView style={styles.photos}>
          {info.attachmentOutputs?.map((file, index) => (
            <FileView file={file} key={index} />
          ))}
        </AppView>
      </AppView>
    </CompWrapper>
  )
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', gap: spacing.normal },
  fields: { flex: 3 },
  photos: {
    alignItems: 'center',
    borderLeftColor: colors.borderGrey,
    borderLeftWidth: borders.thin,
    flex: 1,
    gap: spacing.sm,
  },
})
