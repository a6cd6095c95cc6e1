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
import { useStayWhile } from '#/utils/usePreventLeaving'
import { changesLeftFor, changesOfForm } from './leadChanges'
import { leadOfForm } from './leadForm'
import { checkEmpty } from './leadFormActions'
import { potentialCustomerApi } from './potentialCustomerApi'
import { checkErrorBusinessItem, load_KHTN, setErrorBusiness } from './potentialCustomerSlice'

type Props = {
  backAction: () => void
  disabled: boolean
  /** Called with the first card that holds the save back. */
  onRefuse: (card: 'lead' | 'years') => void
}

/** Saves the lead in the form. */
export function UpdateHeader({ backAction, disabled, onRefuse }: Props) {
  const dispatch = useAppDispatch()
  const { busy, save } = useSave()
  const wereChangesSent = useRef(false)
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
      onRefuse(isLeadComplete ? 'years' : 'lead')
      return
    }
    const changes = changesOfForm(form, rsId)
    save({
      call: async () => {
        await potentialCustomerApi.updateLeadInfo(leadOfForm(form, user, rsId), changes.leadCode)
        // The answer to the try before may have been lost, and not the try itself.
        const left = wereChangesSent.current
          ? changesLeftFor(await potentialCustomerApi.getLeadInfo(changes.leadCode), changes)
          : changes
        wereChangesSent.current = true
        await potentialCustomerApi.updateDetailInfo(left)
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

/** What is typed or left while a save is under way would be lost. */
function Saving() {
  useStayWhile(true)
  return <LoadingCalendar />
}
