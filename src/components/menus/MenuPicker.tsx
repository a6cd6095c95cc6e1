/*
 * Shows a field, or a custom trigger, that opens a list of records and remembers the selected one.
 * The selection starts from `data` and `keySelected`, then changes through a tapped row or through
 * the ref. Rows, field and ref share that one record, and read it through `schema`, because the
 * names of its fields vary. Only a tapped row reports to `onPress`; changes made through the ref
 * don't.
 */
import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppHelperText } from '#/components/fields/AppHelperText'
import { fieldOf, joinFields, type Schema } from '#/components/fields/schema'
import { useStateFromProp } from '#/components/fields/useStateFromProp'
import { useKeyboardTop } from '#/components/layout/useKeyboardTop'
import { isSameText } from '#/utils/empty'
import { AppImages } from '#/utils/images'
import { AnchoredMenu } from './AnchoredMenu'
import { OptionList } from './OptionList'
import { OptionRow } from './OptionRow'
import { TriggerDefault } from './TriggerDefault'
import { TriggerSearch } from './TriggerSearch'

export type MenuPickerHandle = {
  /** Selected record. Its fields are empty if nothing is selected. */
  itemSelected: object
  close: () => void
  isOpen: () => boolean
  clearItemSelected: () => void
  /**
   * `key` and `value` don't depend on the schema: `value` is the displayed text. With the default
   * schema, { key: '2', value: 'A' } is stored as { value: '2', label: 'A' }.
   */
  onSetItemManual: (item: { key: unknown; value: unknown }) => void
}

type Props<T> = {
  ref?: Ref<MenuPickerHandle>
  data?: readonly T[]
  schema?: Schema
  /** Key of the initially selected record. It is selected again when `data` changes. */
  keySelected?: unknown
  /** Called when the user selects another record. */
  onPress?: (record: T) => void
  onCloseMenu?: () => void
  disable?: boolean
  /**
   * Set this if the soft keyboard would cover the menu. The menu then moves up while the keyboard is open.
   */
  hiddenByKeyboard?: boolean

  triggerElement?: ReactNode
  label?: string
  /** Accessibility label of the button that opens the menu. Defaults to the button's text. */
  menuName?: string
  styleTrigger?: StyleProp<ViewStyle>
  textError?: string
  styleProps?: StyleProp<ViewStyle>

  /** Replaces the list of records with custom content. */
  customMenu?: ReactNode
  searchable?: boolean
  placeholderSearch?: string
  keysSearch?: readonly string[]
  /** Names of additional fields to show for each record. */
  keyShow?: readonly string[]
  hasCheckSelected?: boolean
  showItemSeparator?: boolean
  customElementMenu?: (record: T) => ReactElement
  customElementMenuStyle?: StyleProp<ViewStyle>
  styleElementMenuDefault?: StyleProp<ViewStyle>
  /** Style of the menu. `marginTop` is measured from the top of the button that opens the menu. */
  optionsContainerStyle?: StyleProp<ViewStyle>
  flatListStyle?: StyleProp<ViewStyle>
}

/**
 * Picker for records of any type. `triggerElement` replaces the field, and `customMenu` replaces the list.
 */
