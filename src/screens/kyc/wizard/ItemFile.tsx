/*
 * Shows a stored KYC document as a tile with an icon, its name and a delete button. The tile only
 * keeps track of whether its preview is open; the deletion itself is left to the parent through
 * `onDelete`, and the tile goes away when the parent stops rendering it.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ApiEndpoints } from '#/api/endpoints'
import { withId } from '#/api/withId'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { FilePreview } from '#/components/files/FilePreview'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import type { KycFileEntry } from '../kycTypes'

/**
 * A document that is stored on the server. Tapping it opens a preview, and the "x" button deletes it after a
 * confirmation.
 */
export function ItemFile({ fileUploaded, onDelete }: { fileUploaded: KycFileEntry; onDelete: () => void }) {
  // `isPdf` decides both the icon and the type given to the preview. For other files, `fileType`
  // is passed on as it is.
  const { fileId, fileName, fileType, isPdf } = fileUploaded
  const { showDialog } = useDialog()
  // The preview is mounted only while this is true, so closing it discards its state, and a row of
  // tiles doesn't hold a preview for each file.
  const [isOpen, setIsOpen] = useState(false)

  // `onDelete` is attached only to the accept button, so cancelling leaves the document as it was.
  const confirmDelete = () =>
    showDialog({
      dialogType: 'info',
      title: translate('kyc_file_delete'),
      message: translate('kyc_message_file_delete'),
      buttonAccept: { label: translate('accept'), color: colors.primaryBlue, onPress: onDelete },
      buttonCancel: { label: translate('cancel'), color: colors.clearBlue },
    })
  // The delete button sits beside the touchable area, not inside it, so pressing it doesn't open
  // the preview. Its label includes the file name, which tells apart the otherwise identical
  // buttons of several tiles.
  return (
    <AppView style={styles.tile}>
      <AppTouchableOpacity onPress={() => setIsOpen(true)} style={styles.file}>
        <AppImage
          resizeMode="contain"
          source={isPdf ? AppImages.IC_PDF_SM : AppImages.IC_IMAGE_UPLOAD}
          style={styles.icon}
        />
        <AppText numberOfLines={1} style={styles.name}>
          {fileName}
        </AppText>
      </AppTouchableOpacity>
      <AppButton
        accessibilityLabel={`${translate('kyc_file_delete')} ${fileName}`}
        color={COLORS.labelTextColor}
        icon="close"
        iconSize={sizes.iconSmall}
        mode="plain"
        onPress={confirmDelete}
      />
      {isOpen && (
        <FilePreview
          onClose={() => setIsOpen(false)}
          path={withId(ApiEndpoints.MS_KYC.DOWNLOAD_FILE, fileId)}
          title={fileName}
          type={isPdf ? 'application/pdf' : fileType}
        />
      )}
    </AppView>
  )
}

/**
 * The fixed tile width gives `flex: 1` a limit to fill, so a long name is cut to one line instead
 * of widening the tile.
 */
const styles = StyleSheet.create({
  file: {
    alignItems: 'center',
    borderRadius: radii.control,
    flex: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: sizes.touch,
    paddingLeft: spacing.md,
  },
  icon: { height: sizes.iconLarge, width: sizes.iconLarge },
  name: { flex: 1 },
  tile: {
    backgroundColor: colors.whisper,
    borderRadius: radii.control,
    flexDirection: 'row',
    width: 350,
  },
})
