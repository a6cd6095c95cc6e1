import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { useAppSelector } from '#/store/hooks'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { statusOf } from './supportCodes'

/** Card with the status of the support request. `children` are shown next to the status. */
export function StatusCard({ children }: { children: ReactNode }) {
  const { text, color } = statusOf(
    useAppSelector(state => state.onboardSupportState.requestSupportInfo.status),
  )
  return (
    <AppView style={styles.card}>
      <AppText boldOrLight="bold" style={styles.label}>
        Trạng thái:
      </AppText>
      <AppText boldOrLight="bold" style={[styles.status, { color }]}>
        {text}
      </AppText>
      {children}
    </AppView>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: sizes.touch + 2 * spacing.normal,
    padding: spacing.normal,
  },
  label: { flexShrink: 0 },
  status: { flexGrow: 1, flexShrink: 0 },
})
