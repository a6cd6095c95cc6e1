/*
 * Shows the birthdays from the store in sections with sticky headings, along with the loading,
 * error and empty states. Pulling the list down and pressing retry run the same refresh, which
 * makes two requests in turn and stores both results in a single step. Section titles are either
 * fixed group codes or months, and they are turned into readable headings here. The same title
 * goes to each row, whose menu needs it to restore a birthday.
 */
import { StyleSheet } from 'react-native'
import { toAppError } from '#/api/createAppError'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppSectionList } from '#/components/scrolling/AppSectionList'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { borders, colors, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { BirthdayItem } from './BirthdayItem'
import { notifyBirthdayApi } from './notifyBirthdayApi'
import { setDataPositionAndBirthday, setLoading } from './notifyBirthdaySlice'

/** List of upcoming birthdays, loaded at login. Pulling the list down reloads it. */
export function NotificationBirthday() {
  const birthdays = useAppSelector(state => state.notifyBirthdaySate)
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()

  // A failed refresh only opens a dialog and leaves the birthdays already in the store untouched.
  // The loading flag is cleared after success and failure alike, so the panel can't stay in its
  // loading state once the requests have settled.
  const refresh = () => {
    dispatch(setLoading(true))
    fetchBirthdayData()
      .then(
        data => dispatch(setDataPositionAndBirthday(data)),
        error => showDialog(errorDialog(toAppError(error).message)),
      )
      .finally(() => dispatch(setLoading(false)))
  }
  // The index in the row key keeps keys distinct when an ID occurs twice in a section: ID 7 at
  // positions 0 and 2 gives `7-0` and `7-2`.
  return (
    <AppViewWithErrorAndLoading
      errorString={birthdays.responseError.error && translate('error_call_api')}
      isNodata={!birthdays.haveNotifyBirthday}
      loading={birthdays.loading}
      retryPress={refresh}
      style={styles.panel}
      styleError={styles.panel}
      styleLoading={styles.panel}
      styleNodata={styles.panel}
      textNodata={translate('no_data_birthday')}
    >
      <AppSectionList
        keyExtractor={({ id }, index) => `${id}-${index}`}
        onRefresh={refresh}
        renderItem={({ item, section }) => <BirthdayItem group={section.title} birthday={item} />}
        renderSectionHeader={({ section }) => <BirthdayGroup title={section.title} />}
        role="list"
        sections={birthdays.dataSection}
        stickySectionHeadersEnabled
      />
    </AppViewWithErrorAndLoading>
  )
}

/**
 * The birthdays are requested only after the positions have arrived. If either request fails the
 * whole promise rejects, so the store never receives one without the other.
 */
async function fetchBirthdayData() {
  const dataPosition = await notifyBirthdayApi.fetchPosition()
  return { dataPosition, birthdayData: await notifyBirthdayApi.fetchListBirthday() }
}

const { TODAY, TOMORROW, THIS_WEEK } = AppConstants.BIRTHDAY_GROUP
/**
 * Only these three codes have names of their own. Any other title counts as a month, so a title of
 * 5 becomes the translated word for month followed by 5.
 */
const groupNames = new Map<string, string>([
  [TODAY, 'today'],
  [TOMORROW, 'tomorrow'],
  [THIS_WEEK, 'this_week'],
])

function BirthdayGroup({ title }: { title: string }) {
  const name = groupNames.get(title)
  return (
    <AppView role="listitem" style={styles.group}>
      <AppText role="heading" boldOrLight="bold">
        {name ? translate(name) : `${translate('month')} ${title}`}
      </AppText>
    </AppView>
  )
}

/**
 * The headings need an opaque background, because the rows scroll beneath them while they stick to
 * the top.
 */
const styles = StyleSheet.create({
  group: {
    backgroundColor: colors.white,
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.md,
  },
  panel: { flex: 1 },
})
