/*
 * Shows the evidence files as a scrolling row of thumbnails and, when editing is allowed, gives
 * each one a delete button and ends the row with an add button. The files and the actions on them
 * come from the `evidence` prop, so this component holds no list of its own. Adding goes through a
 * bottom sheet that asks for a source and passes it to `choose`. Tapping a thumbnail copies the
 * files and the tapped position to the store, from which the preview screen reads them.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { DeleteFileButton } from '#/components/files/DeleteFileButton'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { translate } from '#/i18n/translate'
import type { FileChoice } from '#/platform/files/chooseFiles'
import { useAppDispatch } from '#/store/hooks'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { evidenceTile, ImageUploadItem } from './ImageUploadItem'
import type { useEvidence } from './useEvidence'
import { setFilePreview, setPositionFilePreView } from './zoriLendingFormSlice'

/**
 * Listed in the order of the buttons in the bottom sheet. `source` is handed to `choose` and is
 * also the React key, so it must be unique.
 */
const sources: {
  source: FileChoice['source']
  icon: 'camera-outline' | 'upload' | 'file-document-outline'
  text: string
}[] = [
  { source: 'camera', icon: 'camera-outline', text: 'Chụp ảnh' },
  { source: 'gallery', icon: 'upload', text: 'Chọn ảnh' },
  { source: 'documents', icon: 'file-document-outline', text: 'Chọn file' },
]

type Props = { evidence: ReturnType<typeof useEvidence>; enableEdit: boolean }

/** Row with the photos and documents of a questionnaire. */
export function EvidenceStrip({ evidence, enableEdit }: Props) {
  const { files, isUploading, choose, removeAt } = evidence
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { openBottomSheet, closeBottomSheet } = useDialog()
  // Without this, the bottom sheet would stay open after this screen closes.
  useEffectOnce(() => closeBottomSheet)

  // The list and the position are dispatched before navigating, because the preview screen gets
  // neither as a route parameter. The position is zero-based: tapping the third thumbnail stores
  // 2.
  const open = (index: number) => {
    dispatch(setFilePreview(files))
    dispatch(setPositionFilePreView(index))
    navigation.navigate('FilePreviewSaleOpportunityQuestion')
  }
  // `choose` receives `closeBottomSheet` as its second argument, which leaves it to `choose` when
  // the sheet closes.
  const askForSource = () =>
    openBottomSheet({
      title: 'Chọn',
      buttonRight: { label: translate('close') },
      children: (
        <AppView style={styles.sources}>
          {sources.map(({ source, icon, text }) => (
            <AppButton
              icon={icon}
              key={source}
              mode="quiet"
              onPress={() => choose(source, closeBottomSheet)}
              style={styles.source}
            >
              {text}
            </AppButton>
          ))}
        </AppView>
      ),
    })
  return (
    <HorizontalScroll contentContainerStyle={styles.files} hasRoomForFocusRing>
      {files.map((file, index) => (
        <AppView key={file.ecmFileId}>
          <ImageUploadItem index={index} item={file} onPress={open} />
          {enableEdit && (
            <DeleteFileButton accessibilityLabel={`Xoá file ${index + 1}`} onPress={() => removeAt(index)} />
          )}
        </AppView>
      ))}
      {enableEdit && (
        <AppButton
          icon="link-variant"
          loading={isUploading}
          mode="plain"
          onPress={askForSource}
          style={styles.add}
        >
          Chọn
        </AppButton>
      )}
    </HorizontalScroll>
  )
}

/**
 * `evidenceTile` gives the add button the same size as the thumbnails beside it.
 */
const styles = StyleSheet.create({
  add: {
    ...evidenceTile,
    borderColor: colors.primary,
    borderRadius: radii.card,
    borderStyle: 'dashed',
    borderWidth: borders.thin,
  },
  files: { gap: spacing.normal },
  source: { flex: 1, minHeight: 80 },
  sources: { flexDirection: 'row', gap: spacing.normal },
})
