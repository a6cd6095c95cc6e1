import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppTextInput, type AppTextInputProps } from '#/components/AppTextInput'
import { AppView } from '#/components/AppView'
import { CompPopupAnim } from '#/components/CompPopupAnim'
import { DatePickerAnimation } from '#/components/DatePickerAnimation'
import { translate } from '#/i18n/translate'
import type { LeadCorpContact } from '#/screens/customer360/furtherMiningTypes'
import { sizes, spacing } from '#/theme/tokens'
import { isValidEmail } from '#/utils/email'
import { removeExceptTextNumStrikeForwardslash, removeSpecialAllChar } from '#/utils/text'

type Props<Contact> = {
  contact: Contact
  onChange: (contact: Contact) => void
  /** Shows what is wrong with every field, not only with those that the user has left. */
  showsFaults: boolean
  /** The button at the end of the row. */
  children: ReactNode
}

/** A contact person in one row of fields. */
export function ContactRowEditor<Contact extends LeadCorpContact>(props: Props<Contact>) {
  const { contact, onChange, showsFaults, children } = props
  const [entered, setEntered] = useState<ContactText>()
  const [left, setLeft] = useState<ContactText[]>([])

  const field = (name: ContactText, filter = (text: string) => text): AppTextInputProps => ({
    errorText: name !== entered && (showsFaults || left.includes(name)) ? faultOf(contact, name) : '',
    mode: 'outlined',
    onBlur: () => {
      setEntered(undefined)
      setLeft([...left, name])
    },
    onChangeText: text => onChange({ ...contact, [name]: filter(text) }),
    onFocus: () => setEntered(name),
    value: contact[name] ?? '',
  })
  return (
    <AppView style={styles.row}>
      <AppTextInput {...field('name')} label="Họ và tên" maxLength={50} style={styles.wide} />
      <CompPopupAnim
        isHaveSearch={false}
        listOption={positions}
        onPress={({ key, text }) => onChange({ ...contact, position: key, positionName: text })}
        popupMenuStyle={styles.menu}
        selectedIndex={contact.position ?? ''}
        styleProps={styles.wide}
        title="Chức danh"
      />
      <AppTextInput
        {...field('idCard', removeExceptTextNumStrikeForwardslash)}
        label="Số GTTT"
        maxLength={20}
        style={styles.number}
      />
      <AppTextInput
        {...field('phone', removeSpecialAllChar)}
        keyboardType="number-pad"
        label={translate('phone_number')}
        maxLength={20}
        style={styles.number}
      />
      <AppTextInput
        {...field('email')}
        autoCapitalize="none"
        keyboardType="email-address"
        label={translate('email')}
        maxLength={50}
        style={styles.wide}
      />
      <DatePickerAnimation
        datePicked={contact.birthday}
        handleDatePicked={date => onChange({ ...contact, birthday: date.toISOString() })}
        maxDate={new Date()}
        style={styles.date}
        textTitle="Ngày sinh"
      />
      <CompPopupAnim
        isHaveSearch={false}
        listOption={genders}
        onPress={({ key }) => onChange({ ...contact, gender: key })}
        popupMenuStyle={styles.menu}
        selectedIndex={contact.gender ?? ''}
        styleProps={styles.gender}
        title="Giới tính"
      />
      {children}
    </AppView>
  )
}

const checkedTexts = ['name', 'idCard', 'phone', 'email'] as const

type ContactText = (typeof checkedTexts)[number]

/** What is wrong with a field, "" when nothing is. */
function faultOf(contact: LeadCorpContact, name: ContactText) {
  if (!contact[name]) return translate('empty_string_error')
  return name === 'email' && !isValidEmail(contact.email) ? 'Không đúng định dạng email!' : ''
}

/** Whether a contact may be saved. What the server itself has no value for, null, need not be filled. */
export function isContactComplete(contact: LeadCorpContact) {
  return checkedTexts.every(name => contact[name] !== '') && isValidEmail(contact.email)
}

const option = (key: string, text = key) => ({ key, text })

const positions = [
  option('---'),
  option('DIR', 'Giám đốc'),
  option('CHIEF', 'Kế toán trưởng'),
  option('TRADER', 'Người liên hệ'),
  option('COMPANY', 'Công ty'),
  option('REP', 'Người đại diện PL'),
]

const genders = [option('---'), option('Nam'), option('Nữ'), option('Khác')]

const styles = StyleSheet.create({
  date: { flex: 0.8 },
  gender: { flex: 0.5, marginRight: 0 },
  menu: { width: 200 },
  number: { flex: 0.9, height: sizes.field },
  row: { flexDirection: 'row', gap: spacing.sm },
  wide: { flex: 1, height: sizes.field, marginRight: 0 },
})
