import { StyleSheet } from 'react-native'
import { useServerFile } from '#/api/useServerFile'
import { PdfDocument } from '#/platform/pdfDocument'
import { AppImage } from './AppImage'
import { AppViewWithErrorAndLoading } from './AppViewWithErrorAndLoading'
import { ModalSheet } from './ModalSheet'

type Props = {
  title: string
  /** "application/pdf" or that of a picture. */
  type: string
  /** Where it lies on the device. */
  uri?: string
  /** Where the back end has it, if it has to be fetched. */
  path?: string
  onClose: () => void
}

/** A document or picture over the dimmed screen. */
export function FilePreview({ title, type, uri, path, onClose }: Props) {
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
            <PdfDocument maxZoom={1.3} uri={address} zoom={1.3} />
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
