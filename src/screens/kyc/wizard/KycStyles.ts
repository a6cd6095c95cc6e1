import { StyleSheet } from 'react-native'
import { spacing } from '#/theme/tokens'
import { shareOfRow } from '#/theme/widthInWrappingRow'

const gap = spacing.normal

/** The columns that the cards of the wizard share. */
export const KycStyles = StyleSheet.create({
  // The gap behind the last one of a line lies outside.
  columns: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -gap, rowGap: gap },
  page: { gap, paddingBottom: gap },
  third: { paddingRight: gap, width: shareOfRow(1 / 3) },
  twoThirds: { paddingRight: gap, width: shareOfRow(2 / 3) },
})
