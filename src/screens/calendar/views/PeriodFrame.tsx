import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { LoadingCalendar } from '#/components/feedback/LoadingCalendar'
import { sizes, spacing } from '#/theme/tokens'

/** Props that all calendar views share. */
export type PeriodViewProps = {
  /** Any day of the period to show. */
  date: Date
  onChangeDate: (date: Date) => void
  /** Buttons that switch between the user's own calendar and those of their RMs. */
  option: ReactNode
  loading: boolean
}

type Props = Pick<PeriodViewProps, 'option' | 'loading'> & {
  header: ReactNode
  /** Whether screen readers announce the view as a table. Defaults to true. */
  isTable?: boolean
  children: ReactNode
}

/** Frame of a calendar view. The header stays usable while the view loads. */
export function PeriodFrame({ option, header, loading, isTable = true, children }: Props) {
  return (
    <>
      <AppView style={styles.header}>
        {header}
        {option}
      </AppView>
      <AppView style={styles.view}>
        <AppView role={isTable ? 'table' : undefined} style={styles.view}>
          {children}
        </AppView>
        {loading && <LoadingCalendar />}
      </AppView>
    </>
  )
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.normal,
    justifyContent: 'flex-end',
    minHeight: sizes.touch,
  },
  view: { flex: 1 },
})
