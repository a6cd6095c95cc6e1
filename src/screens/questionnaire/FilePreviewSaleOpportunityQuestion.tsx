/*
 * Shows one file of the list in the store, with arrows to step to its neighbours. The outer
 * component picks the file by position and `StoredFile` displays it. When an entry has no content
 * yet, `StoredFile` downloads it and merges it into the entry in the store, and the address to
 * display is derived from that entry. The PDF viewer or the image is chosen by the file type, with
 * a stamp about the upload laid over the corner. Downloading to the device reuses content that is
 * already in the entry.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { appError } from '#/api/appError'
import { toAppError } from '#/api/createAppError'
import { useLoad } from '#/api/useLoad'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { translate } from '#/i18n/translate'
import { PdfDocument } from '#/platform/views/pdfDocument'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { displayDateTime } from '#/utils/dates'
import { saveBase64PdfToFile } from '#/utils/files'
import { useAppNavigation } from '#/utils/navigation'
import { withCode } from '#/utils/withCode'
import type { EvidenceEntry } from './questionnaireTypes'
import { evidenceUri, useEvidenceContent } from './useEvidenceContent'
import { setPositionFilePreView, updateFilePreview } from './zoriLendingFormSlice'

/** Full-screen preview of the photos and documents of a questionnaire. */
export function FilePreviewSaleOpportunityQuestion() {
  const { filePreview, filePreviewSelected } = useAppSelector(state => state.zoriLendingFormState)
  const dispatch = useAppDispatch()
  const { goBack } = useAppNavigation()
  // Undefined when the list is empty or the position lies outside it. The screen then shows the
  // no-data view, still with the back button.
  const file = filePreview[filePreviewSelected]
  // Doesn't check the range itself. It relies on each arrow being rendered only when there is a
  // file on that side: with three files, position 0 has just the next arrow and position 2 just
  // the previous one.
  const turn = (by: number) => dispatch(setPositionFilePreView(filePreviewSelected + by))
  // Built here because both branches below need it: `StoredFile` puts it in one row with the
  // download button, and the no-data view shows it alone.
  const back = (
    <AppButton
      accessibilityLabel={translate('back')}
      color={colors.black}
      icon="arrow-left"
      mode="plain"
      onPress={goBack}
    />
  )
  return (
    <AppView style={styles.screen}>
      {file ? (
        <StoredFile back={back} file={file} key={file.ecmFileId} />
      ) : (
        <>
          <AppView style={styles.tools}>{back}</AppView>
          <AppViewWithErrorAndLoading isNodata styleNodata={styles.file} />
        </>
      )}
      <AppView style={styles.arrows}>
        {filePreviewSelected > 0 && (
          <AppButton
            accessibilityLabel="File trước"
            icon="chevron-left"
            iconSize={arrowSize}
            mode="plain"
            onPress={() => turn(-1)}
            allowsDoubleTap
          />
        )}
        <AppView style={styles.between} />
        {filePreviewSelected < filePreview.length - 1 && (
          <AppButton
            accessibilityLabel="File sau"
            icon="chevron-right"
            iconSize={arrowSize}
            mode="plain"
            onPress={() => turn(1)}
            allowsDoubleTap
          />
        )}
      </AppView>
    </AppView>
  )
}

/**
 * The parent sets `key` to the file's id, so turning to another file mounts a new instance, and no
 * loading or error state carries over from the previous file.
 */
function StoredFile({ file, back }: { file: EvidenceEntry; back: ReactNode }) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const getContent = useEvidenceContent()

  // Throws when the answer has no content, so that an empty download counts as a failure for
  // `useLoad` as well as for `save`.
  const load = async () => {
    const content = await getContent(file.ecmFileId)
    if (!content.fileBase64) throw appError(translate('download_failed'))
    return content
  }
  const { loading, errorString, retryPress } = useLoad({
    key: ['evidence', file.ecmFileId],
    load,
    cached: file.fileBase64 ? file : undefined,
    // `content` is spread last, so downloaded fields replace those of the entry, while fields
    // missing from the download, such as a known location, are kept.
    store: content => dispatch(updateFilePreview({ ...file, ...content })),
  })
  // Taken from the entry in the store and not from the result of `load`. Once there is an address,
  // it takes precedence below: the file is shown even if loading is still in progress or has
  // failed.
  const address = evidenceUri(file)

  // Uses the content of the entry if there is any and otherwise downloads it again, for instance
  // after the first load failed. An empty path from saving leads to the error dialog, while a
  // thrown error is caught by the button's handler, which shows its message.
  const save = async () => {
    const { fileBase64, fileType } = file.fileBase64 ? file : await load()
    // Remove path separators and "..", so that the file can't be saved in another folder.
    const name = file.ecmFileId.replace(/[/\\]|\.\./g, '')
    const path = await saveBase64PdfToFile(fileBase64 ?? '', name, fileType ?? '')
    showDialog(path ? infoDialog('Đã lưu thành công!') : errorDialog(translate('download_failed')))
  }
  return (
    <>
      <AppView style={styles.tools}>
        {back}
        {!loading && (
          <AppButton
            accessibilityLabel="Tải xuống"
            icon="cloud-download-outline"
            mode="plain"
            onPress={() => save().catch(error => showDialog(errorDialog(toAppError(error).message)))}
          />
        )}
      </AppView>
      <AppView style={styles.frame}>
        <AppViewWithErrorAndLoading
          errorString={address ? '' : errorString}
          loading={loading && !address}
          retryPress={retryPress}
          style={styles.file}
          styleError={styles.file}
          styleLoading={styles.file}
        >
          {address &&
            (file.fileType === 'application/pdf' ? (
              <PdfDocument uri={address} />
            ) : (
              <AppImage resizeMode="contain" source={{ uri: address }} style={styles.file} />
            ))}
        </AppViewWithErrorAndLoading>
        <AppText size="note" style={styles.stamp}>
          {stampOf(file)}
        </AppText>
      </AppView>
    </>
  )
}

/** Returns who uploaded the file and, for a photo, when and where it was taken. */
function stampOf({ userCode, userName, dateTime, location }: EvidenceEntry) {
  // The input pattern has colons between the date parts as well as the time parts, which is how
  // cameras write the time into a photo's EXIF data.
  const time = displayDateTime(dateTime, 'YYYY:MM:DD HH:mm:ss', 'HH:mm-DD/MM/YYYY')
  // Empty parts are dropped before joining, so a file without a location doesn't end in a stray
  // separator.
  return [withCode(userCode, userName), time, location].filter(Boolean).join('  ')
}

/**
 * Also sets the minimum height of the arrow row, so the file area keeps its size when neither
 * arrow is shown.
 */
const arrowSize = 48

const styles = StyleSheet.create({
  arrows: { flexDirection: 'row', minHeight: arrowSize + spacing.normal },
  between: { flex: 1 },
  file: { flex: 1 },
  frame: {
    borderColor: colors.primaryBlue,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    flex: 1,
    overflow: 'hidden',
  },
  screen: { backgroundColor: colors.white, flex: 1, padding: spacing.normal },
  stamp: {
    backgroundColor: colors.busyDim,
    bottom: 0,
    color: colors.white,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    position: 'absolute',
    right: 0,
  },
  tools: { flexDirection: 'row', gap: spacing.sm },
})
