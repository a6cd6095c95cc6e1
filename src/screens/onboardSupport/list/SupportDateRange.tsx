/*
 * Two day fields that edit the start and end date in the store's search criteria. A change is
 * validated and then written to the store, but it doesn't start a search; the dates count from the
 * next one on. Focus and blur are passed to `onTyping`, so that the parent knows when a date is
 * being edited.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { DayField } from '#/components/dates/DayField'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import type { DateBound } from '#/store/createListFilterSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { useToday } from '#/utils/useToday'
import { defaultRange } from './defaultRange'
import type { SupportList } from './supportLists'

const label = 'Từ ngày - Đến ngày'
/**
 * Months count from 0, so this is 1 January 1900.
 */
const oldest = new Date(1900, 0, 1)

type Props = { list: SupportList; onTyping: (isTyping: boolean) => void }

/**
 * Fields for the date range in which the support requests were received. An invalid date shows an error and
 * is cleared.
 */
export function SupportDateRange({ list, onTyping }: Props) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const today = useToday()
  // The default range fills in only dates that the store lacks. A cleared date is stored as "" and
  // stays empty.
  const request = { ...defaultRange(today), ...useAppSelector(list.selectCriteria) }

  // Returns the first error that applies, or a falsy value if the day is accepted. The order of
  // the two dates is checked only if both are set, and equal dates pass.
  const validateDate = (name: string, day: Date, [start, end]: DateBound[]) => {
    if (day < oldest) return `${name} không hợp lệ`
    if (day > new Date()) return `${name} không được lớn hơn ngày hiện tại`
    return start && end && start > end && 'Ngày bắt đầu không được lớn hơn ngày kết thúc'
  }
  const field = (side: 'startDate' | 'endDate', name: string) => {
    const change = (day: DateBound) => {
      // The new day replaces its side before the check. With an end of 10 May, a new start of 12
      // May is refused; the start is then cleared and the end stays.
      const range = { startDate: toDate(request.startDate), endDate: toDate(request.endDate), [side]: day }
      const errorText = day && validateDate(name, day, [range.startDate, range.endDate])
      if (errorText) showDialog(errorDialog(errorText))
      // Spreading `request` stores both dates, so changing one side also stores the default of the
      // other.
      dispatch(list.setCriteria({ ...request, [side]: errorText || !day ? '' : day.valueOf() }))
    }
    return (
      <DayField
        maximumDate={today}
        name={label}
        onBlur={() => onTyping(false)}
        onChange={change}
        onFocus={() => onTyping(true)}
        onInvalid={() => showDialog(errorDialog(`${name} không hợp lệ`))}
        placeholder={name}
        value={toDate(request[side])}
      />
    )
  }
  return (
    <>
      <AppText style={styles.label}>{label}</AppText>
      <AppView style={styles.range}>
        {field('startDate', 'Ngày bắt đầu')}
        <AppText>-</AppText>
        {field('endDate', 'Ngày kết thúc')}
      </AppView>
    </>
  )
}

/**
 * Turns a stored timestamp into the field's value; a missing or cleared date becomes "".
 */
const toDate = (time: number | '' | undefined): DateBound => (time ? dayjs(time).toDate() : '')

const styles = StyleSheet.create({
  label: { color: COLORS.labelTextColor, marginBottom: spacing.xs },
  range: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
})
