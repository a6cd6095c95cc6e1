import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CardTitle } from '#/components/cards/CardTitle'
import { DetailColumns, type DetailItem } from '#/components/cards/GeneralDetailItem'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { colors, radii, spacing } from '#/theme/tokens'

type Props = {
  title: string
  /** Stands at the end of the title's line. */
  badge?: ReactNode
  columns: DetailItem[][]
  /** Shows every line, else only the first two of each column. */
  isOpen: boolean
  /** Follows the lines of the open card. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

const SHORT = 2

/** What is known of a company, in short or in full. */
export function CompanyCard({ title, badge, columns, isOpen, children, style }: Props) {
  return (
    <AppView style={[styles.card, style]}>
      <CardTitle badge={badge} title={title} />
      <AppView style={styles.lines}>
        <DetailColumns columns={columns.map(items => items.slice(0, SHORT))} />
        <AppCollapsible collapsed={!isOpen}>
          <DetailColumns columns={columns.map(items => items.slice(SHORT))} />
          {children}
        </AppCollapsible>
      </AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: radii.card },
  lines: { paddingVertical: spacing.sm },
})
