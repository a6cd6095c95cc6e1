import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { PullToRefresh } from '#/platform/input/pullToRefresh'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'

export type LoadState = { loading: boolean; errorString: string; retryPress: () => void }

type Props = LoadState & {
  /** If true, shows "no data" below the children, for example below a title and a table header. */
  isEmpty?: boolean
  /** Height of the card while it has no content. */
  boxHeight?: number
  /** Called by pull-to-refresh. */
  onRefresh?: () => void
  /** Set this if the children contain their own vertical scroll view. */
  scrollsInside?: boolean
  children?: ReactNode
}

/** White card below a sub-tab bar, with loading, error and empty states. */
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
  // Leaves room for the table's header and a few rows.
  room: { flex: 1, minHeight: 180 },
  shrinking: { flexShrink: 1 },
})
