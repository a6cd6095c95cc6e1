import { StyleSheet } from 'react-native'
import { spacing } from '#/theme/tokens'
import { widthInWrappingRow } from '#/theme/widthInWrappingRow'

const gap = spacing.normal

/** Layout of the pages and columns in the KYC wizard. */
export const KycStyles = StyleSheet.create({
  // Each cell has a gap on its right. The negative margin compensates for the gap of the last cell.
  columns: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -gap, rowGap: gap },
  page: { gap, paddingBottom: gap },
  third: { paddingRight: gap, width: widthInWrappingRow(1 / 3) },
  twoThirds: { paddingRight: gap, width: widthInWrappingRow(2 / 3) },
})
