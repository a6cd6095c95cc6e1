import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ApiEndpoints } from '#/api/endpoints'
import { AppButton } from '#/components/AppButton'
import { useDialog } from '#/components/AppDialogProvider'
import { AppImage } from '#/components/AppImage'
import { AppText } from '#/components/AppText'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { AppView } from '#/components/AppView'
import { AppViewWithFullScreenLoading } from '#/components/AppViewWithFullScreenLoading'
import { FilePreview } from '#/components/FilePreview'
import { useSave } from '#/components/useSave'
import { translate } from '#/i18n/translate'
import { COLORS, colors, motion, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { kycApi } from '../kycApi'
import type { KycFileEntry } from '../kycTypes'
import { tellError } from '../tellError'

/** A stored document: a touch shows it, the cross deletes it for good. */
export function ItemFile({ fileUploaded, onDelete }: { fileUploaded: KycFileEntry; onDelete: () => void }) {
  const { fileId, fileName, fileType, isPdf } = fileUploaded
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  const [isOpen, setIsOpen] = useState(false)

  const remove = () =>
    save({
      call: () => kycApi.deleteFile(fileId),
      failure: () => tellError(translate('kyc_title_file_delete_error'), motion.toastShort),
      leave: onDelete,
    })
  const ask = () =>
    showDialog({
      dialogType: 'info',
      title: translate('kyc_file_delete'),
      message: translate('kyc_message_file_delete'),
      buttonAccept: { label: translate('accept'), color: colors.primaryBlue, onPress: remove },
      buttonCancel: { label: translate('cancel'), color: colors.clearBlue },
    })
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
        onPress={ask}
      />
      {isOpen && (
        <FilePreview
          onClose={() => setIsOpen(false)}
          path={ApiEndpoints.MS_KYC.DOWNLOAD_FILE + encodeURIComponent(fileId)}
          title={fileName}
          type={isPdf ? 'application/pdf' : fileType}
        />
      )}
      <AppViewWithFullScreenLoading isLoading={busy} textLoading={translate('kyc_title_file_deleting')} />
    </AppView>
  )
}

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
