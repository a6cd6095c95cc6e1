import type { ComponentProps } from 'react'
import { ActivityIndicator } from 'react-native'
import { colors } from '#/theme/tokens'

export function AppLoadingIndicator(props: ComponentProps<typeof ActivityIndicator>) {
  return <ActivityIndicator accessibilityLabel="Đang tải" color={colors.primary} {...props} />
}
