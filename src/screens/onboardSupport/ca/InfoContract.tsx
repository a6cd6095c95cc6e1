import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { AppError } from '#/api/appError'
import { useLoad } from '#/api/useLoad'
import { useDialog } from '#/components/AppDialogProvider'
import { AppLoadingIndicator } from '#/components/AppLoadingIndicator'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { FormCard } from '#/components/FormCard'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, colors, spacing } from '#/theme/tokens'
import { onboardSupportApi } from '../onboardSupportApi'
import { toggleEnableSendRequestCA } from '../onboardSupportSlice'
import type { ContractFile, ContractFileSet } from '../onboardSupportTypes'
import { useCADraft } from '../useCADraft'
import { tellFailure } from '../useStatusAction'
import type { ContractTabHandle } from './CAContractTab'
import { ContractExport } from './ContractExport'
import {
  type DocumentKey,
  documents,
  isComplete,
  loadDocuments,
  needlessFor,
  uploadsFor,
} from './contractDocuments'
import { ImageUploadContract } from './ImageUploadContract'

type Props = { ref?: Ref<ContractTabHandle>; editable: boolean; isApprove?: boolean }

/** The contract to download, and the signed documents; only once they are complete may the request be sent. */
export function InfoContract({ ref, editable, isApprove }: Props) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const { draft } = useCADraft()
  const id = request.id ?? 0
  const answer = draft.infoChfAccountant || request.infoChfAccountant || '01'

  const load = useLoad({ key: ['contractDocuments', id], load: () => loadDocuments(id) })
  // Kept apart, so that an answer of the server doesn't undo what has been done in the meantime.
  const [changes, setChanges] = useState<ContractFileSet>({})
  const files = { ...load.data, ...changes }

  const maySend = !load.loading && !load.errorString && isComplete(files, answer)
  useEffect(() => {
    dispatch(toggleEnableSendRequestCA(maySend))
  }, [dispatch, maySend])

  useImperativeHandle(ref, () => ({
    checkEnableSubmit: newAnswer => {
      const needless = needlessFor(newAnswer)
      const mayExist = load.loading || needless.some(key => files[key]?.length)
      setChanges(now => ({ ...now, ...Object.fromEntries(needless.map(key => [key, []])) }))
      const deletions = needless.map(key =>
        onboardSupportApi.deleteImageContractCAById({ requestId: id, type: documents[key].type }),
      )
      Promise.allSettled(deletions)
        .then(() => Promise.all(deletions))
        .catch(({ message }: AppError) => {
          if (!mayExist) return
          // They are still part of what would be sent.
          setChanges({})
          load.retryPress()
          showDialog(tellFailure(message))
        })
    },
  }))

  const change = (key: DocumentKey, update: (files: ContractFile[]) => ContractFile[]) =>
    setChanges(now => ({ ...now, [key]: update(now[key] ?? load.data?.[key] ?? []) }))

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
          {uploadsFor(answer).map(key => (
            <ImageUploadContract
              editable={editable}
              files={files[key] ?? []}
              id={id}
              key={key}
              onChange={update => change(key, update)}
              profileType={documents[key].type}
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
