import { StyleSheet } from 'react-native'
import { AppButtonGroup } from '#/components/buttons/AppButtonGroup'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'

const { PERSONAL, RM } = AppConstants.OPTION_VIEW_CALENDAR

type Props = {
  option: string
  onChoose: (option: string) => void
  /** The load of the RMs that the user manages. */
  managedRms: { loading: boolean; errorString: string; retryPress: () => void }
}

/** Lets whoever manages RMs change between the own calendar and theirs. */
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
  // The row is as low as its buttons.
  error: { alignItems: 'flex-start', flexDirection: 'row', flexShrink: 1, padding: 0 },
  loading: { padding: 0 },
  option: { width: 200 },
  picture: { display: 'none' },
})
