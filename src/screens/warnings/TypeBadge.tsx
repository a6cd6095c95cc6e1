import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { useCommon } from '#/session/AppCommonProvider'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'

/** Badge colors by warning type. Each text has a contrast ratio of at least 4.5 to its background. */
const badgeColors: Record<string, { backgroundColor: string; color: string }> = {
  'Bảo lãnh': { backgroundColor: '#eaebfb', color: '#545bd9' },
  'Tín dụng': { backgroundColor: '#f7f6fd', color: '#6b55f7' },
  'Tiết kiệm': { backgroundColor: '#f6fafe', color: '#2c71cf' },
  TTTM: { backgroundColor: '#f8e6d1', color: '#9c5616' },
  'Tái tục bảo hiểm': { backgroundColor: '#f8eaec', color: '#be3a51' },
  'Định giá lại tài sản': { backgroundColor: '#d5d9f7', color: '#2c44f9' },
  'Bảo hiểm': { backgroundColor: '#effaf4', color: '#2a8042' },
}

export function TypeBadge({ type }: { type: string }) {
  const types = useCommon().listCommonByCode(AppConstants.COMMON_CODE.WARNING_TYPE_LIST)
  const name = types?.find(({ value }) => value === type)?.name ?? ''
  return (
    <AppText boldOrLight="bold" size="note" style={[styles.badge, badgeColors[name] ?? styles.plain]}>
      {name}
    </AppText>
  )
}

const styles = StyleSheet.create({
  badge: {
    borderRadius: radii.badge,
    overflow: 'hidden',
    padding: spacing.xs,
    textAlign: 'center',
    width: '90%',
  },
  plain: { backgroundColor: colors.white, color: colors.black },
})
