import { StyleSheet } from 'react-native'
import { sizes, spacing } from '#/theme/tokens'

/** The look of drop-down fields; the frame draws their border and title. */
export const CompPopupAnimStyles = StyleSheet.create({
  container: { minHeight: sizes.field },
  icon: { height: sizes.icon, marginLeft: spacing.normal, marginRight: -spacing.sm, width: sizes.icon },
  styleTrigger: { flex: 1, marginLeft: spacing.normal },
})
