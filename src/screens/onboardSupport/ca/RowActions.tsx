import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { AppView } from '#/components/AppView'
import { colors, sizes } from '#/theme/tokens'

/** What can be done with one row of a table: edit the list, or take the row out of it. */
export function RowActions({
  name,
  onEdit,
  onDelete,
}: {
  name: string
  onEdit: () => void
  onDelete: () => void
}) {
  return (
    <AppView style={styles.row}>
      <AppButton
        accessibilityLabel={`Chỉnh sửa ${name}`}
        icon="pencil-outline"
        iconSize={sizes.icon}
        mode="plain"
        onPress={onEdit}
      />
      <AppButton
        accessibilityLabel={`Xoá ${name}`}
        color={colors.red}
        icon="delete-outline"
        iconSize={sizes.icon}
        mode="plain"
        onPress={onDelete}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
