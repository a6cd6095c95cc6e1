import { StyleSheet } from 'react-native'
import { ApiEndpoints } from '#/api/endpoints'
import { withId } from '#/api/withId'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { borders, colors, radii, sizes, spacing } from '#/theme/tokens'
import { kindOfFile } from './fileKinds'
import { useDownloadAndOpen } from './useDownloadAndOpen'

type Props = {
  item: { fileId?: string | number | null; name?: string | null }
  /** If true, the user can install a downloaded APK file. */
  installs?: boolean
}

/** Row for an attachment that the user can download. */
export function AttachmentItem({ item, installs }: Props) {
  const name = `${item.name ?? ''}`
  const { isDownloading, downloadAndOpen } = useDownloadAndOpen({
    path: withId(ApiEndpoints.MS_RM_PROFILE.DOWNLOAD_ATTACHMENT, item.fileId),
    fileName: name,
    installs,
  })
  if (!name) return null
  return (
    <AppTouchableOpacity
      aria-busy={isDownloading}
      onPress={downloadAndOpen}
      style={[styles.row, innerFocusRing]}
    >
      <AppImage resizeMode="contain" source={kindOfFile(name).icon} style={styles.icon} />
      <AppText style={styles.name}>{name}</AppText>
      <AppView style={styles.box}>
        {isDownloading ? (
          <AppLoadingIndicator size={sizes.icon} />
        ) : (
          <AppMaterialIcon color={colors.primary} name="download" />
        )}
      </AppView>
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colors.backgroundButton,
    borderRadius: radii.control,
    height: spacing.xl,
    justifyContent: 'center',
    width: spacing.xl,
  },
  icon: { height: spacing.xl, width: spacing.xl },
  name: { color: colors.primary, flex: 1, minWidth: 0 },
  row: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.md,
    minHeight: spacing.xxl,
    paddingHorizontal: spacing.normal,
  },
})
