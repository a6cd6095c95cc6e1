/*
 * Shows one of two message dialogs, chosen by the route parameters alone, and closes by going back
 * in the navigation. It loads and saves nothing; a caller such as `LeadMenu` navigates here with
 * the text to show.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { config } from '#/api/config'
import { AppText } from '#/components/basics/AppText'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { translate } from '#/i18n/translate'
import { openWebsite } from '#/platform/device/links'
import { colors } from '#/theme/tokens'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'

/**
 * Shows the text from the route parameter `tile`. If `tileAccount` is true, asks the user to add missing
 * documents instead.
 */
export function DiaLogSLA() {
  // The route can be opened without parameters. The empty object then leads to the plain dialog
  // with no text, instead of an error while destructuring.
  const { tile, tileAccount } = useRoute<RouteProp<RootRoutes, 'DiaLogSLA'>>().params ?? {}
  const navigation = useAppNavigation()
  // `tileAccount` takes precedence: when it is set, `tile` is ignored.
  if (!tileAccount) {
    return (
      <DialogCard
        footer={<AppButton onPress={navigation.goBack}>{translate('close')}</AppButton>}
        style={styles.card}
      >
        <AppText size="heading">{tile}</AppText>
      </DialogCard>
    )
  }
  // The address is a nested text, so it wraps within the sentence like a word and still has its
  // own press handler. The address shown and the one opened come from the same config value, so
  // they can't differ.
  return (
    <DialogCard
      footer={<AppButton onPress={navigation.goBack}>{translate('ignore')}</AppButton>}
      onClose={navigation.goBack}
      style={styles.card}
      title={translate('message')}
    >
      <AppText size="heading" style={styles.centred}>
        Bạn đã bị chặn quyền truy cập tính năng do chưa hoàn thiện đầy đủ hồ sơ trên T24. Vui lòng truy cập
      </AppText>
      <AppText size="heading" style={styles.centred}>
        <AppText
          accessibilityRole="link"
          onPress={() => openWebsite(config.CRM_PORTAL_URL)}
          size="heading"
          style={styles.link}
        >
          {config.CRM_PORTAL_URL}
        </AppText>{' '}
        (mục báo cáo khách hàng) để xem danh sách chi tiết và bổ sung hồ sơ để tiếp tục sử dụng tính năng
      </AppText>
    </DialogCard>
  )
}

const styles = StyleSheet.create({
  card: { maxHeight: '50%', width: '40%' },
  centred: { textAlign: 'center' },
  link: { color: colors.codeLink, textDecorationLine: 'underline' },
})
