import { StyleSheet } from 'react-native'
import { useServerFile } from '#/api/useServerFile'
import { AppImage } from '#/components/basics/AppImage'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { PdfDocument } from '#/platform/views/pdfDocument'

type Props = {
  title: string
  /** "application/pdf" or that of a picture. */
  type: string
  /** Where it lies on the device. */
  uri?: string
  /** Where the back end has it, if it has to be fetched. */
  path?: string
  /** Of a document, for good; without it the reader chooses. */
  zoom?: number
  onClose: () => void
}

/** A document or picture over the dimmed screen. */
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
