import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CardTitle } from '#/components/cards/CardTitle'
import { DetailColumns, type DetailItem } from '#/components/cards/GeneralDetailItem'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { colors, radii, spacing } from '#/theme/tokens'

type Props = {
  title: string
  /** Element at the right end of the title bar. */
  badge?: ReactNode
  columns: DetailItem[][]
  /** If false, only the first two rows of each column are shown. */
  isOpen: boolean
  /** Content after the rows, only visible while the card is open. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

const COLLAPSED_ROWS = 2

/** Card with the details of a company or an opportunity. Can be collapsed to two rows. */
export function CompanyCard({ title, badge, columns, isOpen, children, style }: Props) {
  return (
    <AppView style={[styles.card, style]}>
      <CardTitle badge={badge} title={title} />
      <AppView style={styles.lines}>
        <DetailColumns columns={columns.map(items => items.slice(0, COLLAPSED_ROWS))} />
        <AppCollapsible collapsed={!isOpen}>
          <DetailColumns columns={columns.map(items => items.slice(COLLAPSED_ROWS))} />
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
