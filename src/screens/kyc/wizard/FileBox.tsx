import { StyleSheet } from 'react-native'
import type { ChangeList } from '#/api/useDocumentList'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { Labelled } from '#/components/fields/LabelledField'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { SidewaysScroll } from '#/components/scrolling/HorizontalScroll'
import { translate } from '#/i18n/translate'
import type { FileChoice } from '#/platform/files/chooseFiles'
import { borders, colors, motion, radii, sizes, spacing } from '#/theme/tokens'
import type { KycFileEntry, KycRecord } from '../kycTypes'
import { tellError } from '../showErrorToast'
import { type FileGroup, isRequired } from './fileGroups'
import { ItemFile } from './ItemFile'
import { uploadKycFile } from './uploadKycFile'
import { useKycChoice } from './useChooseKycFiles'
import { useKycFiles } from './useKycFiles'

type Props = {
  group: FileGroup
  kycData: KycRecord
  onChange: ChangeList<KycFileEntry>
}

/** The documents of one group, and the ways to add further ones. */
export function FileBox({ group, kycData, onChange }: Props) {
  const files = kycData[group.list]
  const { isUploading, isDeleting, add, remove } = useKycFiles(files, onChange)
  const chooseFiles = useKycChoice(group.limit - files.length)

  /** Each is stored by itself. */
  const choose = async (source: FileChoice['source']) => {
    for (const file of await chooseFiles(source)) {
      add(() => uploadKycFile(file, group.type)).catch(() =>
        tellError(translate('kyc_upload_error'), motion.toastShort),
      )
    }
  }

  const title = translate(group.title).trim()
  const hasStar = isRequired(group, kycData) && !(group.ofOwnPremises && files.length > 0)
  return (
    <AppView aria-label={title} role="group" style={styles.box}>
      <AppView style={styles.header}>
        <Labelled isRequired={hasStar} label={title} style={styles.title} />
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
        <SidewaysScroll contentContainerStyle={styles.files} roomy>
          {files.map(file => (
            <ItemFile fileUploaded={file} key={file.fileId} onDelete={() => remove(file)} />
          ))}
        </SidewaysScroll>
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
