import { StyleSheet } from 'react-native'
import { AppAutoHeightWebView } from '#/components/AppAutoHeightWebView'
import { AppCollapsible } from '#/components/AppCollapsible'
import { AppMaterialIcon } from '#/components/AppMaterialIcon'
import { AppText } from '#/components/AppText'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { AppView } from '#/components/AppView'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { insideRing } from '#/theme/insideRing'
import { colors, radii, sizes, spacing } from '#/theme/tokens'

type Props = {
  title: string
  html?: string
  loading: boolean
  errorString: string
  retryPress: () => void
  isFolded: boolean
  onPress: () => void
  /** Runs once the section has opened or closed. */
  onPressExpand?: () => void
}

/** A text of the bank that folds away under its title. */
export function InterbankTemplate(props: Props) {
  const { title, html = '', loading, errorString, retryPress, isFolded, onPress, onPressExpand } = props
  return (
    <AppView style={styles.section}>
      <AppTouchableOpacity aria-expanded={!isFolded} onPress={onPress} style={[styles.bar, insideRing]}>
        <AppText boldOrLight="bold" style={styles.title}>
          {title}
        </AppText>
        <AppMaterialIcon name={isFolded ? 'chevron-up' : 'chevron-down'} size={sizes.iconLarge} />
      </AppTouchableOpacity>
      <AppCollapsible collapsed={isFolded} onAnimationEnd={onPressExpand}>
        <AppViewWithErrorAndLoading
          errorString={errorString}
          isNodata={!html}
          loading={loading}
          retryPress={retryPress}
          style={styles.text}
        >
          <AppAutoHeightWebView scrollEnabled={false} source={{ html }} />
        </AppViewWithErrorAndLoading>
      </AppCollapsible>
    </AppView>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.clearBlue,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: spacing.xxl,
    paddingHorizontal: spacing.normal,
  },
  section: { borderRadius: radii.card, overflow: 'hidden' },
  text: { paddingHorizontal: spacing.normal, paddingTop: spacing.sm },
  title: { flex: 1 },
})
