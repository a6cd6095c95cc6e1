/*
 * Renders one document entry and derives its appearance from two fields of the item: `uploadError`
 * and `uri`. An error offers a retry, a local `uri` without an error means that the upload is
 * still running, and an item without either is a stored file that can be deleted. Deleting asks
 * for confirmation, calls the server and then updates the upload slice.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { useSave } from '#/components/feedback/useSave'
import { FileView } from '#/components/files/FileView'
import { decodeFileName } from '#/components/files/fileKinds'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import type { UploadedFile } from '../saleFlowTypes'
import { saleUploadFileApi } from '../saleUploadFileApi'
import { deleleLocalFile, removeSignature, uploadDocument } from '../saleUploadFileSlice'

/**
 * `profileType` is the kind of the card that holds the item. The server call, the local removal
 * and the retry all use it, so it has to match the list that the item comes from.
 */
type Props = { item: UploadedFile; profileType: number }

/** One document: a spinner during the upload, a retry button after an error, or the stored file. */
export function ItemFile({ item, profileType }: Props) {
  const dispatch = useAppDispatch()
  const showDialog = useScreenDialog()
  const { busy, save } = useSave()
  const onBoardingAccountId = useAppSelector(state => state.saleFlowState.account.id)
  // `id` finds the entry in the local store, while `ecmFileId` names the file in the server call.
  // Deleting needs both.
  const { id, ecmFileId, uploadError } = item
  // Only `fileNameOriginal` is decoded. If it is missing or empty, `name` is shown unchanged.
  const name = item.fileNameOriginal ? decodeFileName(item.fileNameOriginal) : item.name

  const remove = () =>
    save({
      // The delete button is disabled while `ecmFileId` is missing, so the fallback isn't reached
      // by pressing it.
      call: () => saleUploadFileApi.deleteFile(ecmFileId ?? '', profileType),
      next: () => {
        dispatch(deleleLocalFile({ fileType: profileType, id }))
        // Deleting a document of whatever kind also dispatches `removeSignature`.
        dispatch(removeSignature())
      },
    })
  // Only the accept button leads to `remove`. The close button has no handler, so it leaves the
  // file as it is.
  const ask = () =>
    showDialog({
      dialogType: 'error',
      title: translate('message'),
      message: translate('confirm_delete_file'),
      buttonCancel: { label: translate('close') },
      buttonAccept: { label: translate('delete'), onPress: remove },
    })

  // The error is tested before the `uri`, because a failed local file can still have its `uri`; in
  // the opposite order it would show the spinner and no retry button. Retrying passes the item
  // itself as the file to upload.
  return (
    <AppView style={styles.item}>
      {uploadError !== undefined ? (
        <AppView style={styles.box}>
          <AppImage source={AppImages.IC_ERROR} style={styles.error} />
          <AppText size="note" style={styles.reason}>
            {translate(
              uploadError === translate('network_error') ? 'network_error_sliced' : 'upload_file_error',
            )}
          </AppText>
          <AppButton
            icon="undo"
            mode="plain"
            onPress={() =>
              dispatch(uploadDocument({ file: item, onBoardingAccountId, fileType: profileType }))
            }
          >
            {translate('retry')}
          </AppButton>
        </AppView>
      ) : !item.uri ? (
        <>
          <FileView file={item} style={styles.file} />
          <AppButton
            accessibilityLabel={`${translate('delete')} ${name}`}
            color={colors.red}
            disabled={!ecmFileId}
            icon="minus-circle"
            loading={busy}
            mode="plain"
            onPress={ask}
            style={styles.delete}
          />
        </>
      ) : (
        <AppView style={styles.box}>
          <AppLoadingIndicator size="small" />
        </AppView>
      )}
      <AppText numberOfLines={1} size="note" style={styles.name}>
        {name}
      </AppText>
    </AppView>
  )
}

/**
 * The upload tile of the card is also 150 high and 168 wide. Keep these sizes equal, so that the
 * row doesn't jump when an entry changes from spinner to error or stored file.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderColor: colors.borderGrey,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    height: 150,
    justifyContent: 'center',
    width: 168,
  },
  delete: { position: 'absolute', right: -spacing.sm, top: -spacing.sm },
  error: { height: sizes.touch, width: sizes.touch },
  file: { height: 150 },
  item: { gap: spacing.xs, width: 168 },
  name: { textAlign: 'center' },
  reason: { color: COLORS.primaryRed100 },
})
