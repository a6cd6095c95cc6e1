import { useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { translate } from '#/i18n/translate'
import { isSameText } from '#/utils/empty'
import { AnchoredMenu, type MenuTrigger } from './AnchoredMenu'
import { type MenuItem, sampleItems } from './menuItems'
import { OptionList } from './OptionList'
import { OptionRow } from './OptionRow'

type Props<T> = {
  triggerElement?: MenuTrigger
  accessibilityLabel?: string
  data?: readonly T[]
  /** Index of the selected item in `data`, or "" if none is selected. */
  selectedIndex?: number | ''
  /** Called for every tapped item, including the selected one. */
  onPress?: (item: T) => void
  onPressMenuTrigger?: () => void
  disable?: boolean
  isHaveSearch?: boolean
  /** Creates an item from the typed text if the search finds nothing. Returns undefined for invalid text. */
  createItem?: (typed: string) => T | undefined
  /** Translation key of the search box's placeholder. */
  placeholderSearch?: string
  optionsContainerStyle?: StyleProp<ViewStyle>
  flatListStyle?: StyleProp<ViewStyle>
  flatListContentContainerStyle?: StyleProp<ViewStyle>
}

/** Popup menu for selecting one item, with an optional search box. */
export function AppPopupMenuWithCheckSearch<T extends MenuItem = MenuItem>(props: Props<T>) {
  const {
    data = sampleItems as T[],
    selectedIndex = '',
    isHaveSearch = true,
    placeholderSearch = 'search',
  } = props
  const [open, setOpen] = useState(false)
  const [created, setCreated] = useState<T>()
  const items = created ? [created, ...data] : data
  const chosen = selectedIndex === '' ? undefined : data[selectedIndex]

  return (
    <AnchoredMenu
      accessibilityLabel={props.accessibilityLabel}
      disabled={props.disable}
      onClose={() => setOpen(false)}
      onOpen={() => {
        props.onPressMenuTrigger?.()
        setOpen(true)
      }}
      open={open}
      style={[styles.box, props.optionsContainerStyle]}
      trigger={props.triggerElement}
    >
      <OptionList
        createAddHandler={typed => {
          const item = props.createItem?.(typed)
          return item && (() => setCreated(item))
        }}
        contentContainerStyle={props.flatListContentContainerStyle}
        data={items}
        placeholder={translate(placeholderSearch)}
        renderRow={item => (
          <OptionRow
            chosen={chosen && isSameText(item.key, chosen.key)}
            disabled={item.disable}
            icon={item.icon}
            onPress={() => {
              props.onPress?.(item)
              setOpen(false)
            }}
            role="option"
            text={item.text}
          />
        )}
        searchIn={isHaveSearch ? textOf : undefined}
        startIndex={chosen && items.indexOf(chosen)}
        style={[styles.list, props.flatListStyle]}
      />
    </AnchoredMenu>
  )
}

const textOf = (item: MenuItem) => [item.text]

const styles = StyleSheet.create({ box: { maxHeight: 500, width: 350 }, list: { maxHeight: 440 } })
