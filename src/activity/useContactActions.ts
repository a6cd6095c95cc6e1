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
  CALL: { read: phoneNumber, open: callPhone, missingMessage: 'no_phone_number' },
  SMS: { read: phoneNumber, open: sendSms, missingMessage: 'no_phone_number' },
  EMAIL: { read: mailAddress, open: sendMail, missingMessage: 'no_email' },
} as const

type Target = string | null | undefined

/** `party` is the customer or lead for which the activity is logged. Defaults to `owner`. */
type Options = { party?: ActivityOwner; isLogged?: boolean }

/**
 * Returns functions to call, text or e-mail a customer or a lead. Each attempt is logged, unless the function
 * is called with `isLogged: false`.
 */
export function useContactActions(owner: ActivityOwner, permission: string) {
  const dispatch = useAppDispatch()
  const own = usePermission(permission)
  const ofLeads = usePermission(AppConstants.RS_NAME.LEADS)
  const { showDialog } = useDialog()

  const log = (type: ActivityKind, party: ActivityOwner) => {
    // `owner` can be a customer and `party` a lead. Logging an activity for a lead requires the permission
    // for leads.
    const allowed = partyOf(party) === partyOf(owner) ? own : ofLeads
    activityApi
      .saveActivityHistory({ type, isActive: true, ...party, ...allowed })
      .then(() => dispatch(partyOf(owner).setReload({ loadActivity: true })), handleException)
  }
  const contact = async (type: keyof typeof actions, target: Target, options: Options = {}) => {
    const { party = owner, isLogged = true } = options
    const { read, open, missingMessage } = actions[type]
    if (isLogged) log(type, party)
    if (read(target)) {
      await open(target)
      return
    }
    showDialog({
      dialogType: 'error',
      title: translate('message'),
      message: translate(missingMessage),
      buttonAccept: { label: translate('close'), color: colors.primaryBlue },
    })
  }
  return {
    openPhoneCall: (number: Target, options?: Options) => contact('CALL', number, options),
    openSms: (number: Target, options?: Options) => contact('SMS', number, options),
    openEmail: (address: Target, options?: Options) => contact('EMAIL', address, options),
    /** Logs an appointment when the user starts to plan it, before it is saved. */
    logPlan: () => log('CALENDAR', owner),
  }
}
