import { StyleSheet } from 'react-native'
import { spacing } from '#/theme/tokens'

/** The columns of the lead's form. */
export const formGrid = StyleSheet.create({
  cell: { flex: 1 },
  /** As wide as two cells and the gap between them. */
  wide: { flexBasis: spacing.normal, flexGrow: 2, flexShrink: 1 },
})
