/*
 * Renders a title bar that toggles a collapsible area with an HTML text in a web view. The section
 * holds no state of its own: a press only calls the owner, and the area opens or closes when the
 * owner passes a new flag. The loading, error and no-data states appear inside the collapsible
 * area, so they are hidden while it is collapsed.
 */
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppAutoHeightWebView } from '#/components/cards/AppAutoHeightWebView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { colors, radii, sizes, spacing } from '#/theme/tokens'

/**
 * The load fields come from a load that two sections share, so a retry in either one reloads the
 * texts of both.
 */
type Props = {
  title: string
  /**
   * Undefined until the texts have loaded, or if the response has no text for this section.
   */
  html?: string
  loading: boolean
  errorString: string
  retryPress: () => void
  /**
   * Owned by the caller, which has to flip it in response to onPress.
   */
  isCollapsed: boolean
  onPress: () => void
  /** Called after the section has expanded or collapsed. */
  onPressExpand?: () => void
}

/** Collapsible section with an HTML text from the bank. */
export function InterbankTemplate(props: Props) {
  // The default turns a missing text into an empty string, so both a missing and an empty text
  // count as no data, and the web view's source is always a string.
  const { title, html = '', loading, errorString, retryPress, isCollapsed, onPress, onPressExpand } = props
  return (
    <AppView style={styles.section}>
      <AppTouchableOpacity
        aria-expanded={!isCollapsed}
        onPress={onPress}
        style={[styles.bar, innerFocusRing]}
      >
        <AppText boldOrLight="bold" style={styles.title}>
          {title}
        </AppText>
        <AppMaterialIcon name={isCollapsed ? 'chevron-up' : 'chevron-down'} size={sizes.iconLarge} />
      </AppTouchableOpacity>
      <AppCollapsible collapsed={isCollapsed} onAnimationEnd={onPressExpand}>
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

/**
 * The hidden overflow clips the bar's background to the rounded corners of the section.
 */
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
