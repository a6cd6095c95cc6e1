/*
 * Draws a bar with an optional picture, the title with an optional note below it, and a button
 * with a cross. The texts take all the room that is left, which keeps the cross at the right end.
 * The bar has a fixed height, with or without a note.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native'
import { translate } from '#/i18n/translate'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { AppImage } from './AppImage'
import { AppMaterialIcon } from './AppMaterialIcon'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'
import { AppView } from './AppView'

type Props = {
  /**
   * Announced as a header to screen readers; the note below it is plain text.
   */
  title: string
  /**
   * Fitted whole into a square as large as the close button, whatever its own proportions.
   */
  icon?: ImageSourcePropType
  /** A line under the title. */
  note?: string
  /** Runs before the panel closes. */
  onClose?: () => void
}

/** On top of a panel beside the utility drawer; its cross closes the drawer as well. */
export function PanelHeader({ title, icon, note, onClose }: Props) {
  const navigation = useAppNavigation()
  // `onClose` comes first, so it still runs while the panel is the current place. Its result isn't
  // awaited: work that it starts asynchronously goes on after the navigation to `AppTab`.
  const close = () => {
    onClose?.()
    navigation.navigate('AppTab')
  }
  return (
    <AppView style={styles.bar}>
      {icon && <AppImage resizeMode="contain" source={icon} style={styles.icon} />}
      <AppView style={styles.texts}>
        <AppText accessibilityRole="header" boldOrLight="bold" size="heading">
          {title}
        </AppText>
        {note && (
          <AppText size="note" style={styles.note}>
            {note}
          </AppText>
        )}
      </AppView>
      <AppTouchableOpacity accessibilityLabel={translate('close')} onPress={close} style={styles.close}>
        <AppMaterialIcon color={colors.black} name="close" size={sizes.iconLarge} />
      </AppTouchableOpacity>
    </AppView>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.md,
    height: sizes.appHeader,
    paddingHorizontal: spacing.normal,
  },
  close: {
    alignItems: 'center',
    backgroundColor: colors.clearBlue,
    borderRadius: radii.control,
    height: sizes.touch,
    justifyContent: 'center',
    width: sizes.touch,
  },
  icon: { height: sizes.touch, width: sizes.touch },
  note: { color: COLORS.labelTextColor },
  texts: { flex: 1 },
})
