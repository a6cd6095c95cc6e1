/*
 * Shows a button that opens a list of menu items and closes it again after a tap on one. The open
 * flag lives here, so the parent can't set it and can only close the menu through the ref. Each
 * item becomes a row with either its own text or an element supplied by the parent.
 */
import { type ReactElement, type Ref, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/tokens'
import { AnchoredMenu, type MenuTrigger } from './AnchoredMenu'
import { type MenuItem, sampleItems } from './menuItems'
import { OptionList } from './OptionList'
import { OptionRow } from './OptionRow'

export type AppPopupMenuHandle = { _closeMenu: () => void }

type Props<T> = {
  ref?: Ref<AppPopupMenuHandle>
  triggerElement?: MenuTrigger
  accessibilityLabel?: string
  data?: readonly T[]
  /** Renders an item. Return null to hide the item. Buttons inside the item don't close the menu. */
  customElementMenu?: (item: T) => ReactElement | null
  customElementMenuStyle?: StyleProp<ViewStyle>
  disable?: boolean
  horizontal?: boolean
  showItemSeparator?: boolean
  optionsContainerStyle?: StyleProp<ViewStyle>
  flatListStyle?: StyleProp<ViewStyle>
  onPress?: (item: T) => void
}

/** Button that opens a popup menu. */
export function AppPopupMenu<T extends object = MenuItem>(props: Props<T>) {
  // The sample items are used only when `data` is undefined; an empty array gives an empty menu.
  const { ref, data = sampleItems as T[], customElementMenu, customElementMenuStyle, onPress } = props
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  // `close` doesn't read any state, so a handle from an earlier render works as well.
  useImperativeHandle(ref, () => ({ _closeMenu: close }))

  const renderRow = (item: T) => {
    const { text, disable }: MenuItem = item
    // The handler runs before the menu closes, so the menu stays open if the handler throws.
    const choose = () => {
      onPress?.(item)
      close()
    }
    const element = customElementMenu?.(item)
    // Only null hides the item. Without `customElementMenu` the element is undefined, and the row
    // is kept with its text.
    if (element === null) return null
    return (
      <OptionRow
        disabled={disable}
        onPress={choose}
        role="menuitem"
        style={[customElementMenu ? styles.custom : styles.plain, customElementMenuStyle]}
        text={text}
      >
        {element}
      </OptionRow>
    )
  }

  return (
    <AnchoredMenu
      accessibilityLabel={props.accessibilityLabel}
      disabled={props.disable}
      onClose={close}
      onOpen={() => setOpen(true)}
      open={open}
      style={props.optionsContainerStyle}
      trigger={props.triggerElement}
    >
      <OptionList
        data={data}
        horizontal={props.horizontal}
        renderRow={renderRow}
        rowRole="menuitem"
        separators={props.showItemSeparator}
        style={props.flatListStyle}
      />
    </AnchoredMenu>
  )
}

const styles = StyleSheet.create({
  custom: { paddingHorizontal: spacing.sm, paddingVertical: spacing.xs },
  plain: { minWidth: 160 },
})
