/*
 * Fills a route with a card that says the screen is coming soon and shows the route's name as the
 * navigator knows it, untranslated. It takes no props: name and surroundings come from the
 * navigation hooks, so it must be rendered inside a screen of a navigator.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'
import { AppButton } from './AppButton'
import { AppMaterialIcon } from './AppMaterialIcon'
import { AppText } from './AppText'
import { AppView } from './AppView'

/** Stands where a screen is still to come, and says so. */
export function NotBuiltYet() {
  const { name } = useRoute()
  const navigation = useNavigation()
  // Only a route directly in a tab navigator goes without the close button, as the user leaves it
  // by choosing another tab. Without a state the type is undefined, which counts as no tab, and
  // the button shows.
  const isTab = navigation.getState()?.type === 'tab'
  return (
    <AppView style={styles.screen}>
      <AppView style={styles.card}>
        <AppMaterialIcon color={colors.lightBlue} name="hammer-wrench" size={48} />
        <AppText boldOrLight="bold" size="heading">
          {translate('coming_soon')}
        </AppText>
        <AppText style={styles.name}>{name}</AppText>
        {!isTab && (
          <AppButton mode="plain" onPress={() => navigation.goBack()}>
            {translate('close')}
          </AppButton>
        )}
      </AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flex: 1,
    gap: spacing.sm,
    justifyContent: 'center',
  },
  name: { color: COLORS.labelTextColor },
  screen: { backgroundColor: colors.clearBlue, flex: 1, padding: spacing.normal },
})
