/*
 * Lays out the bar at the top of a screen: the title, then any buttons handed in as children, then
 * the cross that leaves. The cross runs the caller's function if there is one and otherwise goes
 * back in the navigation.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { translate } from '#/i18n/translate'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { AppMaterialIcon } from './AppMaterialIcon'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'
import { AppView } from './AppView'

type Props = {
  title: string
  /** What the cross does; without it the screen closes. */
  callBack?: () => void
  /** Buttons between the two. */
  children?: ReactNode
}

/** Title and cross on top of a screen that opens over the tabs. */
export function DetailHeader({ title, callBack, children }: Props) {
  // A given callBack takes the place of goBack and does not run before it, so a caller that passes
  // one has to leave the screen itself if it is to close.
  const navigation = useAppNavigation()
  return (
    <AppView style={styles.bar}>
      <AppText accessibilityRole="header" boldOrLight="bold" size="heading" style={styles.title}>
        {title}
      </AppText>
      {children}
      <AppTouchableOpacity
        accessibilityLabel={translate('close')}
        onPress={callBack ?? navigation.goBack}
        style={styles.close}
      >
        <AppMaterialIcon color={colors.black} name="close" size={sizes.iconLarge} />
      </AppTouchableOpacity>
    </AppView>
  )
}

/**
 * The title's flex: 1 keeps the buttons and the cross at the right end, however short the title
 * is.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal },
  close: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.control,
    height: sizes.touch,
    justifyContent: 'center',
    width: sizes.touch,
  },
  title: { flex: 1 },
})
