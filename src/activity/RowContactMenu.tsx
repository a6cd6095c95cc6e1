import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { IconSquare } from '#/components/buttons/IconSquare'
import { AnchoredMenu } from '#/components/menus/AnchoredMenu'
import { colors } from '#/theme/tokens'
import type { ActivityOwner } from './activityTypes'
import { ContactActions, type ContactProps } from './ContactActions'
import { useContactPoints } from './useContactPoints'

type Props = ContactProps & {
  /** Whose contact persons are offered, where those are not the owner's. */
  contactsOf?: ActivityOwner
  /** The permission to see them, where it is not the general one for customers or leads. */
  permission?: string
}

/** The last cell of a row: reaches the row's customer or lead. */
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
