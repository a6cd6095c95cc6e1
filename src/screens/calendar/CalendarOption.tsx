import { StyleSheet } from 'react-native'
import { AppButtonGroup } from '#/components/AppButtonGroup'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'

const { PERSONAL, RM } = AppConstants.OPTION_VIEW_CALENDAR

type Props = {
  option: string
  onChoose: (option: string) => void
  /** The load of the RMs that the user manages. */
  managedRms: { data?: unknown; loading: boolean; errorString: string; retryPress: () => void }
}

/** Lets whoever manages RMs change between the own calendar and theirs. */
export function CalendarOption({ option, onChoose, managedRms }: Props) {
  const isManager = useAppSelector(state => state.calendarState.ListRM_CBQL.length > 0)
  const { data, errorString, retryPress } = managedRms
  const loading = managedRms.loading && !data
  if (!isManager && !loading && !errorString) return null
  return (
    <AppViewWithErrorAndLoading
      errorString={errorString}
      loading={loading}
      retryPress={retryPress}
      style={styles.option}
      styleErrorImage={styles.picture}
    >
      <AppButtonGroup
        buttons={['Cá nhân', 'Lịch RM']}
        onPress={index => onChoose(index === 0 ? PERSONAL : RM)}
        selectedIndex={option === PERSONAL ? 0 : 1}
      />
    </AppViewWithErrorAndLoading>
  )
}

const styles = StyleSheet.create({
  option: { width: 200 },
  // The row is too low for it.
  picture: { display: 'none' },
})
