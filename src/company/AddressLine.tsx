import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { translate } from '#/i18n/translate'
import { COLORS, spacing } from '#/theme/tokens'

/** Row with a company's address, aligned with the `DetailColumns` above it. */
export function AddressLine({ address }: { address?: string | null }) {
  return (
    <AppView style={styles.line}>
      <AppText boldOrLight="light" style={styles.label}>
        {translate('address')}
      </AppText>
      <AppText boldOrLight="bold" style={styles.address}>
        {address}
      </AppText>
    </AppView>
  )
}

const styles = StyleSheet.create({
  address: { flex: 3 },
  label: { color: COLORS.labelTextColor, flex: 1 },
  line: { flexDirection: 'row', paddingHorizontal: spacing.normal, paddingVertical: spacing.sm },
})
