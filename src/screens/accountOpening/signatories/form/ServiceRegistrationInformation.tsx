/*
 * Renders the contact and login section of one signatory's form. The role decides which parts
 * appear: email and phone are always there, while the login name, USB CA and Digital OTP depend on
 * it. The component keeps no state of its own, since each edit goes through `change` to the store
 * and comes back as `holder`. Fields that depend on each other are changed in the same call.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { FieldRow } from '#/components/fields/FieldRow'
import { TextInputAnimation } from '#/components/fields/TextInputAnimation'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { removeExceptNumbers, removeExceptTextAndNumbers, removeSpace } from '#/utils/text'
import { pageOf } from '../roleHolder'
import { HolderText } from './HolderFields'
import { useHolder } from './useHolder'
import { MAX_EMAIL_LENGTH } from './validateHolders'

const { keys } = AppConstants

/** Fields for a signatory's contact details and e-banking login. */
export function ServiceRegistrationInformation({ role }: { role: number }) {
  // `change` merges its fields into the `holder` of the current render. Two calls in one handler
  // would both start from the same old data, and the second could undo the first, so related
  // fields have to go into one call.
  const { holder, change } = useHolder(role)
  const { isCheckUSB, isCheckOTP, phone } = holder
  // This role gets neither a login name nor an authentication method, which leaves only email and
  // phone in its form.
  const usesQelto = role !== keys.authorizedChiefAccountant
  const mayUseUSB = pageOf(role) === 'pageRepresentative'
  // The label is needed once but has two possible places. It stands in the USB CA row if that row
  // is shown, and otherwise in the Digital OTP row. In the first case an empty view fills its
  // place in the OTP row, so that the columns still line up.
  const method = (
    <AppText boldOrLight="bold" style={styles.label}>
      Phương thức xác thực:
    </AppText>
  )

  // `digitalOTPPhone` follows `phone` only while Digital OTP is ticked: ticking copies the number,
  // typing a new phone number updates both, and unticking clears the copy. Its input is read-only
  // for that reason. Unticking USB CA clears the serial number in the same way.
  return (
    <CompWrapper title="Thông tin đăng ký dịch vụ">
      <AppView style={styles.rows}>
        <FieldRow columns={3}>
          <HolderText
            autoCapitalize="none"
            filter={removeSpace}
            keyboardType="email-address"
            label="Email"
            maxLength={MAX_EMAIL_LENGTH}
            onChangeText={email => change({ email })}
            value={holder.email}
          />
          <HolderText
            filter={removeExceptNumbers}
            keyboardType="number-pad"
            label="Điện thoại"
            maxLength={10}
            onChangeText={number => change({ phone: number, ...(isCheckOTP && { digitalOTPPhone: number }) })}
            value={phone}
          />
          {usesQelto && (
            <HolderText
              autoCapitalize="none"
              filter={removeExceptTextAndNumbers}
              keyboardType="visible-password"
              label="Tên đăng nhập Qelto"
              maxLength={40}
              onChangeText={qeltoUser => change({ qeltoUser })}
              value={holder.qeltoUser}
            />
          )}
        </FieldRow>
        {usesQelto && mayUseUSB && (
          <FieldRow>
            {method}
            <AppCheckBox
              onPress={() => change({ isCheckUSB: !isCheckUSB, ...(isCheckUSB && { usbCASerial: '' }) })}
              status={isCheckUSB ? 'checked' : 'unchecked'}
            >
              USB CA
            </AppCheckBox>
            <HolderText
              filter={removeExceptTextAndNumbers}
              label="Số Serial"
              maxLength={40}
              onChangeText={usbCASerial => change({ usbCASerial })}
              value={holder.usbCASerial}
            />
          </FieldRow>
        )}
        {usesQelto && (
          <FieldRow>
            {mayUseUSB ? <AppView /> : method}
            <AppCheckBox
              onPress={() =>
                change({ isCheckOTP: !isCheckOTP, digitalOTPPhone: isCheckOTP ? '' : (phone ?? '') })
              }
              status={isCheckOTP ? 'checked' : 'unchecked'}
            >
              Digital OTP
            </AppCheckBox>
            <TextInputAnimation
              editable={false}
              label="Số điện thoại"
              value={isCheckOTP ? (phone ?? '') : ''}
            />
          </FieldRow>
        )}
      </AppView>
    </CompWrapper>
  )
}

const styles = StyleSheet.create({ label: { paddingVertical: 10 }, rows: { gap: spacing.normal } })
