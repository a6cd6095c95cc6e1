import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ApiEndpoints } from '#/api/endpoints'
import { useServerFile } from '#/api/useServerFile'
import { AppImage } from '#/components/basics/AppImage'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { PdfDocument } from '#/platform/views/pdfDocument'
import { colors, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import type { ContractFile } from '../onboardSupportTypes'

/** Shows a PDF document after the user presses a button. */
export function PDFView({ item }: { item: ContractFile }) {
  const [isOpened, setIsOpened] = useState(false)
  if (isOpened) return item.uri ? <Pages uri={item.uri} /> : <StoredPages fileId={item.fileId} />
  return (
    <AppView style={styles.middle}>
      <AppImage resizeMode="contain" source={AppImages.IC_PDF} style={styles.icon} />
      <AppButton icon="eye-outline" onPress={() => setIsOpened(true)}>
        Xem chi tiết
      </AppButton>
    </AppView>
  )
}

function StoredPages({ fileId }: { fileId: string }) {
  const { uri, ...load } = useServerFile(
    `${ApiEndpoints.MS_SALE.DOWNLOAD_ONBOARDING_ACCOUNT}?fileId=${encodeURIComponent(fileId)}`,
    'application/pdf',
  )
  return (
    <AppViewWithErrorAndLoading
      {...load}
      style={styles.pages}
      styleError={styles.error}
      styleLoading={styles.pages}
    >
      {uri && <Pages uri={uri} />}
    </AppViewWithErrorAndLoading>
  )
}

const Pages = ({ uri }: { uri: string }) => <PdfDocument maxZoom={2.5} uri={uri} zoom={1.5} />

const styles = StyleSheet.create({
  error: { backgroundColor: colors.white, flex: 1 },
  icon: { height: 90, width: 90 },
  middle: { alignItems: 'center', flex: 1, gap: spacing.normal, justifyContent: 'center' },
  pages: { flex: 1 },
})
