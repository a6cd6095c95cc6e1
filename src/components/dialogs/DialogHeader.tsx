import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { CardTitle } from '#/components/cards/CardTitle'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'

type Props = { title?: string; rightComp?: ReactNode; onClose?: () => void }

/** Title bar of a dialog or menu, with an optional close button. */
export function DialogHeader({ title = '', rightComp, onClose }: Props) {
  const end = (
    <>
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
    </>
  )
  return <CardTitle badge={end} style={styles.bar} title={title} />
}

const styles = StyleSheet.create({ bar: { minHeight: 57, paddingRight: spacing.sm } })
