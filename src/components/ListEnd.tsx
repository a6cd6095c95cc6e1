/*
 * Draws the last row of a paged list from the `MoreRows` it is handed: a spinner while loading,
 * the error with a retry button when there is one, or nothing. It keeps no state of its own; the
 * retry goes straight back to `more.retryPress`.
 */
import { StyleSheet } from 'react-native'
import type { MoreRows } from '#/api/usePagedList'
import { translate } from '#/i18n/translate'
import { COLORS, colors, sizes, spacing } from '#/theme/tokens'
import { AppButton } from './AppButton'
import { AppLoadingIndicator } from './AppLoadingIndicator'
import { AppText } from './AppText'
import { AppView } from './AppView'

/** How the next page stands. It is always there: one that came and went would report the end of the list again. */
export function ListEnd({ more }: { more: MoreRows }) {
  // The two conditions are independent, and an empty `errorString` means no error. The row's fixed
  // height stays the same in each case, so the list doesn't change its length when the spinner
  // comes or goes.
  return (
    <AppView style={styles.end}>
      {more.loading && <AppLoadingIndicator size={20} />}
      {more.errorString !== '' && (
        <>
          <AppText accessibilityLiveRegion="polite" numberOfLines={2} style={styles.text}>
            {more.errorString}
          </AppText>
          <AppButton color={colors.primaryBlue} icon="undo" mode="plain" onPress={more.retryPress}>
            {translate('retry')}
          </AppButton>
        </>
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  end: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    height: sizes.touch,
    justifyContent: 'center',
    paddingHorizontal: spacing.normal,
  },
  text: { color: COLORS.labelTextColor, flexShrink: 1 },
})
