/*
 * Shows a card with a "coming soon" text and the name of the current route. Because the name comes
 * from the route and not from a prop, the same component can be registered for several routes.
 * Depending on the navigator around it, it also offers a button to close it.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/AppMaterialIcon'
import { AppText } from '#/components/AppText'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { AppView } from '#/components/AppView'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'

/** Stands where a screen is still to come, and says so. */
export function NotBuiltYet() {
  // This is the name under which the route is registered, so it isn't translated.
  const { name } = useRoute()
  const navigation = useNavigation()
  // A tab is left through the tab bar, so it needs no close button. In any other navigator, or if
  // there is no state yet, the button is shown and goes back.
  const isTab = navigation.getState()?.type === 'tab'
  return (
    <AppView style={styles.screen}>
      <AppView style={styles.card}>
        <AppMaterialIcon name="hammer-wrench" size={48} color={colors.lightBlue} />
        <AppText size="heading" boldOrLight="bold">
          {translate('coming_soon')}
        </AppText>
        <AppText style={styles.name}>{name}</AppText>
        {!isTab && (
          <AppTouchableOpacity style={styles.back} onPress={() => navigation.goBack()}>
            <AppText boldOrLight="bold" style={styles.backLabel}>
              {translate('close')}
            </AppText>
          </AppTouchableOpacity>
        )}
      </AppView>
    </AppView>
  )
}

/**
 * `flex: 1` on both the screen and the card makes the card fill everything but the padding.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, padding: spacing.normal, backgroundColor: colors.clearBlue },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    borderRadius: radii.card,
    backgroundColor: colors.white,
  },
  name: { color: COLORS.labelTextColor },
  back: { minHeight: 40, justifyContent: 'center', paddingHorizontal: spacing.lg },
  backLabel: { color: colors.primary },
})