export function MenuPicker<T extends object>(props: Props<T>) {
  const { ref, data = levels as T[], schema = defaultSchema, textError, hiddenByKeyboard } = props
  const [open, setOpen] = useState(false)
  // Passed to the menu as a style. These initial values last until the built-in field reports its
  // layout, and for good if `triggerElement` is used, because then the field isn't mounted.
  const [trigger, setTrigger] = useState({ marginTop: hiddenByKeyboard ? 45 : 0, width: 200 })
  const keyboardTop = useKeyboardTop()

  // Builds a record with just the key and text fields, so other fields, such as those in
  // `keyShow`, are missing from it.
  const record = (key: unknown, text: unknown): object => ({ [schema.key]: key, [schema.text]: text })
  const [chosen, setChosen] = useStateFromProp(data, records => {
    // If no record has the key, the selection is an empty record and not undefined, so `fieldOf`
    // can read it without a check.
    return records.find(item => isSameText(fieldOf(item, schema.key), props.keySelected)) ?? record('', '')
  })

  const close = () => {
    // Keeps `onCloseMenu` from being called when the parent closes a menu that isn't open.
    if (!open) return
    setOpen(false)
    props.onCloseMenu?.()
  }
  // Has no dependency list, so the handle is renewed on each render. `itemSelected`, `close` and
  // `isOpen` need this, because they use the values of the render that created them.
  useImperativeHandle(ref, () => ({
    itemSelected: chosen,
    close,
    isOpen: () => open,
    clearItemSelected: () => setChosen(record('', '')),
    onSetItemManual: ({ key, value }) => setChosen(record(key, value)),
  }))

  const renderRow = (item: T) => {
    const { disable, image }: RowFields = item
    // Compares keys, not objects, so a record set through `onSetItemManual` also marks its row in
    // the list.
    const isChosen = isSameText(fieldOf(item, schema.key), fieldOf(chosen, schema.key))
    // Tapping the selected record again stores it and closes the menu, but doesn't call `onPress`.
    // Storing it matters after `onSetItemManual`: the full record from `data` replaces the one
    // with two fields. `isChosen` was computed during rendering, so `setChosen` doesn't affect the
    // check after it.
    const choose = () => {
      setChosen(item)
      if (!isChosen) props.onPress?.(item)
      close()
    }
    const element = props.customElementMenu?.(item)
    return (
      <OptionRow
        bold
        chosen={props.hasCheckSelected && isChosen}
        disabled={disable}
        icon={image}
        onPress={choose}
        role="option"
        style={element ? props.customElementMenuStyle : props.styleElementMenuDefault}
        text={joinFields(item, [schema.text, ...(props.keyShow ?? [])])}
      >
        {element}
      </OptionRow>
    )
  }

  const look = {
    error: !!textError,
    item: chosen,
    label: props.label,
    open,
    schema,
    styleTrigger: props.styleTrigger,
  }
  // The measured height becomes the menu's `marginTop`, which puts the menu directly below the
  // field. A field 48 high and 320 wide gives { marginTop: 48, width: 320 }. The error text is
  // outside the measured view, so it doesn't push the menu down.
  const ownTrigger = (
    <AppView
      onLayout={({ nativeEvent: { layout } }) =>
        setTrigger({ marginTop: layout.height, width: layout.width })
      }
    >
      {props.searchable ? <TriggerSearch {...look} keyShow={props.keyShow} /> : <TriggerDefault {...look} />}
    </AppView>
  )

  // Later menu styles win: `lifted` replaces the measured `marginTop` while the keyboard is open,
  // and `optionsContainerStyle` can override both. Only the presence of `keyboardTop` counts, not
  // its value.
  return (
    <AppView style={[styles.picker, props.styleProps]}>
      <AnchoredMenu
        accessibilityLabel={props.menuName}
        disabled={props.disable}
        onClose={close}
        onOpen={() => setOpen(true)}
        open={open}
        style={[
          !props.customMenu && styles.panel,
          trigger,
          hiddenByKeyboard && keyboardTop !== undefined && styles.lifted,
          props.optionsContainerStyle,
        ]}
        trigger={
          <>
            {props.triggerElement ?? ownTrigger}
            {textError && <AppHelperText style={styles.error}>{textError}</AppHelperText>}
          </>
        }
      >
        {props.customMenu ?? (
          <OptionList
            data={data}
            placeholder={props.placeholderSearch ?? '--'}
            renderRow={renderRow}
            searchIn={
              props.searchable ? item => (props.keysSearch ?? []).map(name => fieldOf(item, name)) : undefined
            }
            separators={props.showItemSeparator}
            style={props.flatListStyle}
          />
        )}
      </AnchoredMenu>
    </AppView>
  )
}

/**
 * Optional fields that a record of any type may have; they are undefined if it doesn't.
 */
type RowFields = { disable?: boolean; image?: ImageSourcePropType }

const defaultSchema: Schema = { key: 'value', text: 'label' }

/**
 * Used when `data` is undefined. The field names must match `defaultSchema`. Being a constant, it
 * stays the same array on every render.
 */
const levels = [
  { value: '0', label: 'Tất cả', image: AppImages.SEARCH },
  { value: '1', label: 'Cao', image: AppImages.SEARCH },
  { value: '2', label: 'Bình thường', image: AppImages.SEARCH },
  { value: '3', label: 'Thấp', image: AppImages.SEARCH },
]

/**
 * The negative margin of `lifted` asks for a menu that starts 150 above the top of the button.
 */
const styles = StyleSheet.create({
  error: { color: '#B00020' },
  lifted: { marginTop: -150 },
  panel: { maxHeight: 300 },
  picker: { flex: 1 },
})
