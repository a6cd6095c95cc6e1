import { StackActions } from '@react-navigation/native'
import { type ImageSourcePropType, StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import type { MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { translate } from '#/i18n/translate'
import { borders, colors, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { useScreenBackKey } from '#/utils/useScreenBackKey'

type Props = { title: string; icon: ImageSourcePropType; iconSize: number }

/**
 * Header of a screen that was opened from the utility drawer. The back button returns to the drawer. The
 * close button closes both the screen and the drawer.
 */
export function ToolHeader({ title, icon, iconSize }: Props) {
  const navigation = useAppNavigation()
  const backAction = () => {
    // Unlike `goBack`, `popTo` shows the drawer ("Overlay") even if this screen was opened by its URL.
    navigation.dispatch(StackActions.popTo('Overlay'))
    return true
  }
  useScreenBackKey(backAction)
  return (
    <AppView style={styles.bar}>
      <Control icon="arrow-left" label={translate('back')} onPress={backAction} />
      <AppImage resizeMode="contain" source={icon} style={{ height: iconSize, width: iconSize }} />
      <AppText boldOrLight="bold" role="heading" size="header" style={styles.title}>
        {title}
      </AppText>
      <Control icon="close" label={translate('close')} onPress={() => navigation.navigate('AppTab')} />
    </AppView>
  )
}

function Control({ icon, label, onPress }: { icon: MaterialIconName; label: string; onPress: () => void }) {
  return (
    <AppButton
      accessibilityLabel={label}
      color={colors.black}
      icon={icon}
      mode="plain"
      onPress={onPress}
      style={styles.control}
    />
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.normal,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
  control: { backgroundColor: colors.clearBlue },
  title: { flex: 1, textAlign: 'center' },
})
