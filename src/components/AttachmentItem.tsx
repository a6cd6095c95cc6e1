/*
 * Draws one attachment as a touchable row: a picture chosen from the file name, the name itself,
 * and a small box at the end. The touch and the box both hang on useDownloadAndOpen: a press
 * starts its function, and its flag marks the row as busy and puts a spinner where the download
 * icon was.
 */
import { StyleSheet } from 'react-native'
import { ApiEndpoints } from '#/api/endpoints'
import { insideRing } from '#/theme/insideRing'
import { borders, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImage } from './AppImage'
import { AppLoadingIndicator } from './AppLoadingIndicator'
import { AppMaterialIcon } from './AppMaterialIcon'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'
import { AppView } from './AppView'
import { kindOfFile } from './fileKinds'
import { useDownloadAndOpen } from './useDownloadAndOpen'

/** A file of the back end, to be downloaded and opened by a touch. */
export function AttachmentItem({ item }: { item: { fileId: string | number; name: string } }) {
  // The id is encoded because it becomes the tail of the address: 'a/b' turns into 'a%2Fb' and
  // stays one segment. Nothing is put between the two parts, so the endpoint has to end just where
  // the id begins.
  const { isDownloading, downloadAndOpen } = useDownloadAndOpen({
    path: `${ApiEndpoints.MS_RM_PROFILE.DOWNLOAD_ATTACHMENT}${encodeURIComponent(item.fileId)}`,
    fileName: item.name,
  })
  return (
    <AppTouchableOpacity aria-busy={isDownloading} onPress={downloadAndOpen} style={[styles.row, insideRing]}>
      <AppImage resizeMode="contain" source={kindOfFile(item.name).icon} style={styles.icon} />
      <AppText style={styles.name}>{item.name}</AppText>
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

/**
 * The box keeps its size whether it holds the icon or the spinner, so the name beside it does not
 * shift when a download starts or ends.
 */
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
  name: { color: colors.primary, flex: 1 },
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
