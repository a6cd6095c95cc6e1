import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { AppMaterialIcon } from '#/components/AppMaterialIcon'
import { AppPopupMenu } from '#/components/AppPopupMenu'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { AppViewWithFullScreenLoading } from '#/components/AppViewWithFullScreenLoading'
import { SidewaysScroll } from '#/components/SidewaysScroll'
import { translate } from '#/i18n/translate'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import type { KycFileEntry, KycRecord } from '../kycTypes'
import { type FileGroup, isRequired } from './fileGroups'
import { ItemFile } from './ItemFile'
import { useKycUpload } from './useKycUpload'

type Props = {
  group: FileGroup
  kycData: KycRecord
  onChange: (update: (files: KycFileEntry[]) => KycFileEntry[]) => void
}
