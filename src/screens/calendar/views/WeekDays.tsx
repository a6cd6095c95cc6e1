/*
 * Renders a row of column titles: the optional texts first, then one title per date. The titles
 * share the width equally, so the columns below must be split in the same way to line up.
 * Highlighting compares each date with the value of `useToday`.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { scrollBarSpace } from '#/platform/views/styles'
import { COLORS, colors } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { useToday } from '#/utils/useToday'

/** Table header with the seven days of a week. `before` adds titles to the left of the days. */
export function WeekDays({ dates, before = [] }: { dates: Date[]; before?: string[] }) {
  const today = useToday()
  return (
    <AppView role="row" style={[styles.row, scrollBarSpace().header]}>
      {before.map(title => (
        <AppText key={title} boldOrLight="bold" role="columnheader" style={styles.day}>
          {title}
        </AppText>
      ))}
      {dates.map(date => {
        const day = dayjs(date)
        // `day()` runs from 0 for Sunday to 6 for Saturday, and only these two leave no remainder
        // when divided by 6. Wednesday, for example, gives 3.
        const isWeekend = day.day() % 6 === 0
        // Today sets the background and the weekend sets the text colour, so a Saturday that is
        // today shows both.
        return (
          <AppText
            key={day.valueOf()}
            boldOrLight="bold"
            role="columnheader"
            style={[styles.day, day.isSame(today, 'day') && styles.today, isWeekend && styles.weekend]}
          >
            {day.format('ddd, DD/MM')}
          </AppText>
        )
      })}
    </AppView>
  )
}

const styles = StyleSheet.create({
  day: { backgroundColor: '#EFF2FE', flex: 1, lineHeight: 36, textAlign: 'center' },
  row: { backgroundColor: colors.white, flexDirection: 'row' },
  today: { backgroundColor: '#C6D1FF' },
  weekend: { color: COLORS.redCustom },
})
