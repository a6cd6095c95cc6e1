/*
 * Draws a table with a two-level header: an area column, then two customer groups with two margins
 * each. The header and the rows are separate flex rows, so they line up only because their
 * percentage widths agree. The header stays outside the loading and error wrapper, while the data
 * rows are inside it.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { translate } from '#/i18n/translate'
import { borders, COLORS, colors, sizes, spacing } from '#/theme/tokens'
import { formatFigure } from './formatFigure'
import type { DirectionalBoundary, ExchangeOutput } from './interbankApi'

/**
 * Matches the result of the load in the panel, which is spread into this component.
 */
type Props = {
  data?: DirectionalBoundary
  loading: boolean
  errorString: string
  retryPress: () => void
}

/** Table of the margins between the interbank rates and the exchange rates for customers. */
export function InterbankBoundary({ data, ...load }: Props) {
  // There are three cases. Without data the month is left out of the title, with data but no month
  // the title shows "---", and otherwise it shows the month as the server sent it.
  const month = data ? (data.month ?? '---') : ''
  // Missing data becomes an empty list, which also sets the no-data flag below. The rows have no
  // id of their own, so the index serves as their key.
  const rows = data?.exchangeOutputs ?? []
  return (
    <AppView>
      <AppText role="heading" boldOrLight="bold" size="title" style={styles.title}>
        {translate('interbank_boundary_title') + month + translate('with_customer')}
      </AppText>
      <AppView role="table">
        <AppView role="row" style={[styles.row, styles.header]}>
          <Title style={[styles.cell, styles.area]} text={translate('area')} />
          <Group title={translate('business_customer')} />
          <Group title={translate('indiv_customer')} />
        </AppView>
        <AppViewWithErrorAndLoading {...load} isNodata={rows.length === 0}>
          {rows.map((row, index) => (
            <BoundaryItem key={index} {...row} />
          ))}
        </AppViewWithErrorAndLoading>
      </AppView>
    </AppView>
  )
}

/** Column headers for one type of customer, such as business customers. */
function Group({ title }: { title: string }) {
  // A group takes 40% of the table and splits it into two halves, so each subheader is 20% wide,
  // the same as a cell in the rows below. The area column and two groups add up to 20 + 40 + 40 =
  // 100%.
  return (
    <AppView style={styles.group}>
      <Title text={title} />
      <AppView style={styles.row}>
        <Title style={styles.half} text={translate('boundary_sell_with_currency')} />
        <Title style={styles.half} text={translate('boundary_sell_without_currency')} />
      </AppView>
    </AppView>
  )
}

/**
 * The passed style comes last in the array, so a caller can override the centred text, as the area
 * column does to align left.
 */
function Title({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  return (
    <AppText boldOrLight="bold" role="columnheader" size="note" style={[styles.titleText, style]}>
      {text}
    </AppText>
  )
}

/**
 * The four values are matched to the headers by position: the first two fall under business
 * customers and the last two under individual customers. Reordering this array without the header
 * would put margins under the wrong title. Each value is formatted with at most 2 decimals, and
 * one that can't be parsed leaves an empty cell.
 */
function BoundaryItem({ area, khdnUsd, khdnForeignUsd, khcnUsd, khcnForeignUsd }: ExchangeOutput) {
  return (
    <AppView role="row" style={[styles.row, styles.item]}>
      <AppText boldOrLight="bold" role="cell" style={[styles.cell, styles.area]}>
        {area}
      </AppText>
      {[khdnUsd, khdnForeignUsd, khcnUsd, khcnForeignUsd].map((boundary, index) => (
        <AppText key={index} role="cell" style={styles.cell}>
          {formatFigure(boundary, 2)}
        </AppText>
      ))}
    </AppView>
  )
}

/**
 * Five cells of 20% fill a row. If a column is added, the widths of cell, group and half have to
 * change together. The area style must follow the cell style where both are used, because its left
 * alignment replaces the centring.
 */
const styles = StyleSheet.create({
  area: { paddingLeft: spacing.normal, textAlign: 'left' },
  cell: { paddingHorizontal: spacing.sm, textAlign: 'center', width: '20%' },
  group: { gap: spacing.xs, width: '40%' },
  half: { paddingHorizontal: spacing.sm, width: '50%' },
  header: { backgroundColor: colors.clearBlue, paddingVertical: spacing.sm },
  item: {
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    minHeight: sizes.touch,
    paddingVertical: spacing.sm,
  },
  row: { alignItems: 'center', flexDirection: 'row' },
  title: { paddingVertical: spacing.sm, textAlign: 'center' },
  titleText: { color: COLORS.labelTextColor, textAlign: 'center' },
})
