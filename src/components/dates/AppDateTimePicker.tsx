/*
 * Shows a modal sheet in which a draft date is changed until the user confirms or cancels. The
 * month and year buttons, the arrows and the grids all change the same draft through `move`, which
 * keeps it within the limits. `unit` decides whether the calendar shows years, months or days,
 * while "datetime" mode adds separate lists for hours and minutes. The caller receives the draft
 * only through `onConfirm` and has to hide the picker itself.
 */
import { useRef, useState } from 'react'
import { StyleSheet, type View } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { focusSelected } from '#/platform/input/gridKeys'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { dayjs, WEEKDAYS } from '#/utils/dates'
import { DateGrid } from './DateGrid'
import { addPages, clampDate, type DateLimits, type DateUnit } from './dateCells'

type Props = DateLimits & {
  isVisible: boolean
  /**
   * "datetime" adds the hour and minute lists beside the calendar.
   */
  mode?: 'date' | 'datetime'
  /** Date selected when the picker opens. Defaults to now. */
  date?: Date
  title?: string
  confirmText?: string
  cancelText?: string
  /**
   * The date keeps its time of day in "date" mode too, so a caller that wants a plain day has to
   * cut the time off.
   */
  onConfirm: (date: Date) => void
  /**
   * Called by the cancel button and when the sheet asks to close. The draft is not passed on.
   */
  onCancel: () => void
  /** Has no effect: the picker always uses the 24-hour clock. */
  is24Hour?: boolean
  /** Has no effect: the picker is always in Vietnamese. */
  locale?: string
}

/**
 * `OpenPicker` is mounted only while the picker is visible, so each opening starts with a new
 * draft from `date` and with the day grid.
 */
export function AppDateTimePicker({ isVisible, ...rest }: Props) {
  return isVisible && <OpenPicker {...rest} />
}

function OpenPicker(props: Omit<Props, 'isVisible'>) {
  const {
    mode = 'date',
    title = 'Chọn ngày',
    confirmText = 'Đồng ý',
    cancelText = 'Huỷ',
    onConfirm,
    onCancel,
  } = props
  // Without a `date`, dayjs(undefined) gives the current time. The initial value is clamped too,
  // because confirming at once must not return a date outside the limits.
  const [date, setDate] = useState(() => clampDate(dayjs(props.date), props))
  const [unit, setUnit] = useState<DateUnit>('day')
  const calendar = useRef<View>(null)

  // A selectable cell can still lie outside the limits. With a minimum of 09:30, the hour cell
  // 09:00 can be pressed, and clamping turns it into 09:30.
  const move = (newDate: dayjs.Dayjs) => setDate(clampDate(newDate, props))
  // Focus is requested again because the cells of the previous unit are unmounted. `calendar`
  // doesn't contain the hour and minute lists, so their selected cells are not candidates.
  const show = (newUnit: DateUnit) => {
    setUnit(newUnit)
    focusSelected(calendar)
  }
  // Leads from year to month to day: pressing 2025 in the year grid opens the months, and pressing
  // a month opens the days. Pressing a day only selects it.
  const pick = (newDate: dayjs.Dayjs) => {
    move(newDate)
    if (unit !== 'day') show(unit === 'year' ? 'month' : 'day')
  }
  // Shared by the calendar and the time lists. Arrow keys use `move` rather than `pick`, so moving
  // through the years doesn't switch to the months.
  const grid = { date, limits: props, onMove: move }

  // `key={unit}` mounts a new grid for each unit. The calendar grids have the same outer size, so
  // a reused one might get no layout event and would not scroll to its selection.
  return (
    <ModalSheet
      footer={
        <>
          <AppButton mode="quiet" onPress={onCancel}>
            {cancelText}
          </AppButton>
          <AppButton onPress={() => onConfirm(date.toDate())}>{confirmText}</AppButton>
        </>
      }
      onRequestClose={onCancel}
      onShow={() => focusSelected(calendar)}
      title={title}
    >
      <AppView style={styles.row}>
        <AppView ref={calendar}>
          <AppView style={styles.bar}>
            <AppButton
              accessibilityLabel="Trước"
              icon="chevron-left"
              mode="plain"
              onPress={() => move(addPages(unit, date, -1))}
              allowsDoubleTap
            />
            <AppView style={styles.row}>
              <Choice isOpen={unit === 'month'} onPress={() => show(unit === 'month' ? 'day' : 'month')}>
                {date.format('[Tháng] M')}
              </Choice>
              <Choice isOpen={unit === 'year'} onPress={() => show(unit === 'year' ? 'day' : 'year')}>
                {date.format('YYYY')}
              </Choice>
            </AppView>
            <AppButton
              accessibilityLabel="Sau"
              icon="chevron-right"
              mode="plain"
              onPress={() => move(addPages(unit, date, 1))}
              allowsDoubleTap
            />
          </AppView>
          <AppView aria-hidden style={[styles.weekdays, unit !== 'day' && styles.hidden]}>
            {WEEKDAYS.map(day => (
              <AppText boldOrLight="bold" key={day} size="note" style={styles.weekday}>
                {day}
              </AppText>
            ))}
          </AppView>
          <DateGrid key={unit} {...grid} onPick={pick} unit={unit} />
        </AppView>
        {mode === 'datetime' &&
          (['hour', 'minute'] as const).map(part => (
            <AppView key={part}>
              <AppText boldOrLight="bold" size="note" style={styles.part}>
                {part === 'hour' ? 'Giờ' : 'Phút'}
              </AppText>
              <DateGrid {...grid} onPick={move} unit={part} />
            </AppView>
          ))}
      </AppView>
    </ModalSheet>
  )
}

/**
 * Header button that opens the month or year grid. Pressing it while its grid is open returns to
 * the days.
 */
function Choice({ isOpen, onPress, children }: { isOpen: boolean; onPress: () => void; children: string }) {
  return (
    <AppTouchableOpacity
      aria-expanded={isOpen}
      onPress={onPress}
      style={[styles.choice, isOpen && styles.open]}
    >
      <AppText boldOrLight="bold" size="title">
        {children}
      </AppText>
      <AppMaterialIcon name={isOpen ? 'chevron-up' : 'chevron-down'} />
    </AppTouchableOpacity>
  )
}

/**
 * `hidden` makes the weekday names transparent instead of removing them, so the month and year
 * grids stay at the same height as the day grid. `part` has the top margin of the header buttons'
 * height and the line height of `weekday`, which puts "Giờ" and "Phút" level with the weekday
 * names.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  choice: {
    alignItems: 'center',
    borderRadius: radii.control,
    flexDirection: 'row',
    height: sizes.touch,
    paddingHorizontal: spacing.sm,
  },
  hidden: { opacity: 0 },
  open: { backgroundColor: colors.backgroundButton },
  part: { color: COLORS.labelTextColor, lineHeight: 28, marginTop: sizes.touch, textAlign: 'center' },
  row: { flexDirection: 'row', gap: spacing.sm },
  weekday: { color: COLORS.labelTextColor, flex: 1, lineHeight: 28, textAlign: 'center' },
  weekdays: { flexDirection: 'row' },
})
