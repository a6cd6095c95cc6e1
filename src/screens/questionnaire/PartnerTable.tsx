/*
 * Renders an editable table whose rows come from two places: the answer to question 8 in the
 * store, and local rows that were added but not stored yet. Adding a row changes local state only,
 * whereas editing or removing one writes the whole merged list to the store and clears the local
 * rows. The position identifies a row in all of these steps. The parent page calls `validateAll`
 * through `ref`, which also decides whether incomplete rows show an error.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppHelperText } from '#/components/fields/AppHelperText'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { Table } from '#/components/tables/Table'
import { type TableColumn, TableHeader, TableRow } from '#/components/tables/TableRow'
import { useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors, radii, sizes, spacing, type } from '#/theme/tokens'
import { AnswerText } from './AnswerText'
import { maxPartners, partnerYears, paymentMethods, updatePartner } from './partners'
import type { PageHandle, PartnerEntry } from './questionnaireTypes'
import { updateRecord } from './record'

type Props = { label: string; enableEdit: boolean; ref: Ref<PageHandle> }

/** Table of the customer's largest suppliers. */
export function PartnerTable({ label, enableEdit, ref }: Props) {
  const stored = useAppSelector(state => state.zoriLendingFormState.updateParams.question8?.answer) ?? []
  /** New rows that are not in the store yet. */
  const [unsavedRows, setUnsavedRows] = useState<PartnerEntry[]>(stored.length > 0 ? [] : [{ position: 0 }])
  // A stored row replaces a local row with the same position. Without the filter, a row could
  // appear twice, with the same React key, if the store changes before the local rows are cleared.
  const rows = [
    ...stored,
    ...unsavedRows.filter(row => !stored.some(({ position }) => position === row.position)),
  ]
  const [showsErrors, setShowsErrors] = useState(false)
  // New rows get positions above this number, so that no two rows have the same position.
  const lastPosition = useRef(Math.max(4, rows.length))

  // `answer` must come from `rows`, not from `stored`: the local rows are dropped afterwards, so
  // any that are missing from `answer` would be lost.
  const store = (answer: PartnerEntry[]) => {
    updateRecord(() => ({ question8: { label, answer } }))
    setUnsavedRows([])
  }
  // Editing one row also stores the other local rows, even blank ones. `updatePartner` makes the
  // new row, whose `validate` flag tells `validateAll` whether it is complete.
  const edit = ({ position }: PartnerEntry, update: Partial<PartnerEntry>) =>
    store(rows.map(row => (row.position === position ? updatePartner(row, update) : row)))
  // The first added row gets position 5 if the table opened with up to four rows. The counter is a
  // ref, as changing it needs no render of its own.
  const add = () => {
    lastPosition.current += 1
    setUnsavedRows([...unsavedRows, { position: lastPosition.current }])
  }
  const remove = ({ position }: PartnerEntry) => store(rows.filter(row => row.position !== position))

  // There is no dependency list, so the handle is replaced after each render and `validateAll`
  // checks the current rows.
  useImperativeHandle(ref, () => ({
    validateAll() {
      // The blank row of a new table has no `validate` flag, so an untouched table counts as
      // incomplete.
      const isComplete = rows.every(({ validate }) => validate)
      // After a failed check, each row's message depends on its own flag: it disappears once the
      // row is complete, and a row added later shows it immediately. A successful check turns the
      // messages off.
      setShowsErrors(!isComplete)
      return isComplete
    },
  }))

  // `name` is both the field that the cell shows and the one that it changes. The text reaches the
  // store when editing ends, not with each keystroke.
  const textColumn = (title: string, name: 'partner' | 'merchandise', placeholder: string) => ({
    title,
    weight: 3,
    cell: (row: PartnerEntry) => (
      <AnswerText
        disabled={!enableEdit}
        // A disabled single-line field can't be scrolled, so a long text needs a second line.
        field={{ name, placeholder, maxLength: 500, lines: enableEdit ? 1 : 2 }}
        onEndEditing={text => edit(row, { [name]: text })}
        style={styles.field}
        value={row[name]}
      />
    ),
  })
  // Key and text of an option are the same, so the stored value is the text that the user sees. A
  // year is therefore stored as a string.
  const pickerColumn = (title: string, name: 'year' | 'method', prompt: string, options: string[]) => ({
    title,
    weight: name === 'year' ? 2 : 3,
    cell: (row: PartnerEntry) => (
      <CompPopupAnim
        accessibilityLabel={title}
        disabled={!enableEdit}
        flatListStyle={styles.options}
        isHaveSearch={false}
        listOption={options.map(option => ({ key: option, text: option }))}
        onPress={({ key }) => edit(row, { [name]: key })}
        popupMenuStyle={styles.menu}
        prompt={prompt}
        selectedIndex={row[name] ?? ''}
        styleProps={styles.field}
        styleTriggerElement={styles.trigger}
        styleTriggerText={styles.choice}
        value={row[name]}
      />
    ),
  })
  // The columns are built again in each render, because their cells use the current `rows` and
  // `enableEdit`.
  const columns: TableColumn<PartnerEntry>[] = [
    textColumn('Tên đối tác', 'partner', 'Nhập tên đối tác'),
    textColumn('Hàng hoá', 'merchandise', 'Nhập hàng hoá'),
    pickerColumn('Năm bắt đầu quan hệ', 'year', 'Chọn năm', partnerYears()),
    pickerColumn('Phương thức thanh toán', 'method', 'Chọn phương thức thanh toán', paymentMethods),
    {
      title: 'Hành động',
      weight: 1.2,
      // The last remaining row has no remove button, so the user can't empty the table. The add
      // button disappears from all rows once there are `maxPartners`.
      cell: row =>
        enableEdit && (
          <AppView style={styles.actions}>
            {rows.length < maxPartners && (
              <AppButton accessibilityLabel="Thêm đối tác" icon="plus" onPress={add} style={styles.round} />
            )}
            {rows.length > 1 && (
              <AppButton
                accessibilityLabel="Xoá đối tác"
                icon="close"
                onPress={() => remove(row)}
                style={[styles.round, styles.red]}
              />
            )}
          </AppView>
        ),
    },
  ]
  // The key is the position, not the index. With the index, removing a row would hand its field
  // state to the row below it.
  return (
    <Table columns={columns} label={label}>
      <TableHeader columns={columns} />
      {rows.map((row, index) => (
        <AppView key={row.position} style={styles.row}>
          <TableRow columns={columns} showsFullText index={index} row={row} style={styles.cells} />
          {showsErrors && (
            <AppHelperText style={styles.message} type="error" visible={!row.validate}>
              Vui lòng nhập đầy đủ thông tin
            </AppHelperText>
          )}
        </AppView>
      ))}
    </Table>
  )
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: spacing.sm },
  cells: { borderBottomWidth: 0 },
  choice: { ...type.body, marginLeft: spacing.md },
  field: { marginRight: 0, width: '100%' },
  menu: { width: '100%' },
  // Aligns the error with the text of the first field.
  message: { marginLeft: 20, paddingBottom: spacing.sm, paddingTop: 0 },
  options: { maxHeight: 200 },
  red: { backgroundColor: COLORS.primaryRed },
  round: { borderRadius: radii.round },
  row: { borderBottomColor: colors.borderGrey, borderBottomWidth: borders.thin },
  trigger: { height: sizes.field },
})
