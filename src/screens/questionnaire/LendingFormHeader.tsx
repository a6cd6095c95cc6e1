/*
 * Lays out the back button, the title and the passed buttons in one row. It knows nothing about
 * roles or status: the caller decides which buttons to pass, and without any the row ends with the
 * title.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'

/** Header of the questionnaire with a back button, the title, and the action buttons passed as `children`. */
export function LendingFormHeader({ children }: { children?: ReactNode }) {
  // Goes back at once, without asking for confirmation or saving a draft.
  const { goBack } = useAppNavigation()
  return (
    <AppView style={styles.bar}>
      <AppButton icon="arrow-left" mode="plain" onPress={goBack} style={styles.back}>
        {translate('back')}
      </AppButton>
      <AppText boldOrLight="bold" role="heading" size="heading" style={styles.title}>
        Bảng hỏi
      </AppText>
      {children}
    </AppView>
  )
}

/**
 * The title takes up the free width, which pushes the action buttons to the right edge whatever
 * their number.
 */
const styles = StyleSheet.create({
  back: { backgroundColor: colors.white, paddingHorizontal: spacing.md },
  bar: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  title: { flex: 1, marginLeft: spacing.sm },
})
