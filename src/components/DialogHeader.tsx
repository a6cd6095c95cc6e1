import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { translate } from '#/i18n/translate'
import { borders, colors, sizes, spacing } from '#/theme/tokens'
import { AppMaterialIcon } from './AppMaterialIcon'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'
import { AppView } from './AppView'

type Props = { title?: string; rightComp?: ReactNode; onClose?: () => void }

/** Title and cross over a thin line, on top of every dialog. */
export function DialogHeader({ title, rightComp, onClose }: Props) {
  return (
    <AppView style={styles.bar}>
      <AppText boldOrLight="bold" role="heading" size="heading" style={styles.title}>
        {title}
      </AppText>
      {rightComp}
      {onClose && (
        <AppTouchableOpacity accessibilityLabel={translate('close')} onPress={onClose} style={styles.close}>
          <AppMaterialIcon color={colors.black} name="close" size={sizes.iconLarge} />
        </AppTouchableOpacity>
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingLeft: spacing.normal,
    paddingRight: spacing.sm,
    paddingVertical: spacing.sm,
  },
  close: { alignItems: 'center', height: sizes.touch, justifyContent: 'center', width: sizes.touch },
  title: { flex: 1, paddingVertical: spacing.sm },
})
