import { StyleSheet } from 'react-native'
import { useServerFile } from '#/api/useServerFile'
import { AppImage } from '#/components/basics/AppImage'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { PdfDocument } from '#/platform/views/pdfDocument'

type Props = {
  title: string
  /** MIME type: "application/pdf" or an image type. */
  type: string
  /** Local URI of the file. */
  uri?: string
  /** Path on the server. Used if there is no `uri`. */
  path?: string
  /** Initial zoom level of a PDF. On Android, it is also the maximum. */
  zoom?: number
  onClose: () => void
}

/** Dialog that shows a PDF or an image. */
export function FilePreview({ title, type, uri, path, zoom, onClose }: Props) {
  const { uri: fetched, ...load } = useServerFile(uri ? undefined : path, type)
  const address = uri ?? fetched
  return (
    <ModalSheet
      onClose={onClose}
      onPressOutside={onClose}
      onRequestClose={onClose}
      scrolls={false}
      style={styles.sheet}
      title={title}
    >
      <AppViewWithErrorAndLoading
        {...load}
        style={styles.file}
        styleError={styles.file}
        styleLoading={styles.file}
      >
        {address &&
          (type === 'application/pdf' ? (
            <PdfDocument maxZoom={zoom} uri={address} zoom={zoom} />
          ) : (
            <AppImage resizeMode="contain" source={{ uri: address }} style={styles.file} />
          ))}
      </AppViewWithErrorAndLoading>
    </ModalSheet>
  )
}

const styles = StyleSheet.create({
  file: { flex: 1 },
  sheet: { height: '100%', width: '60%' },
})
