import { StyleSheet } from 'react-native'
import { AppButtonGroup } from '#/components/buttons/AppButtonGroup'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'

const { PERSONAL, RM } = AppConstants.OPTION_VIEW_CALENDAR

type Props = {
  option: string
  onChoose: (option: string) => void
  /** Loading and error state of the list of RMs that the user manages. */
  managedRms: { loading: boolean; errorString: string; retryPress: () => void }
}

/** Lets a manager switch between their own calendar and those of their RMs. */
export function CalendarOption({ option, onChoose, managedRms }: Props) {
  const isManager = useAppSelector(state => state.calendarState.ListRM_CBQL.length > 0)
  if (!managedRms.loading && !managedRms.errorString) {
    return (
      isManager && (
        <AppButtonGroup
          buttons={['Cá nhân', 'Lịch RM']}
          onPress={index => onChoose(index === 0 ? PERSONAL : RM)}
          selectedIndex={option === PERSONAL ? 0 : 1}
          style={styles.option}
        />
      )
    )
  }
  return (
    <AppViewWithErrorAndLoading
      {...managedRms}
      styleError={styles.error}
      styleErrorImage={styles.picture}
      styleLoading={styles.loading}
    />
  )
}

const styles = StyleSheet.create({
  // The error has no padding, so that it doesn't make the calendar's header taller.
  error: { alignItems: 'flex-start', flexDirection: 'row', flexShrink: 1, padding: 0 },
  loading: { padding: 0 },
  option: { width: 200 },
  picture: { display: 'none' },
})
