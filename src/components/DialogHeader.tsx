/*
 * Lays out the title bar of a dialog: the title, an optional component beside it, and a cross. The
 * cross exists only when onClose is given, so a dialog that must be answered by its buttons simply
 * passes none.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { translate } from '#/i18n/translate'
import { borders, colors, spacing } from '#/theme/tokens'
import { AppButton } from './AppButton'
import { AppText } from './AppText'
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
        <AppButton
          accessibilityLabel={translate('close')}
          color={colors.black}
          icon="close"
          mode="plain"
          onPress={onClose}
        />
      )}
    </AppView>
  )
}

/**
 * The title's text is drawn even when there is no title, and its flex: 1 then still fills the bar
 * and holds the cross at the right end.
 */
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
  title: { flex: 1, paddingVertical: spacing.sm },
})
