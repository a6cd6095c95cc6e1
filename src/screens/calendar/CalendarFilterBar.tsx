/*
 * Shows the calendar's filters as controlled inputs: the current filter comes in, and each choice
 * goes out as a partial change for the owner to merge. Statuses form a radio group that doubles as
 * a colour legend, while activity type and period are dropdowns. Nothing is stored here, so a
 * choice becomes visible only when the owner passes the new filter back.
 */
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import type { CalendarFilter, Period } from './calendarFilter'
import { DropdownField } from './forms/DropdownField'
import { useActivityKinds } from './useActivityKinds'

const { CALENDAR_TYPE, TYPE_CALENDAR } = AppConstants

/**
 * The changes hold only the fields that the user touched, so the owner must merge them into the
 * filter and not replace it.
 */
type Props = { filter: CalendarFilter; onChange: (changes: Partial<CalendarFilter>) => void }

/** Filters of the calendar, and a button to create an activity. */
export function CalendarFilterBar({ filter, onChange }: Props) {
  const navigation = useAppNavigation()
  // The kinds come after a fixed entry for all types, so the dropdown offers that entry even while
  // the list of kinds is empty.
  const { kinds } = useActivityKinds()
  return (
    <AppView style={[styles.bar, styles.wrapping]}>
      <AppView aria-label="Trạng thái" role="radiogroup" style={styles.legend}>
        {statuses.map(({ code, text, dot, background }) => {
          // Exactly one status should match, since the codes serve both as keys and as the filter
          // value. Only the chosen one gets its background, while the coloured dot is always
          // visible.
          const isChosen = code === filter.status
          return (
            <AppTouchableOpacity
              key={code}
              aria-checked={isChosen}
              onPress={() => onChange({ status: code })}
              role="radio"
              style={[styles.status, isChosen && { backgroundColor: background }]}
            >
              <AppMaterialIcon color={dot} name="circle" size={13} />
              <AppText style={styles.statusText}>{translate(text)}</AppText>
            </AppTouchableOpacity>
          )
        })}
      </AppView>
      <AppView style={styles.bar}>
        <AppView style={styles.picker}>
          <DropdownField
            items={[{ label: translate('all_type'), value: CALENDAR_TYPE.ALL }, ...kinds]}
            onChange={calendarType => onChange({ calendarType })}
            title="Loại hoạt động"
            value={filter.calendarType}
          />
        </AppView>
        <AppView style={styles.picker}>
          <DropdownField
            items={periods.map(value => ({ label: translate(value), value }))}
            // Switching between month, week and day also returns to today.
            onChange={period => onChange({ period, date: new Date() })}
            title="Kỳ"
            value={filter.period}
          />
        </AppView>
        <AppButton
          accessibilityLabel={translate('create_activity')}
          icon="plus-circle"
          onPress={() => navigation.navigate('CreateCalendar')}
          style={styles.create}
        />
      </AppView>
    </AppView>
  )
}

/**
 * Each value is used both as the filter value and as its translation key. The calendar screen also
 * looks up its view by this value, so a new period needs a translation and a view.
 */
const periods: Period[] = ['month', 'week', 'day']

/**
 * The order here is the order on screen. The text field holds a translation key and not the text
 * itself, so translation happens during rendering and not when the module loads. The dot is the
 * legend colour, and the background marks the chosen status.
 */
const statuses = [
  { code: TYPE_CALENDAR.ALL.code, text: 'all_status', dot: COLORS.blueGrey1000, background: '#c8cdfa' },
  {
    code: TYPE_CALENDAR.NOT_DONE.code,
    text: 'unComplete',
    dot: COLORS.blueCustom,
    background: COLORS.blueNotDone,
  },
  { code: TYPE_CALENDAR.DONE.code, text: 'completed', dot: COLORS.tealCustom, background: COLORS.tealDone },
  { code: TYPE_CALENDAR.EXPIRED.code, text: 'expired', dot: COLORS.redCustom, background: COLORS.redExpired },
  { code: TYPE_CALENDAR.WAIT.code, text: 'wait', dot: COLORS.grey600, background: '#ccc' },
]

/**
 * The outer bar may wrap, so on a narrow screen the pickers and the button move below the
 * statuses. The legend grows to take the free space, which pushes the pickers to the far end when
 * everything fits on one line.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  create: { backgroundColor: colors.primaryBlue },
  legend: { flexDirection: 'row', flexGrow: 1 },
  picker: { width: 150 },
  status: {
    alignItems: 'center',
    borderRadius: radii.control,
    flexDirection: 'row',
    gap: spacing.sm,
    height: sizes.touch,
    paddingHorizontal: spacing.sm,
  },
  statusText: { fontSize: 13 },
  wrapping: { flexWrap: 'wrap' },
})
