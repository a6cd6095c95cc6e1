import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { LoadingCalendar } from '#/components/feedback/LoadingCalendar'
import { sizes, spacing } from '#/theme/tokens'

/** What every view of the calendar takes. */
export type PeriodViewProps = {
  /** A day of the shown period. */
  date: Date
  onChangeDate: (date: Date) => void
  /** Stands at the end of the header, where it moves nothing when it comes late. */
  option: ReactNode
  loading: boolean
}

type Props = Pick<PeriodViewProps, 'option' | 'loading'> & {
  header: ReactNode
  /** Whether the view consists of rows and cells. */
  isTable?: boolean
  children: ReactNode
}

/** A view under its header, which stays within reach while the view loads. */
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
