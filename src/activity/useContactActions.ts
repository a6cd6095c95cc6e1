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

type Options = {
  /** The customer or lead for whom the call or message is logged. */
  party?: ActivityOwner
  /** If false, the call or message isn't added to the activity log. */
  isLogged?: boolean
}

/** Returns functions to phone, text or e-mail a customer or a lead. By default, they log each attempt. */
export function useContactActions(owner: ActivityOwner, permission: string) {
  const dispatch = useAppDispatch()
  const own = usePermission(permission)
  const ofLeads = usePermission(AppConstants.RS_NAME.LEADS)
  const { showDialog } = useDialog()

  const log = (type: ActivityKind, party: ActivityOwner) => {
    // If the contact person belongs to a lead instead of this customer, use the permission for leads.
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
    /** Logs that the user has started to plan an appointment. */
    logPlan: () => log('CALENDAR', owner),
  }
}
