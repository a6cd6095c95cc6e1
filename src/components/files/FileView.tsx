import { useState } from 'react'
import { type ImageResizeMode, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { ApiEndpoints } from '#/api/endpoints'
import { useServerFile } from '#/api/useServerFile'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { translate } from '#/i18n/translate'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { FilePreview } from './FilePreview'
import { decodeFileName } from './fileKinds'

/** The file to show. `uri` is its address on the device, `ecmFileId` its id on the server. */
export type ViewedFile = {
  uri?: string
  name?: string
  type?: string | null
  ecmFileId?: string | null
  fileNameOriginal?: string | null
}

type Props = {
  file: ViewedFile
  /** By default the thumbnail is 168 × 100. */
  style?: StyleProp<ViewStyle>
  /** Shows the file name at the bottom of the thumbnail. */
  showName?: boolean
  /** Set to false if a tap should not open the file. */
  opens?: boolean
  /** Resize mode of an image. By default the image fills the thumbnail. */
  resizeMode?: ImageResizeMode
}

/** Thumbnail of a file. Tapping it opens the file in a preview. */
export function FileView({ file, style, showName, opens = true, resizeMode }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const [isBroken, setIsBroken] = useState(false)
  const isPdf = isPdfFile(file)
  const name = file.fileNameOriginal ? decodeFileName(file.fileNameOriginal) : (file.name ?? '')
  const path = `${ApiEndpoints.MS_SALE.DOWNLOAD_ONBOARDING_ACCOUNT}?fileId=${encodeURIComponent(file.ecmFileId ?? '')}`
  const stored = useServerFile(isPdf || file.uri || !file.ecmFileId ? undefined : path, 'image/jpeg')
  const uri = file.uri ?? stored.uri

  const retry = () => {
    setIsBroken(false)
    stored.retryPress()
  }
  const face = isPdf ? (
    <AppMaterialIcon color={colors.red} name="file-pdf-box" size={50} />
  ) : (
    uri && (
      <AppImage
        onError={() => setIsBroken(true)}
        resizeMode={resizeMode}
        source={{ uri }}
        style={StyleSheet.absoluteFill}
      />
    )
  )
  return (
    <AppView style={[styles.tile, style]}>
      {opens && (file.uri || file.ecmFileId) ? (
        <AppTouchableOpacity accessibilityLabel={name} onPress={() => setIsOpen(true)} style={styles.face}>
          {face}
        </AppTouchableOpacity>
      ) : (
        <AppView style={styles.face}>{face}</AppView>
      )}
      {stored.loading && (
        <AppView style={styles.cover}>
          <AppLoadingIndicator size="small" />
        </AppView>
      )}
      {(isBroken || stored.errorString !== '') && (
        <AppView style={styles.cover}>
          <AppButton icon="undo" mode="plain" onPress={retry}>
            {translate('retry')}
          </AppButton>
        </AppView>
      )}
      {showName && (
        // This view lets taps through to the thumbnail. On Android, a text alone can't do that, because it
        // ignores `pointerEvents`.
        <AppView style={styles.foot}>
          <AppText numberOfLines={1} size="note" style={styles.name}>
            {name}
          </AppText>
        </AppView>
      )}
      {isOpen && (
        <FilePreview
          onClose={() => setIsOpen(false)}
          path={path}
          title={name}
          type={isPdf ? 'application/pdf' : 'image/jpeg'}
          uri={uri}
          zoom={1.3}
        />
      )}
    </AppView>
  )
}

const isPdfFile = ({ type, fileNameOriginal }: ViewedFile) =>
  AppConstants.FILE_TYPE.PDF.some(pdf => pdf === type) || !!fileNameOriginal?.toLowerCase().endsWith('.pdf')

const styles = StyleSheet.create({
  cover: {
    alignItems: 'center',
    backgroundColor: colors.whisper,
    borderRadius: radii.control,
    bottom: 0,
    justifyContent: 'center',
    left: 0,
    position: 'absolute',
    right: 0,
    top: 0,
  },
  // The image is clipped here. Clipping the whole thumbnail would also cut off its focus ring.
  face: {
    alignItems: 'center',
    borderRadius: radii.control,
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  foot: {
    backgroundColor: colors.busyDim,
    borderBottomLeftRadius: radii.control,
    borderBottomRightRadius: radii.control,
    bottom: 0,
    left: 0,
    paddingHorizontal: spacing.xs,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
  },
  name: { color: colors.white },
  tile: {
    borderColor: colors.borderGrey,
    borderRadius: radii.control,
    borderWidth: borders.thin,
    height: 100,
    width: 168,
  },
})
