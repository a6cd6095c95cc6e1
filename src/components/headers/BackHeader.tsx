import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'

type Props = {
  title: string
  /** Shows the title in regular instead of bold type. */
  plain?: boolean
  /** Called when the back button is pressed, before the screen closes. */
  onBack?: () => void
  /** Buttons at the right end of the header. */
  children?: ReactNode
}

/** Screen header with a "QUAY LẠI" (back) button and a title. */
export function BackHeader({ title, plain, onBack, children }: Props) {
  const navigation = useAppNavigation()
  const leave = () => {
    onBack?.()
    navigation.goBack()
  }
  return (
    <AppView style={styles.bar}>
      <AppButton icon="arrow-left" onPress={leave} style={styles.back}>
        QUAY LẠI
      </AppButton>
      <AppView style={styles.menu}>
        <AppMaterialIcon color={colors.black} name="menu" size={sizes.iconLarge} />
      </AppView>
      <AppText boldOrLight={plain ? undefined : 'bold'} role="heading" size="heading" style={styles.title}>
        {title}
      </AppText>
      {children}
    </AppView>
  )
}

const styles = StyleSheet.create({
  back: { backgroundColor: colors.primaryBlue, borderRadius: 10, paddingHorizontal: spacing.md },
  bar: { alignItems: 'center', flexDirection: 'row', gap: 20 },
  menu: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.menu,
    height: sizes.touch,
    justifyContent: 'center',
    width: sizes.touch,
  },
  title: { flex: 1 },
})
