import { handleException } from '#/api/createAppError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { translate } from '#/i18n/translate'
import { callPhone, mailAddress, phoneNumber, sendMail, sendSms } from '#/platform/device/links'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { activityApi } from './activityApi'
import { partyOf } from './activityParty'
import type { ActivityKind, ActivityOwner } from './activityTypes'

const actions = {
  CALL: { read: phoneNumber, open: callPhone, missing: 'no_phone_number' },
  SMS: { read: phoneNumber, open: sendSms, missing: 'no_phone_number' },
  EMAIL: { read: mailAddress, open: sendMail, missing: 'no_email' },
} as const

type Target = string | null | undefined

/** `party` is whose activity it is, where that is not the owner's own. */
type Options = { party?: ActivityOwner; isLogged?: boolean }

/**
 * Calls, texts and mails for a customer or a lead. The activity is logged under the permission of that name,
 * without waiting; a number or address that is empty or none is logged too, and then said.
 */
export function useContactActions(owner: ActivityOwner, permission: string) {
  const dispatch = useAppDispatch()
  const own = usePermission(permission)
  const ofLeads = usePermission(AppConstants.RS_NAME.LEADS)
  const { showDialog } = useDialog()

  const log = (type: ActivityKind, party: ActivityOwner) => {
    // A lead among the contact persons of a customer has a permission of its own.
    const allowed = partyOf(party) === partyOf(owner) ? own : ofLeads
    activityApi
      .saveActivityHistory({ type, isActive: true, ...party, ...allowed })
      .then(() => dispatch(partyOf(owner).setReload({ loadActivity: true })), handleException)
  }
  const contact = async (type: keyof typeof actions, target: Target, options: Options = {}) => {
    const { party = owner, isLogged = true } = options
    const { read, open, missing } = actions[type]
    if (isLogged) log(type, party)
    if (read(target)) {
      await open(target)
      return
    }
    showDialog({
      dialogType: 'error',
      title: translate('message'),
      message: translate(missing),
      buttonAccept: { label: translate('close'), color: colors.primaryBlue },
    })
  }
  return {
    openPhoneCall: (number: Target, options?: Options) => contact('CALL', number, options),
    openSms: (number: Target, options?: Options) => contact('SMS', number, options),
    openEmail: (address: Target, options?: Options) => contact('EMAIL', address, options),
    /** For screens that log an appointment as soon as somebody begins to plan it. */
    logPlan: () => log('CALENDAR', owner),
  }
}
