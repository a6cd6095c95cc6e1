import { useRef } from 'react'
import { MAX_EMAIL_LENGTH } from '#/company/ContactRowEditor'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { LoadingCalendar } from '#/components/feedback/LoadingCalendar'
import { useSave } from '#/components/feedback/useSave'
import { DetailHeader } from '#/components/headers/DetailHeader'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useGetState } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { usePreventLeaving } from '#/utils/usePreventLeaving'
import { getDetailChanges, type LeadForm } from './leadChanges'
import { formToLead } from './leadForm'
import { checkEmpty } from './leadFormActions'
import { mergeLead } from './mergeLead'
import { potentialCustomerApi } from './potentialCustomerApi'
import { checkErrorBusinessItem, load_KHTN, setErrorBusiness } from './potentialCustomerSlice'

type Props = {
  backAction: () => void
  disabled: boolean
  /** Called with the first card of the form that has a validation error. */
  onInvalid: (card: 'lead' | 'contacts' | 'years') => void
}

/** Header of the lead form, with the save button. */
export function UpdateHeader({ backAction, disabled, onInvalid }: Props) {
  const dispatch = useAppDispatch()
  const { busy, save } = useSave()
  const { showDialog } = useDialog()
  const sentForms = useRef<LeadForm[]>([])
  const { rsId } = usePermission(AppConstants.RS_NAME.RM)
  const getState = useGetState()
  const user = useAppUser().getBasiclUserLoginInfo()

  const update = () => {
    const isLeadComplete = checkEmpty()
    const form = getState().potentialCustomerState
    const errors = checkErrorBusinessItem(form.businessInfoDTOS)
    dispatch(setErrorBusiness(errors))
    const areYearsComplete = ![...errors.fillRevenues, ...errors.fillProfit].some(({ isError }) => isError)
    const areEmailsShort = form.leadCorpContacts.every(
      ({ action, email }) => action === 'DELETE' || convertString(email).length <= MAX_EMAIL_LENGTH,
    )
    if (!isLeadComplete) return onInvalid('lead')
    if (!areEmailsShort) return onInvalid('contacts')
    if (!areYearsComplete) return onInvalid('years')
    const leadCode = Number(form.potentialGeneralInfo.leadCode)
    save({
      call: async () => {
        // The whole lead is sent. Load it again, so that a colleague's changes aren't overwritten.
        const lead = await potentialCustomerApi.getLeadToEdit(leadCode)
        const { merged, lost } = mergeLead(form, lead, sentForms.current)
        sentForms.current.push(form)
        await potentialCustomerApi.updateLeadInfo(formToLead(merged, user, rsId), leadCode)
        await potentialCustomerApi.updateDetailInfo(getDetailChanges(merged, rsId))
        return lost
      },
      onSaved: () => dispatch(load_KHTN({ loadKHTN: 'lastSearch' })),
      next: lost => {
        backAction()
        if (lost.length === 0) return
        showDialog(infoDialog(`Thông tin đã được lưu, trừ ${lost.join(', ')} do người dùng khác đã xoá.`))
      },
    })
  }

  return (
    <>
      <DetailHeader callBack={() => busy || backAction()} title="Khách hàng tiềm năng / Cập nhật thông tin">
        <AppButton disabled={disabled} loading={busy} onPress={update}>
          {translate('save')}
        </AppButton>
      </DetailHeader>
      {busy && <Saving />}
    </>
  )
}

/** Blocks the form while the lead is being saved, because changes made in the meantime would be lost. */
function Saving() {
  usePreventLeaving(true)
  return <LoadingCalendar />
}
