import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { colors, sizes } from '#/theme/tokens'
import { AppButton } from './AppButton'

type Props = {
  /** Identifies the row for screen readers, for example by its phone number. */
  name: string
  onEdit?: (() => void) | false
  onDelete?: (() => void) | false
  onApprove?: (() => void) | false
}

/** Icon buttons that edit, delete or approve a table row. A button is only shown if its handler is set. */
export function RowActions({ name, onEdit, onDelete, onApprove }: Props) {
  const actions = [
    { text: 'Chỉnh sửa', icon: 'pencil-outline', color: colors.primaryBlue, onPress: onEdit },
    { text: 'Xoá', icon: 'delete-outline', color: colors.red, onPress: onDelete },
    { text: 'Phê duyệt', icon: 'check-all', color: colors.primaryBlue, onPress: onApprove },
  ] as const
  return (
    <AppView style={styles.row}>
      {actions.map(
        ({ text, icon, color, onPress }) =>
          onPress && (
            <AppButton
              accessibilityLabel={`${text} ${name}`}
              color={color}
              icon={icon}
              iconSize={sizes.icon}
              key={icon}
              mode="plain"
              onPress={onPress}
            />
          ),
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
