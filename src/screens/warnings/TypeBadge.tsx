import { StyleSheet } from 'react-native'
import { AppText } from '#/components/AppText'
import { useCommon } from '#/session/AppCommonProvider'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'

const hues: Record<string, { backgroundColor: string; color: string }> = {
  'Bảo lãnh': { backgroundColor: '#eaebfb', color: '#8b90e5' },
  'Tín dụng': { backgroundColor: '#f7f6fd', color: '#9080f9' },
  'Tiết kiệm': { backgroundColor: '#f6fafe', color: '#9cbdea' },
  TTTM: { backgroundColor: '#f8e6d1', color: '#edb37d' },
  'Tái tục bảo hiểm': { backgroundColor: '#f8eaec', color: '#e3a4af' },
  'Định giá lại tài sản': { backgroundColor: '#d5d9f7', color: '#465bfa' },
  'Bảo hiểm': { backgroundColor: '#effaf4', color: '#a7e2b7' },
}

/** The name of a warning's type, each in its own hue. */
export function TypeBadge({ type }: { type: string | null | undefined }) {
  const types = useCommon().listCommonByCode(AppConstants.COMMON_CODE.WARNING_TYPE_LIST)
  const name = types?.find(({ value }) => value === type)?.name ?? ''
  return (
    <AppText boldOrLight="bold" size="note" style={[styles.badge, hues[name] ?? styles.plain]}>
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
