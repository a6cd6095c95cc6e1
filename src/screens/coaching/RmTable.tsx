import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppRadioButton } from '#/components/fields/AppRadioButton'
import { AppRadioButtonGroup } from '#/components/fields/AppRadioButtonGroup'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { DataTable } from '#/components/tables/DataTable'
import { type TableColumn, TableRow } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { isSameText } from '#/utils/empty'
import { foldCase } from '#/utils/text'
import { type RmLine, type RmRow, rmLines } from './groupByRm'

const { isManager: ALL, isPersonal: OWN } = AppConstants.CoachingType

type Text = string | number | null | undefined

type Props<Row> = {
  rows: Row[]
  /** The RM that a row is about; the table begins with these. */
  rmOf: (row: Row) => { name: Text; hrisCode: Text; unit: Text; level: Text; title: Text }
  /** Those that follow. */
  columns: TableColumn<RmLine<Row>>[]
  /** A manager sees all rows and may search them, anybody else the own ones. */
  isManager: boolean
  /** What is typed in the search field; it outlives the table. */
  text: string
  onChangeText: (text: string) => void
  onRefresh: () => void
  /** Takes the place of a search while the rows are not those asked for. */
  onSearch?: () => void
  /** Stands before the search field. */
  children?: ReactNode
}

/** RMs, each at one level, with a line for everything that is said of them. */
export function RmTable<Row extends RmRow>(props: Props<Row>) {
  const { rows, rmOf, columns, isManager, text, onChangeText, onRefresh, onSearch, children } = props
  const ownCode = useAppUser().getBasiclUserLoginInfo()?.code ?? ''
  const [view, setView] = useState<string>(isManager ? ALL : OWN)
  const [wanted, setWanted] = useState(text)

  const search = () => (onSearch ? onSearch() : setWanted(text.trim()))
  const choose = (chosen: string) => {
    setView(chosen)
    onChangeText('')
    if (onSearch) onSearch()
    else setWanted('')
  }

  const isWanted = (row: Row) => {
    if (view === OWN) return isSameText(row.rmCode, ownCode)
    const { name, hrisCode } = rmOf(row)
    return [name, row.rmCode, hrisCode].some(part => foldCase(part).includes(foldCase(wanted)))
  }
  const ofRm = (title: string, width: number, read: (row: Row) => Text): TableColumn<RmLine<Row>> => ({
    title,
    width,
    cell: ({ row, isFirst }) => (isFirst && read(row)) || '',
  })
  const allColumns = [
    { ...ofRm('Tên RM', 150, row => rmOf(row).name), bold: true },
    ofRm('Mã RM', 100, row => row.rmCode),
    ofRm('Mã Hris', 150, row => rmOf(row).hrisCode),
    ofRm('Đơn vị', 200, row => rmOf(row).unit),
    ofRm('Cấp độ', 150, row => rmOf(row).level),
    ofRm('Chức danh', 150, row => rmOf(row).title),
    ...columns,
  ]
  return (
    <>
      <AppView style={styles.bar}>
        {children}
        <AppTextInput
          maxLength={20}
          onChangeText={onChangeText}
          onEndEditing={search}
          placeholder={translate('search')}
          style={styles.text}
          value={text}
        />
        <AppButton icon="magnify" onPress={search}>
          {translate('search')}
        </AppButton>
        <AppRadioButtonGroup onValueChange={choose} style={styles.views} value={view}>
          <AppRadioButton disabled={!isManager} value={ALL}>
            {translate(ALL)}
          </AppRadioButton>
          <AppRadioButton value={OWN}>{translate(OWN)}</AppRadioButton>
        </AppRadioButtonGroup>
      </AppView>
      <DataTable
        columns={allColumns}
        onRefresh={onRefresh}
        renderRow={(line, index) => (
          <TableRow
            columns={allColumns}
            growing
            index={index}
            row={line}
            style={!line.isLast && styles.goesOn}
          />
        )}
        rowKey={({ key }) => key}
        rows={rmLines(rows, isWanted)}
        scrollsHorizontally
      />
    </>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.normal,
    padding: spacing.normal,
  },
  goesOn: { borderBottomWidth: 0 },
  text: { flex: 1 },
  views: { flexDirection: 'row', gap: spacing.sm },
})
