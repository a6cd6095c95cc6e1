import { useRef } from 'react'
import { AppButton } from '#/components/buttons/AppButton'
import { LoadingCalendar } from '#/components/feedback/LoadingCalendar'
import { useSave } from '#/components/feedback/useSave'
import { DetailHeader } from '#/components/headers/DetailHeader'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useGetState } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { usePreventLeaving } from '#/utils/usePreventLeaving'
import { getDetailChanges, removeSavedChanges } from './leadChanges'
import { formToLead } from './leadForm'
import { checkEmpty } from './leadFormActions'
import { potentialCustomerApi } from './potentialCustomerApi'
import { checkErrorBusinessItem, load_KHTN, setErrorBusiness } from './potentialCustomerSlice'

type Props = {
  backAction: () => void
  disabled: boolean
  /** Called with the first card of the form that has a validation error. */
  onInvalid: (card: 'lead' | 'years') => void
}

/** Header of the lead form, with the save button. */
export function UpdateHeader({ backAction, disabled, onInvalid }: Props) {
  const dispatch = useAppDispatch()
  const { busy, save } = useSave()
  const hasSentChanges = useRef(false)
  const { rsId } = usePermission(AppConstants.RS_NAME.RM)
  const getState = useGetState()
  const user = useAppUser().getBasiclUserLoginInfo()

  const update = () => {
    const isLeadComplete = checkEmpty()
    const form = getState().potentialCustomerState
    const errors = checkErrorBusinessItem(form.businessInfoDTOS)
    dispatch(setErrorBusiness(errors))
    const areYearsComplete = ![...errors.fillRevenues, ...errors.fillProfit].some(({ isError }) => isError)
    if (!isLeadComplete || !areYearsComplete) {
      onInvalid(isLeadComplete ? 'years' : 'lead')
      return
    }
    const changes = getDetailChanges(form, rsId)
    save({
      call: async () => {
        await potentialCustomerApi.updateLeadInfo(formToLead(form, user, rsId), changes.leadCode)
        // A save can fail although the server has stored the new contacts. Don't add them again.
        const unsavedChanges = hasSentChanges.current
          ? removeSavedChanges(await potentialCustomerApi.getLeadInfo(changes.leadCode), changes)
          : changes
        hasSentChanges.current = true
        await potentialCustomerApi.updateDetailInfo(unsavedChanges)
      },
      onSaved: () => dispatch(load_KHTN({ loadKHTN: 'lastSearch' })),
      next: backAction,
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
