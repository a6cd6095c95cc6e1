/*
 * Lists a day's events up to a limit and puts the rest in a popup menu behind a counting button.
 * Both parts draw their entries with ItemCalendar and report a press through the same callback, so
 * the caller needn't know where the event was shown. The activity labels are looked up here and
 * passed down as ready names.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { useActivityKinds } from '../useActivityKinds'
import { ItemCalendar, type ShownEvent } from './ItemCalendar'

type Props = {
  /**
   * The order is kept as given, so the caller's sorting decides which events are listed and which
   * go into the menu.
   */
  events: ShownEvent[]
  /**
   * Receives the same object that was passed in `events`, including its `dateEvent` if it has one.
   */
  onPress: (event: ShownEvent) => void
  /** Maximum number of calendar events to list. A menu contains the other events. */
  limit?: number
  /** Start of the menu button's text, such as "+" in "+3 công việc". */
  sign?: string
  /** If true, the listed events show their own name instead of their activity type. */
  showsNames?: boolean
}

/** List of a day's events. */
export function DayEvents({ events, onPress, limit = Infinity, sign = '+', showsNames }: Props) {
  const { labelOf } = useActivityKinds()
  // With a limit of 3, five events give three entries and a button for 2, while three events give
  // no button. The default of Infinity makes this slice empty, so everything is listed.
  const others = events.slice(limit)
  // The index in the key keeps keys unique if an `idView` occurs twice in one day. The menu shows
  // the activity type even when `showsNames` is true, and uses the wide layout.
  return (
    <>
      {events.slice(0, limit).map((event, index) => (
        <AppTouchableOpacity
          key={`${event.idView} ${index}`}
          onPress={() => onPress(event)}
          style={[styles.event, innerFocusRing]}
        >
          <ItemCalendar event={event} name={showsNames ? (event.name ?? '') : labelOf(event.code)} />
        </AppTouchableOpacity>
      ))}
      {others.length > 0 && (
        <AppPopupMenu
          customElementMenu={event => (
            <AppView style={styles.option}>
              <ItemCalendar event={event} name={labelOf(event.code)} wide />
            </AppView>
          )}
          customElementMenuStyle={styles.row}
          data={others}
          onPress={onPress}
          optionsContainerStyle={styles.menu}
          showItemSeparator
          triggerElement={
            <AppView style={styles.more}>
              <AppText boldOrLight="bold" size="note" style={styles.count}>
                {`${sign}${others.length} công việc`}
              </AppText>
            </AppView>
          }
        />
      )}
    </>
  )
}

/**
 * `row` sets the menu entry's padding to zero, which leaves the spacing to ItemCalendar's own
 * padding. `more` gives the button the height of a touch target, although its coloured label is
 * smaller.
 */
const styles = StyleSheet.create({
  count: {
    backgroundColor: colors.lightYellow,
    borderRadius: radii.round,
    color: COLORS.yellow900,
    paddingHorizontal: spacing.sm,
    paddingVertical: 2,
  },
  event: { borderBottomColor: colors.borderGrey, borderBottomWidth: borders.thin },
  menu: { borderRadius: radii.menu, maxHeight: 300, width: 200 },
  more: { alignItems: 'flex-start', height: sizes.touch, justifyContent: 'center', paddingLeft: spacing.xs },
  option: { flex: 1 },
  row: { paddingHorizontal: 0, paddingVertical: 0 },
})
