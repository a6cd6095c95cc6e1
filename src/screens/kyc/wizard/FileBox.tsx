/*
 * Shows one group of KYC documents and lets the user add files from the camera, the gallery or the
 * device's documents, or delete them. The group names the list in the KYC record that it works on,
 * and the file type that its uploads get. `useChooseKycFiles` supplies the chosen files,
 * `useKycFiles` runs the uploads and deletions and reports them through `onChange`, and the list
 * then comes back in through `kycData`.
 */
import { StyleSheet } from 'react-native'
import type { ChangeList } from '#/api/useDocumentList'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { LabelledField } from '#/components/fields/LabelledField'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { translate } from '#/i18n/translate'
import type { FileChoice } from '#/platform/files/chooseFiles'
import { borders, colors, motion, radii, sizes, spacing } from '#/theme/tokens'
import type { KycFileEntry, KycRecord } from '../kycTypes'
import { showErrorToast } from '../showErrorToast'
import { type FileGroup, isRequired } from './fileGroups'
import { ItemFile } from './ItemFile'
import { uploadKycFile } from './uploadKycFile'
import { useChooseKycFiles } from './useChooseKycFiles'
import { useKycFiles } from './useKycFiles'

type Props = {
  group: FileGroup
  /**
   * The whole record is needed, not just this group's list, because `isRequired` decides from it
   * whether the group is mandatory.
   */
  kycData: KycRecord
  onChange: ChangeList<KycFileEntry>
}

/** One group of KYC documents, with buttons to add more. */
export function FileBox({ group, kycData, onChange }: Props) {
  // `group.list` is a key of the record, so the same component serves each document list.
  const files = kycData[group.list]
  const { isUploading, isDeleting, add, remove } = useKycFiles(files, onChange)
  // Passes on how many files still fit. With a limit of 5 and 3 files present, 2 more can be
  // chosen.
  const chooseFiles = useChooseKycFiles(group.limit - files.length)

  /**
   * Lets the user choose files. Uploads each file separately, so that one failure doesn't affect the others.
   */
  const choose = async (source: FileChoice['source']) => {
    for (const file of await chooseFiles(source)) {
      // The promise is not awaited, so the loop starts the next upload without waiting for this
      // one. The `catch` belongs to a single file: if one of three uploads fails, one toast
      // appears and the other two continue.
      add(() => uploadKycFile(file, group.type)).catch(() =>
        showErrorToast(translate('kyc_upload_error'), motion.toastShort),
      )
    }
  }

  // Used both as the visible title and as the accessible name of the group.
  const title = translate(group.title).trim()
  // In a group with `onlyForOwnPremises`, the mark disappears as soon as one file is present. In
  // other required groups it stays, however many files there are.
  const showsRequiredMark = isRequired(group, kycData) && !(group.onlyForOwnPremises && files.length > 0)
  // The loading overlay covers both uploads and deletions. If both run at once, the text for
  // deletion is shown.
  return (
    <AppView aria-label={title} role="group" style={styles.box}>
      <AppView style={styles.header}>
        <LabelledField isRequired={showsRequiredMark} label={title} style={styles.title} />
        <AppPopupMenu
          data={[
            { source: 'camera' as const, text: translate('kyc_taken_photo') },
            { source: 'gallery' as const, text: translate('kyc_choose_photo_from_gallery') },
          ]}
          onPress={({ source }) => choose(source)}
          triggerElement={
            <AppView style={styles.button}>
              <AppMaterialIcon name="camera-outline" size={sizes.icon} />
              <AppText boldOrLight="bold" style={styles.buttonText}>
                {translate('kyc_upload_taken_photo')}
              </AppText>
            </AppView>
          }
        />
        <AppButton icon="upload" mode="quiet" onPress={() => choose('documents')}>
          {translate('kyc_upload_file')}
        </AppButton>
      </AppView>
      {files.length > 0 && (
        <HorizontalScroll contentContainerStyle={styles.files} hasRoomForFocusRing>
          {files.map(file => (
            <ItemFile fileUploaded={file} key={file.fileId} onDelete={() => remove(file)} />
          ))}
        </HorizontalScroll>
      )}
      <AppViewWithFullScreenLoading
        isLoading={isUploading || isDeleting}
        textLoading={translate(isDeleting ? 'kyc_title_file_deleting' : 'kyc_file_process')}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  box: {
    borderColor: colors.fieldBorder,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    gap: spacing.md,
    padding: spacing.md,
  },
  button: {
    alignItems: 'center',
    backgroundColor: colors.backgroundButton,
    borderRadius: radii.control,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: sizes.touch,
    paddingHorizontal: spacing.normal,
  },
  buttonText: { color: colors.primary },
  files: { gap: spacing.md },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  title: { flex: 1 },
})
