import { handleException } from '#/api/createAppError'
import { useDialog } from '#/components/AppDialogProvider'
import { translate } from '#/i18n/translate'
import { callPhone, sendMail, sendSms } from '#/platform/links'
import { potentialCustomerApi } from '#/screens/leads/potentialCustomerApi'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { partyOf } from './activityParty'
import type { ActivityKind, ActivityOwner } from './activityTypes'

const actions = {
  CALL: { open: callPhone, missing: 'no_phone_number' },
  SMS: { open: sendSms, missing: 'no_phone_number' },
  EMAIL: { open: sendMail, missing: 'no_email' },
} as const

type Target = string | null | undefined

/**
 * Calls, texts and mails for a customer or a lead. The activity is logged under the permission of that name,
 * without waiting; an empty number or address is logged too, and then said.
 */
export function useContactActions(owner: ActivityOwner, permission: string) {
  const dispatch = useAppDispatch()
  const { rsIdByName } = useCommon()
  const { showDialog } = useDialog()

  const contact = async (type: keyof typeof actions, target: Target, party = owner) => {
    const { open, missing } = actions[type]
    log(type, party)
    if (target) {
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
  const log = async (type: ActivityKind, party: ActivityOwner) => {
    // A lead among the contact persons of a customer has a permission of its own.
    const isOfOwnersKind = partyOf(party) === partyOf(owner)
    const rsId = rsIdByName(isOfOwnersKind ? permission : partyOf(party).permission)?.rsid ?? ''
    try {
      await potentialCustomerApi.saveActivityHistory({ type, isActive: true, ...party, rsId, scope: 'VIEW' })
      dispatch(partyOf(owner).setReload({ loadActivity: true }))
    } catch (error) {
      handleException(error)
    }
  }
  return {
    /** `party` is whose activity it is, where that is not the owner's own. */
    openPhoneCall: (number: Target, party?: ActivityOwner) => contact('CALL', number, party),
    openSms: (number: Target, party?: ActivityOwner) => contact('SMS', number, party),
    openEmail: (address: Target, party?: ActivityOwner) => contact('EMAIL', address, party),
    /** For screens that log an appointment as soon as somebody begins to plan it. */
    logPlan: () => log('CALENDAR', owner),
  }
}
