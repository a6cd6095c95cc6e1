/*
 * Shows the user's card and the title of the current tab in a bar coloured by the theme.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppUserInfoCard } from '#/screens/overlay/AppUserInfoCard'
import { useTheme } from '#/theme/ThemeProvider'
import { sizes, spacing } from '#/theme/tokens'

/**
 * `title` comes from the options of the tab. If it is missing, the heading stays empty but the bar
 * keeps its height.
 */
export function ShellHeader({ title }: { title?: string }) {
  const { frame } = useTheme()
  return (
    <AppView style={[styles.header, { backgroundColor: frame.background, borderColor: frame.rule }]}>
      <AppView style={[styles.card, { borderColor: frame.rule }]}>
        <AppUserInfoCard />
      </AppView>
      <AppText size="heading" boldOrLight="bold" role="heading" style={{ color: frame.text }}>
        {title}
      </AppText>
    </AppView>
  )
}

/**
 * Sets only the border widths. Their colour depends on the theme, so it is added during rendering.
 */
const styles = StyleSheet.create({
  header: {
    height: sizes.appHeader,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    borderBottomWidth: 1,
  },
  card: { borderRightWidth: 1 },
})
