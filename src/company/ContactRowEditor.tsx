import { type ComponentProps, Fragment, type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { LeadCorpContact } from '#/company/data/furtherMiningTypes'
import { AppView } from '#/components/basics/AppView'
import { RowButton } from '#/components/buttons/RowButton'
import { DatePickerAnimation } from '#/components/dates/DatePickerAnimation'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { translate } from '#/i18n/translate'
import { textScale } from '#/theme/textScale'
import { sizes, spacing } from '#/theme/tokens'
import { isValidEmail } from '#/utils/email'
import { removeExceptTextNumStrikeForwardslash, removeSpecialAllChar } from '#/utils/text'

type Column = 'name' | 'position' | 'idCard' | 'phone' | 'email' | 'birthday' | 'gender'

type Props<Contact> = {
  contact: Contact
  onChange: (contact: Contact) => void
  /** Fields to show, in this order. */
  columns?: Column[]
  positionTitle?: string
  /** If true, invalid fields show an error even before the user has edited them. */
  showsErrors?: boolean
  /** If true, the fields may stay empty and never show errors. */
  isOptional?: boolean
  /** Type of the button at the end of the row, such as "add". */
  button: ComponentProps<typeof RowButton>['kind']
  onPressButton: (contact: Contact) => void
}

/** Row of form fields for editing a contact person. */
export function ContactRowEditor<Contact extends LeadCorpContact>(props: Props<Contact>) {
  const { contact, onChange, showsErrors, isOptional, button, onPressButton } = props
  const { columns = usualColumns, positionTitle = 'Chức danh' } = props
  const [focusedField, setFocusedField] = useState<ContactText>()
  const [leftFields, setLeftFields] = useState<ContactText[]>([])

  const isChecked = (name: ContactText) =>
    !isOptional && name !== focusedField && (showsErrors || leftFields.includes(name))
  const field = (name: ContactText, filter?: (text: string) => string): AppTextInputProps => ({
    errorText: isChecked(name) ? validateText(contact, name) : '',
    filter,
    mode: 'outlined',
    onBlur: () => {
      setFocusedField(undefined)
      setLeftFields([...leftFields, name])
    },
    onChangeText: text => onChange({ ...contact, [name]: text }),
    onFocus: () => setFocusedField(name),
    style: [styles[name], { flexBasis: widths[name] * textScale() }],
    value: contact[name] ?? '',
  })
  const fields: Record<Column, ReactNode> = {
    name: <AppTextInput {...field('name')} label="Họ và tên" maxLength={50} />,
    position: (
      <CompPopupAnim
        isHaveSearch={false}
        listOption={positions}
        onPress={({ key, text }) => onChange({ ...contact, position: key, positionName: text })}
        popupMenuStyle={styles.menu}
        selectedIndex={contact.position ?? ''}
        styleProps={styles.position}
        title={positionTitle}
      />
    ),
    idCard: (
      <AppTextInput
        {...field('idCard', removeExceptTextNumStrikeForwardslash)}
        label="Số GTTT"
        maxLength={20}
      />
    ),
    phone: (
      <AppTextInput
        {...field('phone', removeSpecialAllChar)}
        keyboardType="number-pad"
        label={translate('phone_number')}
        maxLength={20}
      />
    ),
    email: (
      <AppTextInput
        {...field('email')}
        keyboardType="email-address"
        label={translate('email')}
        maxLength={MAX_EMAIL_LENGTH}
      />
    ),
    birthday: (
      <DatePickerAnimation
        datePicked={contact.birthday}
        handleDatePicked={date => onChange({ ...contact, birthday: date.toISOString() })}
        maxDate={new Date()}
        style={[styles.birthday, { width: widths.birthday * textScale() }]}
        textTitle="Ngày sinh"
      />
    ),
    gender: (
      <CompPopupAnim
        isHaveSearch={false}
        listOption={genders}
        onPress={({ key }) => onChange({ ...contact, gender: key })}
        popupMenuStyle={styles.menu}
        selectedIndex={contact.gender ?? ''}
        styleProps={styles.gender}
        title="Giới tính"
      />
    ),
  }
  return (
    <AppView style={styles.row}>
      {columns.map(column => (
        <Fragment key={column}>{fields[column]}</Fragment>
      ))}
      <RowButton kind={button} onPress={() => onPressButton(contact)} />
    </AppView>
  )
}

const usualColumns: Column[] = ['name', 'position', 'idCard', 'phone', 'email', 'birthday', 'gender']

const checkedTexts = ['name', 'idCard', 'phone', 'email'] as const

export const MAX_EMAIL_LENGTH = 50

type ContactText = (typeof checkedTexts)[number]

/** Returns the error message for a field, or "" if it is valid. */
function validateText(contact: LeadCorpContact, name: ContactText) {
  if (!contact[name]) return translate('empty_string_error')
  return name === 'email' && !isValidEmail(contact.email, MAX_EMAIL_LENGTH)
    ? 'Không đúng định dạng email!'
    : ''
}

/** Whether a customer's contact person can be saved. */
export function isContactComplete(contact: LeadCorpContact) {
  return checkedTexts.every(name => contact[name] !== '') && isValidEmail(contact.email, MAX_EMAIL_LENGTH)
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

/** Widths at the default font size. They leave enough room for phone numbers and birthdays. */
const widths = { birthday: 152, email: 205, idCard: 144, name: 148, phone: 134 }

const field = { height: sizes.field, marginRight: 0 }

const styles = StyleSheet.create({
  // On a small tablet, or with a large font, each contact takes two lines. The margins of the last two fields
  // separate the second line from the next contact.
  birthday: { ...field, marginBottom: spacing.lg },
  email: { ...field, flexGrow: 2 },
  gender: { ...field, marginBottom: spacing.lg, width: 116 },
  idCard: { ...field, flexGrow: 1 },
  menu: { width: 200 },
  name: { ...field, flexGrow: 2 },
  phone: { ...field, flexGrow: 1 },
  position: { ...field, flexBasis: 180, flexGrow: 1 },
  row: { columnGap: spacing.sm, flexDirection: 'row', flexWrap: 'wrap' },
})
