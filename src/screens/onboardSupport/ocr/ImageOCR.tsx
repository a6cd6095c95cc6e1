import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'
import { onboardSupportApi } from '../onboardSupportApi'
import type { RequestId } from '../onboardSupportTypes'
import { imageDataUri, PictureViewer } from '../PictureViewer'
import { useSupportPermission } from '../useSupportPermission'

const TILES = 4
const tileIndexes = Array.from({ length: TILES }, (_, index) => index)

/** Thumbnails of the registration documents. The full images load in the background. */
export function ImageOCR({ id }: { id: RequestId }) {
  const thumbnails = usePictures(id, 0)
  const fullImages = usePictures(id, 1)
  const [opened, setOpened] = useState<number>()
  const hidden = thumbnails.images.length - TILES

  if (thumbnails.loading || thumbnails.errorString) {
    return (
      <AppView style={styles.tiles}>
        {tileIndexes.map(index => (
          <AppView key={index} style={[styles.tile, styles.empty]}>
            {thumbnails.loading ? (
              <AppLoadingIndicator size="small" />
            ) : (
              <>
                <AppMaterialIcon color={COLORS.primaryRed} name="alert-circle-outline" />
                <AppText size="note">Lỗi tải file</AppText>
              </>
            )}
          </AppView>
        ))}
      </AppView>
    )
  }
  return (
    <AppView style={styles.tiles}>
      {thumbnails.images.length === 0 && <AppText style={styles.none}>{translate('no_data')}</AppText>}
      {thumbnails.images.slice(0, TILES).map((image, index) => (
        <AppTouchableOpacity
          accessibilityLabel={`Ảnh ${index + 1}`}
          key={index}
          onPress={() => setOpened(index)}
          style={styles.tile}
        >
          <AppImage source={{ uri: imageDataUri(image) }} style={StyleSheet.absoluteFill} />
          {index === TILES - 1 && hidden > 0 && (
            <AppView style={[StyleSheet.absoluteFill, styles.empty, styles.more]}>
              <AppText boldOrLight="bold" size="heading" style={styles.light}>{`+${hidden}`}</AppText>
            </AppView>
          )}
        </AppTouchableOpacity>
      ))}
      {opened !== undefined && (
        <PictureViewer
          images={fullImages.images}
          index={opened}
          loading={fullImages.loading}
          onClose={() => setOpened(undefined)}
        />
      )}
    </AppView>
  )
}

function usePictures(id: RequestId, option: 0 | 1) {
  const permission = useSupportPermission()
  const { data, ...load } = useLoad({
    key: ['supportPapers', id, option],
    load: () => onboardSupportApi.getImageOCR({ id, option, ...permission }),
  })
  return { ...load, images: data?.image ?? [] }
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', backgroundColor: colors.whisper, justifyContent: 'center' },
  light: { color: colors.white },
  more: { backgroundColor: colors.busyDim },
  none: { color: COLORS.labelTextColor, flex: 1, textAlign: 'center' },
  tile: { borderRadius: radii.badge, height: 100, overflow: 'hidden', width: 148 },
  tiles: { alignContent: 'flex-start', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs, width: 300 },
})
