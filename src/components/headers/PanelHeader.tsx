/*
 * Draws a header row with an optional icon, a title above an optional note, and a close button.
 * Closing runs the caller's hook first and then navigates to a fixed destination, so the caller
 * only needs to add its own cleanup. The row has a set height and a thin line at its bottom edge.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { translate } from '#/i18n/translate'
import { borders, COLORS, colors, sizes, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'

type Props = {
  title: string
  icon?: ImageSourcePropType
  /** Small text below the title. */
  note?: string
  /** Called when the close button is pressed, before the panel closes. */
  onClose?: () => void
}

/** Header of a panel beside the utility drawer. Its close button also closes the drawer. */
export function PanelHeader({ title, icon, note, onClose }: Props) {
  const navigation = useAppNavigation()
  const close = () => {
    onClose?.()
    // Names its destination instead of using `goBack`, which would only return to the previous
    // screen, and that can be the drawer.
    navigation.navigate('AppTab')
  }
  return (
    <AppView style={styles.bar}>
      {icon && <AppImage resizeMode="contain" source={icon} style={styles.icon} />}
      <AppView style={styles.texts}>
        <AppText boldOrLight="bold" role="heading" size="heading">
          {title}
        </AppText>
        {note && (
          <AppText size="note" style={styles.note}>
            {note}
          </AppText>
        )}
      </AppView>
      <AppButton
        accessibilityLabel={translate('close')}
        color={colors.black}
        icon="close"
        mode="plain"
        onPress={close}
        style={styles.close}
      />
    </AppView>
  )
}

/**
 * `texts` takes the free width, so the close button stays at the right end and a long title or
 * note wraps beside it.
 */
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
  close: { backgroundColor: colors.clearBlue },
  icon: { height: sizes.touch, width: sizes.touch },
  note: { color: COLORS.labelTextColor },
  texts: { flex: 1 },
})
