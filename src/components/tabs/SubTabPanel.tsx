import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { PullToRefresh } from '#/platform/input/pullToRefresh'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'

/** How the load of the content stands. */
export type LoadState = { loading: boolean; errorString: string; retryPress: () => void }

type Props = LoadState & {
  /** Says so under the children, which are then nothing but headers. */
  isEmpty?: boolean
  /** Of a card without content, where there is room for it. */
  boxHeight?: number
  /** What pulling the card down does. */
  onRefresh?: () => void
  /** For children that scroll by themselves: the card is no higher than its room. */
  scrollsInside?: boolean
  children?: ReactNode
}

/** A white card that scrolls under the pills of its tab. */
export function SubTabPanel({
  isEmpty,
  boxHeight = 450,
  onRefresh,
  scrollsInside,
  children,
  ...load
}: Props) {
  const hasContent = !load.loading && !load.errorString && !isEmpty
  return (
    <AppView style={[styles.panel, hasContent ? scrollsInside && styles.filling : { height: boxHeight }]}>
      <AppScrollView
        contentContainerStyle={hasContent ? scrollsInside && styles.room : styles.filling}
        refreshControl={onRefresh && <PullToRefresh onRefresh={onRefresh} refreshing={false} />}
      >
        <AppViewWithErrorAndLoading
          {...load}
          style={[styles.card, isEmpty && styles.filling, scrollsInside && styles.shrinking]}
          styleError={styles.box}
          styleLoading={styles.box}
        >
          {children}
          {isEmpty && (
            <AppView style={styles.box}>
              <AppText style={styles.empty}>{translate('no_data')}</AppText>
            </AppView>
          )}
        </AppViewWithErrorAndLoading>
      </AppScrollView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  box: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexGrow: 1,
    justifyContent: 'center',
    padding: spacing.normal,
  },
  card: { backgroundColor: colors.white, borderRadius: radii.card, overflow: 'hidden' },
  empty: { color: COLORS.labelTextColor, textAlign: 'center' },
  filling: { flexGrow: 1 },
  panel: { flexShrink: 1, marginTop: spacing.normal },
  // With less than this no line would be left under the titles, so that the whole card scrolls.
  room: { flex: 1, minHeight: 180 },
  shrinking: { flexShrink: 1 },
})
