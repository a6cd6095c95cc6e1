/*
 * Picks the icon buttons for one request from its status and the user's relation to it. An own
 * request can be edited in status 0 or 4 and deleted in status 0; a manager can approve one in
 * status 1. In other cases the row stays empty.
 */
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { AppView } from '#/components/AppView'
import { useAppUser } from '#/session/AppUserProvider'
import { colors, sizes } from '#/theme/tokens'
import type { CardRegistrationRow } from './upgradeCardTypes'

type Props = {
  item: CardRegistrationRow
  /** Whether the user is a manager. */
  isCBQL: boolean
  /**
   * The callbacks get no information about the row, so the parent must bind them to `item`.
   */
  onEdit: () => void
  onDelete: () => void
  onApprove: () => void
}

/** What the user can do with a request: the RM with an own one, a manager with one that waits. */
export function CardRowActions({ item, isCBQL, onEdit, onDelete, onApprove }: Props) {
  const { rmCode, status, code } = item
  const user = useAppUser().getBasiclUserLoginInfo()
  // The first check matters when both codes are missing: undefined would equal undefined, and the
  // request would count as the user's own.
  const isOwn = !!rmCode && rmCode === user?.code
  return (
    <AppView style={styles.row}>
      {isOwn && (status === 0 || status === 4) && (
        <AppButton
          accessibilityLabel={`Chỉnh sửa ${code}`}
          color={colors.primaryBlue}
          icon="pencil-outline"
          iconSize={sizes.icon}
          mode="plain"
          onPress={onEdit}
        />
      )}
      {isOwn && status === 0 && (
        <AppButton
          accessibilityLabel={`Xoá ${code}`}
          color={colors.red}
          icon="delete-outline"
          iconSize={sizes.icon}
          mode="plain"
          onPress={onDelete}
        />
      )}
      {isCBQL && status === 1 && (
        <AppButton
          accessibilityLabel={`Phê duyệt ${code}`}
          color={colors.primaryBlue}
          icon="check-all"
          iconSize={sizes.icon}
          mode="plain"
          onPress={onApprove}
        />
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
