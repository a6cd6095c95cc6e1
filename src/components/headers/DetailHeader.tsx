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
  /** What the cross does; without it the screen closes. */
  callBack?: () => void
  /** Buttons between the two. */
  children?: ReactNode
}

/** Title and cross on top of a screen that opens over the tabs. */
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
