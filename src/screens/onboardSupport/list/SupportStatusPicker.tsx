/*
 * A menu of checkboxes that edits its own copy of the chosen codes and reports it only on closing,
 * whether through "Xong" or otherwise. Ticking several statuses therefore leads to one `onSelect`
 * call, not one per tick. The label and the checkboxes read the same copy, so the label follows
 * each tick while the menu is open.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { PickerFrame } from '#/components/fields/PickerFrame'
import { AnchoredMenu } from '#/components/menus/AnchoredMenu'
import { OptionRow } from '#/components/menus/OptionRow'
import { sizes, spacing } from '#/theme/tokens'

type Props = {
  options: { key: string; text: string }[]
  selected: string[]
  /** Called each time the menu closes, even if nothing changed. */
  onSelect: (codes: string[]) => void
}

/** Picker for one or more statuses. If the user selects none, all are selected when the menu closes. */
export function SupportStatusPicker({ options, selected, onSelect }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  // `selected` is only the starting value. From then on, the choice is kept here.
  const [codes, setCodes] = useState(selected)
  const all = options.map(({ key }) => key)
  // Comparing lengths is enough as long as `codes` holds only keys of `options`, without
  // duplicates.
  const isAll = codes.length === all.length
  const text = isAll
    ? 'Tất cả'
    : options
        .filter(({ key }) => codes.includes(key))
        .map(option => option.text)
        .join(', ')

  // Codes are kept in the order of ticking, but the label filters `options` and so keeps their
  // order: ticking "03" and then "01" still names "01" first.
  const toggle = (code: string) =>
    setCodes(codes.includes(code) ? codes.filter(other => other !== code) : [...codes, code])
  const close = () => {
    // Kept in a variable because `codes` doesn't change within this call. If all three of three
    // options are unticked, all three are ticked again and reported.
    const applied = codes.length > 0 ? codes : all
    setIsOpen(false)
    setCodes(applied)
    onSelect(applied)
  }
  return (
    <AppView style={styles.container}>
      <AnchoredMenu
        accessibilityLabel={`Trạng thái ${text}`}
        onClose={close}
        onOpen={() => setIsOpen(true)}
        open={isOpen}
        style={styles.menu}
        trigger={open => (
          <PickerFrame filled open={open} style={styles.field}>
            <AppText numberOfLines={1} size="title" style={styles.text}>
              {text}
            </AppText>
          </PickerFrame>
        )}
      >
        <OptionRow chosen={isAll} onPress={() => setCodes(isAll ? [] : all)} role="checkbox" text="Tất cả" />
        {options.map(option => (
          <OptionRow
            chosen={codes.includes(option.key)}
            key={option.key}
            onPress={() => toggle(option.key)}
            role="checkbox"
            text={option.text}
          />
        ))}
        <AppButton onPress={close} style={styles.done}>
          Xong
        </AppButton>
      </AnchoredMenu>
    </AppView>
  )
}

const styles = StyleSheet.create({
  done: { alignSelf: 'flex-end', margin: spacing.sm },
  field: { height: sizes.searchField },
  menu: { width: '100%' },
  container: { flex: 1 },
  text: { flex: 1, marginLeft: spacing.normal },
})
