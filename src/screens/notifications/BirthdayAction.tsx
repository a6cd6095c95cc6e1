/*
 * Builds the menu behind the three-dot button of a birthday row. Every entry in the menu data
 * carries its own `run` function, and pressing an entry just calls it. Messages, calls and e-mails
 * share one helper, which shows an error dialog when the contact detail is empty. Deleting takes a
 * longer path: a confirmation dialog, a network check, removal from the store, and then the
 * request to the server. If that request fails, the birthday goes back into the store, which is
 * why the component needs the section title as well as the birthday.
 */
import { toAppError } from '#/api/createAppError'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { showToast } from '#/components/feedback/AppToastHost'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { translate } from '#/i18n/translate'
import { callPhone, sendMail, sendSms } from '#/platform/device/links'
import { getNetwork } from '#/platform/device/network'
import { useAppDispatch } from '#/store/hooks'
import { COLORS, colors } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { withCode } from '#/utils/withCode'
import { type BirthdayNotice, notifyBirthdayApi } from './notifyBirthdayApi'
import { deleleBirthdayLocal, restoreBirthday } from './notifyBirthdaySlice'

/** `group` is the title of the list section that contains the birthday. */
export type BirthdayProps = { birthday: BirthdayNotice; group: string }

/** Menu of a birthday notification, with actions such as sending an e-mail. */
export function BirthdayAction({ birthday, group }: BirthdayProps) {
  const { id, customerCode, customerName, position, fullName, phone, email } = birthday
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()

  // `missing` is a translation key, not finished text. With an empty `phone`, for example,
  // `sendSms` isn't called and the dialog shows the translation of `no_phone_number`.
  const contact = (open: (target: string) => Promise<boolean>, target: string, missing: string) => {
    if (target) open(target)
    else showDialog(errorDialog(translate(missing)))
  }

  const remove = async () => {
    const { isOnline, type } = await getNetwork()
    // A VPN connection counts as offline here. The check comes before any change to the store, so
    // stopping at this point leaves the list as it was.
    if (!isOnline || type === AppConstants.OTHERS.VPN) {
      showDialog(errorDialog(translate('no_internet')))
      return
    }
    // The birthday leaves the store before the server has answered, so the error handler below has
    // to undo this step.
    dispatch(deleleBirthdayLocal(id))
    notifyBirthdayApi.deleteNotifyBirthday(id).then(
      () => showToast({ type: 'success_create', text1: translate('notify_delete_success') }),
      error => {
        // `group` and `birthday` come from the closure, so they are still at hand although the
        // store entry has been removed by now.
        dispatch(restoreBirthday({ group, birthday }))
        showDialog(errorDialog(toAppError(error).message))
      },
    )
  }
  // Nothing is deleted until the accept button runs `remove`. A birthday with a `position` belongs
  // to a contact person, so the message names `fullName`; otherwise it names the customer. The
  // menu's accessibility label makes the same choice.
  const confirmRemoval = () =>
    showDialog({
      dialogType: 'error',
      title: translate('message'),
      message: `${translate('cofirm_delete_birthday')}\n${withCode(customerCode, position ? fullName : customerName)}`,
      buttonCancel: { label: translate('close'), color: colors.clearBlue },
      buttonAccept: { label: translate('delete'), color: colors.darkRed, onPress: remove },
    })

  return (
    <AppPopupMenu
      accessibilityLabel={`Thao tác ${position ? fullName : customerName}`}
      customElementMenu={({ icon, color = colors.primaryBlue, text }) => (
        <>
          <AppMaterialIcon color={color} name={icon} />
          <AppText>{translate(text)}</AppText>
        </>
      )}
      data={[
        {
          icon: 'message' as const,
          text: 'send_message',
          run: () => contact(sendSms, phone, 'no_phone_number'),
        },
        { icon: 'phone' as const, text: 'call', run: () => contact(callPhone, phone, 'no_phone_number') },
        { icon: 'email' as const, text: 'send_email', run: () => contact(sendMail, email, 'no_email') },
        {
          icon: 'calendar-month' as const,
          text: 'create_calendar',
          // No parameters are passed, so the calendar screen learns nothing about this birthday
          // from here.
          run: () => navigation.navigate('CreateCalendar'),
        },
        { icon: 'delete' as const, color: colors.darkRed, text: 'delete_notify', run: confirmRemoval },
      ]}
      onPress={({ run }) => run()}
      showItemSeparator
      triggerElement={
        <AppView style={SharedFormStyles.button}>
          <AppMaterialIcon color={COLORS.labelTextColor} name="dots-vertical" size={22} />
        </AppView>
      }
    />
  )
}
