import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { DayField } from '#/components/dates/DayField'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { AppTextInput } from '#/components/fields/AppTextInput'
import type { DateBound } from '#/store/createListFilterSlice'
import { spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { removeExceptNumbers } from '#/utils/text'
import { cardStatuses } from './cardStatus'
import { pickerHeight as height, Picker } from './Picker'
import type { CardRegistrationQuery } from './upgradeCardTypes'
import { useCardPermission } from './useCardPermission'

type Props = { fetchData: (query: CardRegistrationQuery) => void }

/** What the requests are searched by. Only the choice of a status searches at once. */
export function RegisterCardFilter({ fetchData }: Props) {
  const { showDialog } = useDialog()
  const permission = useCardPermission()
  const [customerCode, setCustomerCode] = useState('')
  const [taxCode, setTaxCode] = useState('')
  const [status, setStatus] = useState('1')
  const [from, setFrom] = useState<DateBound>(() => dayjs().startOf('day').subtract(1, 'month').toDate())
  const [to, setTo] = useState<DateBound>(() => dayjs().startOf('day').toDate())

  const search = (chosenStatus = status) => {
    fetchData({
      customerCode,
      taxCode,
      status: chosenStatus,
      page: 0,
      size: 10,
      updateDateFrom: from && Number(from),
      updateDateTo: to && Number(to),
      ...permission,
    })
  }
  const refuse = (fault: string) => showDialog(errorDialog(`Ngày cập nhật ${fault}`))
  /** The day, or none and the reason why. */
  const accept = (name: string, day: DateBound, turned?: string | false) => {
    const fault = day && (faultOf(day) ?? turned)
    if (fault) refuse(`${name} ${fault}`)
    return fault ? '' : day
  }
  const isTurned = (first: DateBound, last: DateBound) => first && last && dayjs(first).isAfter(last, 'day')

  return (
    <AppView style={styles.bar}>
      <AppTextInput
        keyboardType="number-pad"
        label="Mã khách hàng"
        maxLength={20}
        onChangeText={text => setCustomerCode(removeExceptNumbers(text))}
        placeholder="Nhập tìm kiếm"
        style={styles.text}
        value={customerCode}
      />
      <AppTextInput
        label="Mã số thuế/ĐKKD/Số QĐTL"
        maxLength={20}
        onChangeText={text => setTaxCode(text.replace(/[^A-Za-z0-9/-]/g, ''))}
        placeholder="Nhập tìm kiếm"
        style={styles.text}
        value={taxCode}
      />
      <AppView style={styles.picker}>
        <Picker
          chosen={status}
          label="Trạng thái"
          listItem={cardStatuses}
          prompt="Chọn trạng thái"
          reportsSame
          setValue={key => {
            setStatus(key)
            search(key)
          }}
        />
      </AppView>
      <DayField
        label="Từ ngày"
        maximumDate={new Date()}
        name="Từ ngày"
        onChange={day => setFrom(accept('Từ ngày', day, isTurned(day, to) && 'không được lớn hơn Đến ngày'))}
        onInvalid={() => refuse('Từ ngày không hợp lệ')}
        placeholder="Ngày bắt đầu"
        style={styles.day}
        value={from}
      />
      <DayField
        label="Đến ngày"
        maximumDate={new Date()}
        name="Đến ngày"
        onChange={day => setTo(accept('Đến ngày', day, isTurned(from, day) && 'không được nhỏ hơn Từ ngày'))}
        onInvalid={() => refuse('Đến ngày không hợp lệ')}
        placeholder="Ngày kết thúc"
        style={styles.day}
        value={to}
      />
      <AppButton onPress={() => search()} style={styles.button}>
        Tìm kiếm
      </AppButton>
    </AppView>
  )
}

function faultOf(day: Date) {
  if (dayjs(day).isBefore('1900-01-01', 'day')) return 'không hợp lệ'
  if (dayjs(day).isAfter(dayjs(), 'day')) return 'không được lớn hơn ngày hiện tại'
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', flexDirection: 'row', gap: spacing.md },
  button: { height, paddingHorizontal: 0, width: 120 },
  day: { height },
  picker: { flex: 1 },
  text: { flex: 1, height },
})
