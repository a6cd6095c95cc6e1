/*
 * Styles for a picker field; the icon's negative right margin cuts into the text's left margin.
 */
import { StyleSheet } from 'react-native'
import { sizes, spacing } from '#/theme/tokens'

export const CompPopupAnimStyles = StyleSheet.create({
  container: { minHeight: sizes.field },
  icon: { height: sizes.icon, marginLeft: spacing.normal, marginRight: -spacing.sm, width: sizes.icon },
  styleTrigger: { flex: 1, marginLeft: spacing.normal },
})
