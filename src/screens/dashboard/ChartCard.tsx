import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CardTitle } from '#/components/cards/CardTitle'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { ChartBody } from './ChartBody'

type Props = ComponentProps<typeof ChartBody> & {
  title: string
  /** Stands at the end of the title's line. */
  badge?: ReactNode
  /** Menus below the title, which narrow the chart. */
  menus?: ReactNode
  /** Cards in one row share it, so that their charts line up. */
  headerHeight?: number
}

/** A chart under its title; it shares a row's width with its neighbours. `children` are the chart and its legend. */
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
