/*
 * Collects search values in local state and hands them to `fetchData` as one complete query.
 * Typing text or changing a date only updates the state; the search button and the status picker
 * send the query. Each chosen date passes through `validateDay` before it is stored, so a rejected
 * date leaves its bound empty. Mounting the panel anew restores the defaults.
 */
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
import { useToday } from '#/utils/useToday'
import { cardStatuses } from './cardStatus'
import { pickerHeight as height, Picker } from './Picker'
import type { CardRegistrationQuery } from './upgradeCardTypes'
import { useCardPermission } from './useCardPermission'

type Props = { fetchData: (query: CardRegistrationQuery) => void }

/** Search panel for the card-linking requests. Selecting a status starts the search at once. */
export function RegisterCardFilter({ fetchData }: Props) {
  const { showDialog } = useDialog()
  const permission = useCardPermission()
  const [customerCode, setCustomerCode] = useState('')
  const [taxCode, setTaxCode] = useState('')
  const [status, setStatus] = useState('1')
  // Midnight at the start of the day, so the default bounds carry no time of day.
  const today = dayjs(useToday()).startOf('day')
  /** Undefined until the user changes a date. Until then, the range ends today. */
  const [range, setRange] = useState<{ from: DateBound; to: DateBound }>()
  // For example, on 15 March the default range is 15 February to 15 March. If the earlier month is
  // too short, dayjs takes its last day, so 31 March gives 28 or 29 February.
  const { from, to } = range ?? { from: today.subtract(1, 'month').toDate(), to: today.toDate() }
  // Stores both bounds, so changing one date also fixes the other at its present value. From then
  // on, neither follows `today`.
  const setFrom = (day: DateBound) => setRange({ from: day, to })
  const setTo = (day: DateBound) => setRange({ from, to: day })

  // Starts again at page 0, whatever the list has loaded. Set bounds go out as milliseconds, while
  // an empty one is passed on unchanged, because `Number('')` would give 0, a date in 1970.
  // `permission` is spread last, so its fields win over others of the same name. The search button
  // calls this without an argument, so that the press event isn't taken for a status.
  const search = (newStatus = status) => {
    fetchData({
      customerCode,
      taxCode,
      status: newStatus,
      page: 0,
      size: 10,
      updateDateFrom: from && Number(from),
      updateDateTo: to && Number(to),
      ...permission,
    })
  }
  const showError = (error: string) => showDialog(errorDialog(`Ngày cập nhật ${error}`))
  /** Returns the date if it is valid. Otherwise shows an error and returns "". */
  const validateDay = (name: string, day: DateBound, orderError?: string | false) => {
    // An empty date skips the checks, so a bound can be cleared. A range error takes precedence
    // over `orderError`, and `false` from the caller counts as no error.
    const error = day && (validateRange(day) ?? orderError)
    if (error) showError(`${name} ${error}`)
    return error ? '' : day
  }
  // Compares whole days, so a range of a single day is allowed. If either bound is empty, the
  // result is falsy and there is no order error.
  const isAfter = (first: DateBound, last: DateBound) => first && last && dayjs(first).isAfter(last, 'day')

  return (
    <AppView style={styles.bar}>
      <AppTextInput
        filter={removeExceptNumbers}
        isSearch
        keyboardType="number-pad"
        label="Mã khách hàng"
        maxLength={20}
        onChangeText={setCustomerCode}
        placeholder="Nhập tìm kiếm"
        style={styles.text}
        value={customerCode}
      />
      <AppTextInput
        filter={text => text.replace(/[^A-Za-z0-9/-]/g, '')}
        isSearch
        label="Mã số thuế/ĐKKD/Số QĐTL"
        maxLength={20}
        onChangeText={setTaxCode}
        placeholder="Nhập tìm kiếm"
        style={styles.text}
        value={taxCode}
      />
      <AppView style={styles.picker}>
        <Picker
          selectedKey={status}
          label="Trạng thái"
          listItem={cardStatuses}
          placeholder="Chọn trạng thái"
          notifiesOnReselect
          setValue={key => {
            // `status` keeps its old value until the next render, so the new key is passed to
            // `search` directly.
            setStatus(key)
            search(key)
          }}
        />
      </AppView>
      <DayField
        label="Từ ngày"
        maximumDate={today.toDate()}
        name="Từ ngày"
        onChange={day =>
          setFrom(validateDay('Từ ngày', day, isAfter(day, to) && 'không được lớn hơn Đến ngày'))
        }
        onInvalid={() => showError('Từ ngày không hợp lệ')}
        placeholder="Ngày bắt đầu"
        style={styles.day}
        value={from}
      />
      <DayField
        label="Đến ngày"
        maximumDate={today.toDate()}
        name="Đến ngày"
        onChange={day =>
          setTo(validateDay('Đến ngày', day, isAfter(from, day) && 'không được nhỏ hơn Từ ngày'))
        }
        onInvalid={() => showError('Đến ngày không hợp lệ')}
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

/**
 * Returns the end of a sentence that `validateDay` puts after the field's name, or undefined if
 * the day is valid. Both limits are inclusive: 1 January 1900 and today pass.
 */
function validateRange(day: Date) {
  if (dayjs(day).isBefore('1900-01-01', 'day')) return 'không hợp lệ'
  if (dayjs(day).isAfter(dayjs(), 'day')) return 'không được lớn hơn ngày hiện tại'
}

/**
 * The bar aligns its children at the bottom, so the shared `height` lines the fields and the
 * button up with the picker's field, below its label.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', flexDirection: 'row', gap: spacing.md },
  button: { height, paddingHorizontal: 0, width: 120 },
  day: { height },
  picker: { flex: 1 },
  text: { flex: 1, height },
})
