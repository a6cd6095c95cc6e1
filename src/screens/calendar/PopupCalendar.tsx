/*
 * Asks which part of a repeating event to open and then navigates to the screen that fits the
 * user's rights. The choice travels as a route parameter, together with the notification that this
 * dialog received.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch } from '#/store/hooks'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { clearData } from './createCalendarSlice'
import { eventRights } from './eventRights'
import { useOpenedEvent } from './forms/useNewestEvent'

/** Dialog that asks whether to open one occurrence of a repeating event or the whole series. */
export function PopupCalendar() {
  // The route may have been opened without parameters, and the empty object keeps the
  // destructuring from throwing.
  const { notification } = useRoute<RouteProp<RootRoutes, 'PopupCalendar'>>().params ?? {}
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const event = useOpenedEvent()
  // The rights depend on the logged-in user's name, which may be undefined if there is no login
  // info.
  const { canReply } = eventRights(event, useAppUser().getBasiclUserLoginInfo()?.username)

  // Passing 'one' opens the single occurrence, and leaving the argument out means the whole
  // series. A user who can reply goes to the reply screen, others to the update screen.
  const open = (edit?: 'one') => {
    navigation.navigate(canReply ? 'CheckJob' : 'UpdateCalendar', { edit, notification })
  }
  return (
    <DialogCard
      footer={
        <>
          <AppButton mode="outlined" onPress={() => open('one')}>
            {translate('one_Calenar')}
          </AppButton>
          <AppButton onPress={() => open()}>{translate('all_Calenar')}</AppButton>
        </>
      }
      onClose={() => {
        // Only closing the dialog clears the event data. The two buttons leave the store untouched
        // when they navigate on.
        navigation.goBack()
        dispatch(clearData())
      }}
      style={styles.card}
      title={translate('popup_repeat')}
    >
      <AppText boldOrLight="bold" size="title" style={styles.question}>
        Đây là lịch lặp, bạn muốn mở chỉ 1 lịch này hay tất cả
      </AppText>
    </DialogCard>
  )
}

/**
 * The height is a maximum, so a short question keeps the card small.
 */
const styles = StyleSheet.create({
  card: { maxHeight: '50%', width: '38%' },
  question: { textAlign: 'center' },
})
