/*
 * Shows its children in a scrolling card, or the loading or error state in their place. When there
 * are no data the children stay and a "no data" box follows them, so table headers remain visible.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppScrollView } from '#/components/AppScrollView'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'

type Props = {
  loading: boolean
  errorString: string
  retryPress: () => void
  /** Says so under the children, which are then nothing but headers. */
  isEmpty: boolean
  children: ReactNode
}

/** A white card that scrolls under the pills. */
export function RiskPanel({ isEmpty, children, ...load }: Props) {
  // `load` holds what is left of the props: `loading`, `errorString` and `retryPress`.
  return (
    <AppScrollView style={styles.panel}>
      <AppViewWithErrorAndLoading
        {...load}
        style={styles.card}
        styleLoading={styles.box}
        styleError={styles.box}
      >
        {children}
        {isEmpty && (
          <AppView style={styles.box}>
            <AppText style={styles.empty}>{translate('no_data')}</AppText>
          </AppView>
        )}
      </AppViewWithErrorAndLoading>
    </AppScrollView>
  )
}

/**
 * One `box` style serves loading, error and empty, which keeps their heights equal. `overflow:
 * 'hidden'` clips the children to the card's rounded corners.
 */
const styles = StyleSheet.create({
  panel: { marginTop: spacing.normal },
  card: { borderRadius: radii.card, backgroundColor: colors.white, overflow: 'hidden' },
  box: { height: 450, justifyContent: 'center', borderRadius: radii.card, backgroundColor: colors.white },
  empty: { color: COLORS.labelTextColor, textAlign: 'center' },
})
