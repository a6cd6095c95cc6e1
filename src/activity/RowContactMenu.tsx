import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { IconSquare } from '#/components/buttons/IconSquare'
import { AnchoredMenu } from '#/components/menus/AnchoredMenu'
import { colors } from '#/theme/tokens'
import type { ActivityOwner } from './activityTypes'
import { ContactActions, type ContactProps } from './ContactActions'
import { useContactPoints } from './useContactPoints'

type Props = ContactProps & {
  /** Customer or lead whose contact persons are listed. Defaults to `owner`. */
  contactsOf?: ActivityOwner
  /** Permission for loading the contact persons. Defaults to the permission to view customers or leads. */
  permission?: string
}

/** Menu in a table row, for contacting the row's customer or lead. */
export function RowContactMenu({ contactsOf, permission, ...party }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const contacts = useContactPoints(contactsOf ?? party.owner, permission)
  const close = () => setIsOpen(false)
  return (
    <AnchoredMenu
      accessibilityLabel={`Liên hệ ${party.name ?? ''}`}
      onClose={close}
      onOpen={() => setIsOpen(true)}
      open={isOpen}
      style={styles.menu}
      trigger={<IconSquare color={colors.black} name="dots-vertical" style={styles.trigger} />}
    >
      <ContactActions {...party} {...contacts} listsBelow onLeave={close} />
    </AnchoredMenu>
  )
}

const styles = StyleSheet.create({
  menu: { padding: 5 },
  trigger: { backgroundColor: colors.clearBlue },
})
