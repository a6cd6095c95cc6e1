import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { colors } from '#/theme/tokens'

export function AppLoadingIndicator(props: ActivityIndicatorProps) {
  return <ActivityIndicator accessibilityLabel="Đang tải" color={colors.primary} {...props} />
}
