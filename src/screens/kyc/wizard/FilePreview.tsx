/*
 * Opens a sheet that loads a KYC document from the server by its file ID and shows it as a PDF or
 * an image. `useServerFile` supplies the URI together with the loading state, and the content is
 * drawn only once there is a URI.
 */
import { StyleSheet } from 'react-native'
import { ApiEndpoints } from '#/api/endpoints'
import { useServerFile } from '#/api/useServerFile'
import { AppImage } from '#/components/AppImage'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { ModalSheet } from '#/components/ModalSheet'
import { PdfDocument } from '#/platform/pdfDocument'
import type { KycFileEntry } from '../kycTypes'

/** A document as the back end holds it. */
export function FilePreview({ file, onClose }: { file: KycFileEntry; onClose: () => void }) {
  // Matches both a bare "pdf" and the full "application/pdf". Any other type is shown as an image.
  const isPdf = file.fileType.includes('pdf')
  // What remains in `load` goes unchanged to the wrapper that shows loading and errors.
  const { uri, ...load } = useServerFile(
    ApiEndpoints.MS_KYC.DOWNLOAD_FILE + encodeURIComponent(file.fileId),
    isPdf ? 'application/pdf' : file.fileType,
  )
  return (
    <ModalSheet
      onClose={onClose}
      onPressOutside={onClose}
      onRequestClose={onClose}
      scrolls={false}
      style={styles.sheet}
      title={file.fileName}
    >
      <AppViewWithErrorAndLoading
        {...load}
        style={styles.file}
        styleError={styles.file}
        styleLoading={styles.file}
      >
        {uri &&
          (isPdf ? (
            <PdfDocument uri={uri} />
          ) : (
            <AppImage resizeMode="contain" source={{ uri }} style={styles.file} />
          ))}
      </AppViewWithErrorAndLoading>
    </ModalSheet>
  )
}

const styles = StyleSheet.create({
  file: { flex: 1 },
  sheet: { height: '100%', width: '60%' },
})
