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

/** On top of a tool that the utility drawer has opened: back to the drawer, or close both. */
export function ToolHeader({ title, icon, iconSize }: Props) {
  const navigation = useAppNavigation()
  const backAction = () => {
    // Opened by its address, the tool has no drawer beneath: then the drawer takes its place.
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
