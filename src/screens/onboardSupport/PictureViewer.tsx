import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppModal } from '#/components/dialogs/AppModal'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { AppImageZoomView } from '#/components/files/AppImageZoomView'
import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'

/** Returns the data URI of an image that the server sent as Base64. */
export const imageDataUri = (image: string) => `data:image/png;base64,${image}`

type Props = { images: string[]; index?: number; loading?: boolean; onClose: () => void }

/** Full-screen viewer for Base64 images from the server. */
export function PictureViewer({ images, index, loading, onClose }: Props) {
  const close = (color: string) => (
    <AppButton
      accessibilityLabel={translate('close')}
      color={color}
      icon="close"
      mode="plain"
      onPress={onClose}
      style={styles.close}
    />
  )
  return (
    <AppModal onRequestClose={onClose}>
      {images.length > 0 ? (
        <AppImageZoomView
          header={close(colors.white)}
          images={images.map(imageDataUri)}
          index={index}
          onSwipeDown={onClose}
        />
      ) : (
        <AppView style={styles.page}>
          {close(colors.black)}
          <AppView style={styles.middle}>
            {loading ? <AppLoadingIndicator size="large" /> : <AppText>Lỗi tải file</AppText>}
          </AppView>
        </AppView>
      )}
    </AppModal>
  )
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  middle: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  page: { backgroundColor: colors.white, flex: 1 },
})
