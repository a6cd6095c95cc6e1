import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'

type Props = {
  title?: string
  /** Called by the close button. If omitted, the button closes the screen. */
  callBack?: () => void
  /** Buttons between the title and the close button. */
  children?: ReactNode
}

/** Screen header with a title and a close button. */
export function DetailHeader({ title, callBack, children }: Props) {
  const navigation = useAppNavigation()
  return (
    <AppView style={styles.bar}>
      <AppText boldOrLight="bold" role={title ? 'heading' : undefined} size="heading" style={styles.title}>
        {title}
      </AppText>
      {children}
      <AppButton
        accessibilityLabel={translate('close')}
        color={colors.black}
        icon="close"
        mode="plain"
        onPress={callBack ?? navigation.goBack}
        style={styles.close}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal },
  close: { backgroundColor: colors.white },
  title: { flex: 1 },
})
