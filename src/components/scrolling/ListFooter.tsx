import { StyleSheet } from 'react-native'
import type { MoreRows } from '#/api/usePagedList'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { translate } from '#/i18n/translate'
import { COLORS, colors, sizes, spacing } from '#/theme/tokens'

/**
 * Last line of a list. Shows a spinner while more results load, and an error if that fails. Its height is
 * fixed, because a change could trigger `onEndReached` again.
 */
export function ListFooter({ more }: { more: MoreRows }) {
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
