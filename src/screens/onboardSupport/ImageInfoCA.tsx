import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { onboardSupportApi } from './onboardSupportApi'
import type { RequestId } from './onboardSupportTypes'
import { imageDataUri, PictureViewer } from './PictureViewer'
import { useSupportPermission } from './useSupportPermission'

type Props = { id: RequestId; label: string; typeIds: string[] }

/** Thumbnail of a document's first image. Tapping it shows all images of the document. */
export function ImageInfoCA({ id, label, typeIds }: Props) {
  const permission = useSupportPermission()
  const [isOpen, setIsOpen] = useState(false)
  const { data, loading } = useLoad({
    key: ['customerPapers', id, ...typeIds],
    load: async () => {
      const images: string[] = []
      let isKnown = false
      for (const typeId of typeIds) {
        const { imageConvertList } = await onboardSupportApi.getImageCA({ id, typeId, ...permission })
        if (!imageConvertList) continue
        isKnown = true
        images.push(...imageConvertList.flatMap(({ image }) => image || []))
      }
      return isKnown ? images : undefined
    },
  })
  const [first] = data ?? []

  if (loading) {
    return (
      <AppView style={styles.box}>
        <AppLoadingIndicator size={20} />
      </AppView>
    )
  }
  if (!data) {
    return (
      <AppView style={styles.box}>
        <AppImage source={AppImages.IC_ERROR} style={styles.error} />
        <AppText>Lỗi tải file</AppText>
      </AppView>
    )
  }
  if (!first) return null
  return (
    <>
      <AppTouchableOpacity
        accessibilityLabel={`Xem ${label}`}
        onPress={() => setIsOpen(true)}
        style={styles.box}
      >
        <AppImage source={{ uri: imageDataUri(first) }} style={StyleSheet.absoluteFill} />
      </AppTouchableOpacity>
      {isOpen && <PictureViewer images={data} onClose={() => setIsOpen(false)} />}
    </>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colors.whisper,
    borderRadius: radii.badge,
    gap: spacing.sm,
    height: 140,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 210,
  },
  error: { height: 30, width: 30 },
})
