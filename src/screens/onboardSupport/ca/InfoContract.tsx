import { type Ref, useEffect, useId, useImperativeHandle } from 'react'
import { StyleSheet } from 'react-native'
import { toAppError } from '#/api/createAppError'
import { useLoad } from '#/api/useLoad'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { FormCard } from '#/components/cards/FormCard'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, colors, spacing } from '#/theme/tokens'
import { toggleEnableSendRequestCA } from '../onboardSupportSlice'
import type { FinishBeforeLeaving } from '../useSaveDraft'
import { failureDialog } from '../useStatusAction'
import { ContractExport } from './ContractExport'
import {
  documents,
  loadingOrder,
  requiredDocuments,
  unneededDocuments,
  uploadableDocuments,
} from './contractDocuments'
import { ImageUploadContract } from './ImageUploadContract'
import { useContractDocument } from './useContractDocument'

export type ContractTabHandle = {
  /**
   * Despite its name, this deletes the uploaded documents that are no longer needed. Which ones are needed
   * depends on whether the company has a chief accountant (`infoChfAccountant`).
   */
  checkEnableSubmit: (infoChfAccountant: string) => void
}

type Props = {
  ref?: Ref<ContractTabHandle>
  editable: boolean
  isApprove?: boolean
  finishBeforeLeaving: FinishBeforeLeaving
}

/** Section for downloading the contract and uploading the required documents. */
export function InfoContract({ ref, editable, isApprove, finishBeforeLeaving }: Props) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const chosen = useAppSelector(state => state.onboardSupportState.updateParamCARequest.infoChfAccountant)
  const id = request.id ?? 0
  const answer = chosen || request.infoChfAccountant || '01'

  const lists = {
    contractOnboard: useContractDocument(id, 'contractOnboard', finishBeforeLeaving),
    appointmentChiefAccountant: useContractDocument(id, 'appointmentChiefAccountant', finishBeforeLeaving),
    identificationChiefAccountant: useContractDocument(
      id,
      'identificationChiefAccountant',
      finishBeforeLeaving,
    ),
    commitmentChiefAccountant: useContractDocument(id, 'commitmentChiefAccountant', finishBeforeLeaving),
  }
  // Use a new query key on every mount. With the same key, `useLoad` could wait for requests that belong to
  // the previous mount.
  const owner = useId()
  const load = useLoad({
    key: ['contractDocuments', owner],
    load: async () => {
      for (const key of loadingOrder) await lists[key].load()
    },
  })

  // Wait for uploads and deletions, so that the manager gets exactly the documents shown here.
  const isSettled = !load.loading && !load.errorString && !loadingOrder.some(key => lists[key].isPending)
  const canSend = isSettled && requiredDocuments(answer).every(key => lists[key].files.length > 0)
  useEffect(() => {
    dispatch(toggleEnableSendRequestCA(canSend))
  }, [dispatch, canSend])

  useImperativeHandle(ref, () => ({
    checkEnableSubmit: newAnswer => {
      const deletions = unneededDocuments(newAnswer).map(key => lists[key].deleteAll())
      Promise.all(deletions).catch(error => showDialog(failureDialog(toAppError(error).message)))
    },
  }))

  return (
    <FormCard>
      <AppText boldOrLight="bold" size="header" style={styles.heading}>
        XUẤT HỢP ĐỒNG
      </AppText>
      <ContractExport answer={answer} id={request.id ?? ''} />
      <AppText boldOrLight="bold" size="header" style={styles.heading}>
        HỒ SƠ UPLOAD
      </AppText>
      {load.loading ? (
        <AppView style={styles.loading}>
          <AppLoadingIndicator size="small" />
          <AppText>Đang tải hồ sơ upload ...</AppText>
        </AppView>
      ) : (
        <AppViewWithErrorAndLoading
          errorString={load.errorString}
          retryPress={load.retryPress}
          style={styles.uploads}
        >
          {uploadableDocuments(answer).map(key => (
            <ImageUploadContract
              editable={editable}
              key={key}
              list={lists[key]}
              title={documents[key].title}
            />
          ))}
        </AppViewWithErrorAndLoading>
      )}
      {isApprove && (
        <AppText style={styles.note}>
          Lưu ý: Kiểm tra hợp đồng dịch vụ của khách hàng trước khi phê duyệt
        </AppText>
      )}
    </FormCard>
  )
}

const styles = StyleSheet.create({
  heading: { color: colors.primary },
  loading: { alignItems: 'center', gap: spacing.sm, padding: spacing.normal },
  note: { color: COLORS.primaryRed },
  uploads: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.normal },
})
