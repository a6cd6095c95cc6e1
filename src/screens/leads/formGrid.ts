import { StyleSheet } from 'react-native'
import { spacing } from '#/theme/tokens'

/** Column widths of the lead form. */
export const formGrid = StyleSheet.create({
  cell: { flex: 1 },
  /** As wide as two `cell`s and the gap between them. */
  wide: { flexBasis: spacing.normal, flexGrow: 2, flexShrink: 1 },
})
