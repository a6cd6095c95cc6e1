import { ApiEndpoints } from '#/api/endpoints'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { useDownloadAndOpen } from '#/components/files/useDownloadAndOpen'
import { colors } from '#/theme/tokens'
import type { RequestId } from '../onboardSupportTypes'
import { useSupportPermission } from '../useSupportPermission'
import { HAS } from './accountantFields'
import { UploadTile } from './UploadTile'

/**
 * Tile that downloads the contract. The server sends a PDF if the company has a chief accountant, and a ZIP
 * file if not.
 */
export function ContractExport({ id, answer }: { id: RequestId; answer: string }) {
  const query = new URLSearchParams({ Id: `${id}`, param: answer, ...useSupportPermission() })
  const { isDownloading, downloadAndOpen } = useDownloadAndOpen({
    path: `${ApiEndpoints.MS_CUSTOMER_ORG.DOWNLOAD_CONTRACT_ONBOARDING_CA}?${query}`,
    fileName: `contract${id}.${answer === HAS ? 'pdf' : 'zip'}`,
    headers: { 'Content-Type': 'application/json' },
    question: { title: 'File của bạn đã tải về thành công.', message: 'Mở file ngay?' },
  })
  return isDownloading ? (
    <UploadTile>
      <AppLoadingIndicator color={colors.white} size="small" />
    </UploadTile>
  ) : (
    <UploadTile icon="download" onPress={downloadAndOpen} text="Tải xuống" />
  )
}
