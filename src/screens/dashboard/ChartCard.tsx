import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CardTitle } from '#/components/cards/CardTitle'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { ChartBody } from './ChartBody'

type Props = ComponentProps<typeof ChartBody> & {
  title: string
  /** Rendered at the end of the title's line. */
  badge?: ReactNode
  /** Fields below the title that filter this chart. */
  menus?: ReactNode
  /** Minimum height of the header. Use the same value for all cards in a row to align their charts. */
  headerHeight?: number
}

/** Card with a title and a chart or numbers. Cards in the same row are equally wide. */
export function ChartCard({ title, badge, menus, headerHeight, ...body }: Props) {
  return (
    <AppView style={styles.card}>
      <AppView style={[styles.header, { minHeight: headerHeight }]}>
        <CardTitle badge={badge} style={styles.title} title={title} />
        {menus}
      </AppView>
      <AppView style={styles.body}>
        <ChartBody {...body} />
      </AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  body: { padding: spacing.normal },
  card: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 },
  header: { borderBottomColor: colors.borderGrey, borderBottomWidth: borders.thin },
  title: { borderBottomWidth: 0, minHeight: 56 },
})
