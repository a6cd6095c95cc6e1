import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { colors, radii } from '#/theme/tokens'
import { AppLoadingIndicator } from './AppLoadingIndicator'

/** Covers its parent with a spinner that also blocks taps. */
export function LoadingCalendar() {
  return (
    <AppView style={styles.cover}>
      <AppLoadingIndicator color={colors.primaryBlue} size="large" />
    </AppView>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: `${colors.black}20`,
    borderRadius: radii.card,
    justifyContent: 'center',
    zIndex: 999999,
  },
})
