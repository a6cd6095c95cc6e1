import { useAskToOnboard } from '#/company/useAskToOnboard'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { useSave } from '#/components/feedback/useSave'
import { getCheckQuestionnaire } from '#/screens/opportunities/detailSalesOpportunitiesSlice'
import { isPreApproveOrScfPre } from '#/screens/opportunities/saleOpportunityEnums'
import { getSale } from '#/screens/opportunities/saleOpportunityFilterSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { endEditing } from '#/utils/editing'
import { useAppNavigation } from '#/utils/navigation'
import { useBeforeLeave } from '#/utils/useBeforeLeave'
import { getAdditionInfo } from './getAdditionInfo'
import { type LendingFormParams, reloadOpportunities } from './openQuestionnaire'
import { hasUnsavedAnswers, readRecord } from './record'
import type { useEvidence } from './useEvidence'
import { zoriLendingFormApi } from './zoriLendingFormApi'
import { setStatusSaved } from './zoriLendingFormSlice'

/** Values of `filterStatus` for customers who agreed to the loan. */
const agreedStatuses = ['5', '8', '11', '12', '14']

/** Saves the questionnaire as a draft, or validates and completes it. */
export function useQuestionnaireSave(
  params: LendingFormParams,
  rsId: string,
  evidence: ReturnType<typeof useEvidence>,
) {
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  // Use a dialog that closes with the screen. Closing the screen clears the questionnaire, so a dialog left
  // open could save an empty draft.
  const showScreenDialog = useScreenDialog()
  const askToOnboard = useAskToOnboard()
  const { busy, save } = useSave()
  const dispatch = useAppDispatch()
  const id = useAppSelector(state => state.zoriLendingFormState.id)
  const hasDraft = params.statusQuestion === '0'

  const body = () => {
    const record = readRecord()
    return {
      saleOppId: params.saleOppId ?? '',
      jsonQuestion: JSON.stringify(record),
      fileIDs: record.fileIDs ?? [],
      rsId,
    }
  }
  const onError = (message: string) =>
    showDialog(errorDialog(message || 'Vui lòng thử lại', 'Đã có lỗi xảy ra'))

  const saveDraft = () =>
    save({
      id: 'DRAFT',
      call: async () => {
        await evidence.waitForUpload()
        const record = readRecord()
        await zoriLendingFormApi.zoriFormSaveDraft({ ...body(), type: 'DRAFT' })
        return record
      },
      onError,
      next: record => {
        // A file may have been deleted while the draft was being saved.
        dispatch(setStatusSaved(readRecord() === record))
        if (!hasDraft) {
          reloadOpportunities()
          // Update the URL, so that reloading the page opens the draft instead of an empty questionnaire.
          navigation.setParams({ statusQuestion: '0' })
        }
        showDialog(infoDialog('Lưu nháp thành công!'))
      },
    })
  const draftButton = { label: 'Lưu nháp', color: colors.primary, onPress: saveDraft }

  const send = () =>
    save({
      id: 'COMPLETE',
      call: () =>
        zoriLendingFormApi.zoriFormSaveDraft({
          ...body(),
          type: 'COMPLETE',
          id: id || null,
          customerInfoQuestionDTO: getAdditionInfo(readRecord(), params.registrationNumber),
        }),
      onError,
      next: () => {
        dispatch(setStatusSaved(true))
        if (!hasDraft) dispatch(getCheckQuestionnaire(true))
        showDialog(infoDialog('Tạo mới bảng hỏi thành công!'))
        navigation.goBack()
        dispatch(getSale(true))
      },
    })

  /** Sends the completed questionnaire, or shows a dialog that explains why it can't be sent. */
  const complete = (validate: () => boolean) => {
    if (!params.customerCode) {
      askToOnboard()
    } else if (!validate()) {
      showScreenDialog({
        dialogType: 'error',
        title: 'Còn trường thông tin chưa hoàn thành',
        message: 'Vui lòng kiểm tra lại',
        buttonAccept: draftButton,
        buttonCancel: { label: 'Đóng' },
      })
    } else if (isPreApproveOrScfPre(params.source) || agreedStatuses.includes(params.filterStatus)) {
      send()
    } else {
      showScreenDialog({
        dialogType: 'error',
        title: 'Không thể gửi kết quả bảng hỏi do KH chưa đồng ý khoản vay.',
        message: 'Bạn có muốn Lưu thông tin đã nhập?',
        buttonAccept: draftButton,
        buttonCancel: { label: 'Không lưu', onPress: leaveUnsaved },
      })
    }
  }

  const leaveUnsaved = () => {
    dispatch(setStatusSaved(true))
    navigation.goBack()
  }
  useBeforeLeave(leave => {
    // The user may press the back key while typing. `endEditing` stores the typed text.
    endEditing()
    const isSaved = !hasUnsavedAnswers() && !evidence.isPending
    if (!isSaved && !busy) {
      showScreenDialog({
        dialogType: 'error',
        title: 'Cảnh báo',
        message: 'Bạn chưa lưu nháp thông tin đã nhập',
        buttonAccept: draftButton,
        buttonCancel: { label: 'Tiếp tục', onPress: leave },
      })
    }
    return isSaved
  })

  return { busy, saveDraft, complete }
}
