import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { colors, radii, spacing } from '#/theme/tokens'

/** Content of a tab on the coaching screen. The loading indicator and errors appear on a white card. */
export function CoachingPage(props: ComponentProps<typeof AppViewWithErrorAndLoading>) {
  return (
    <AppViewWithErrorAndLoading
      {...props}
      style={[styles.page, styles.content]}
      styleError={[styles.page, styles.card]}
      styleLoading={[styles.page, styles.card]}
    />
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: radii.card },
  content: { gap: spacing.normal },
  page: { flex: 1, marginBottom: spacing.normal, marginHorizontal: spacing.normal },
})
