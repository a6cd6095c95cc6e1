import { StyleSheet } from 'react-native'
import { ApiEndpoints } from '#/api/endpoints'
import { withId } from '#/api/withId'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { FormCard } from '#/components/cards/FormCard'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { useDownloadAndOpen } from '#/components/files/useDownloadAndOpen'
import { useAppSelector } from '#/store/hooks'
import { sizes, spacing } from '#/theme/tokens'
import { ImageInfoCA } from './ImageInfoCA'
import { useSupportPermission } from './useSupportPermission'

/** Each document has a label, followed by the server's codes for its images. */
const documents: [label: string, ...typeIds: string[]][] = [
  ['Đăng ký kinh doanh', '1'],
  ['GTTT chủ tài khoản', '9', '0'],
  ['QĐ bổ nhiệm kế toán trưởng', '4'],
  ['GTTT kế toán trưởng', '5', '6'],
]

/** Section where the user can view the customer's documents, or download them all as one ZIP file. */
export function ImageInfo() {
  const id = useAppSelector(state => state.onboardSupportState.requestSupportInfo.id) ?? ''
  const query = new URLSearchParams(useSupportPermission())
  const { isDownloading, downloadAndOpen } = useDownloadAndOpen({
    path: withId(ApiEndpoints.MS_CUSTOMER_ORG.DOWNLOAD_IMAGE_ONBOARDING_CA, id, `?${query}`),
    fileName: `image${id}.zip`,
    headers: { 'Content-Type': 'application/zip' },
    question: { title: 'File của bạn đã tải về thành công.', message: 'Mở file ngay?' },
  })
  return (
    <FormCard>
      <AppView style={styles.row}>
        {documents.map(([label, ...typeIds]) => (
          <AppView key={label} style={styles.document}>
            <AppText boldOrLight="bold">{label}</AppText>
            <ImageInfoCA id={id} label={label} typeIds={typeIds} />
          </AppView>
        ))}
      </AppView>
      {isDownloading ? (
        <AppView style={styles.downloading}>
          <AppLoadingIndicator size="small" />
          <AppText>Đang tải file</AppText>
        </AppView>
      ) : (
        <AppButton icon="download" mode="plain" onPress={downloadAndOpen} style={styles.download}>
          Tải xuống
        </AppButton>
      )}
    </FormCard>
  )
}

const styles = StyleSheet.create({
  download: { alignSelf: 'flex-start', marginLeft: -spacing.sm },
  downloading: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, height: sizes.touch },
  document: { flex: 1, gap: spacing.sm },
  row: { flexDirection: 'row', gap: spacing.normal },
})
