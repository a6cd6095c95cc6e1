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
import { normaliseCase } from '#/utils/text'
import { type GroupedRow, groupByRm, type RmRow } from './groupByRm'

const { isManager: ALL, isPersonal: OWN } = AppConstants.CoachingType

type Text = string | number | null | undefined

type Props<Row> = {
  rows: Row[]
  /** Returns the RM's details, which the first columns show. */
  getRm: (row: Row) => { name: Text; hrisCode: Text; unit: Text; level: Text; title: Text }
  /** Columns to the right of the RM's details. */
  columns: TableColumn<GroupedRow<Row>>[]
  /**
   * If true, the user can switch between all rows and their own. Otherwise, only their own rows are shown.
   */
  isManager: boolean
  /** Text of the search field. The parent keeps it, because this table unmounts while data loads. */
  text: string
  onChangeText: (text: string) => void
  onRefresh: () => void
  /** Replaces the default search, which filters the loaded rows. */
  onSearch?: () => void
  /** Rendered to the left of the search field. */
  children?: ReactNode
}

/** Table of coaching topics, grouped by RM. Only the first row of a group shows the RM's details. */
export function RmTable<Row extends RmRow>(props: Props<Row>) {
  const { rows, getRm, columns, isManager, text, onChangeText, onRefresh, onSearch, children } = props
  const ownCode = useAppUser().getBasiclUserLoginInfo()?.code ?? ''
  const [view, setView] = useState<string>(isManager ? ALL : OWN)
  const [searchText, setSearchText] = useState(text)

  const search = () => (onSearch ? onSearch() : setSearchText(text.trim()))
  const changeView = (chosen: string) => {
    setView(chosen)
    onChangeText('')
    if (onSearch) onSearch()
    else setSearchText('')
  }

  const isMatch = (row: Row) => {
    if (view === OWN) return isSameText(row.rmCode, ownCode)
    const { name, hrisCode } = getRm(row)
    return [name, row.rmCode, hrisCode].some(part => normaliseCase(part).includes(normaliseCase(searchText)))
  }
  const rmColumn = (
    title: string,
    width: number,
    read: (row: Row) => Text,
  ): TableColumn<GroupedRow<Row>> => ({
    title,
    width,
    cell: ({ row, isFirst }) => (isFirst && read(row)) || '',
  })
  const allColumns = [
    { ...rmColumn('Tên RM', 150, row => getRm(row).name), bold: true },
    rmColumn('Mã RM', 100, row => row.rmCode),
    rmColumn('Mã Hris', 150, row => getRm(row).hrisCode),
    rmColumn('Đơn vị', 200, row => getRm(row).unit),
    rmColumn('Cấp độ', 150, row => getRm(row).level),
    rmColumn('Chức danh', 150, row => getRm(row).title),
    ...columns,
  ]
  return (
    <>
      <AppView style={styles.bar}>
        {children}
        <AppTextInput
          isSearch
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
        <AppRadioButtonGroup onValueChange={changeView} style={styles.views} value={view}>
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
            showsFullText
            index={index}
            row={line}
            style={!line.isLast && styles.withoutBorder}
          />
        )}
        rowKey={({ key }) => key}
        rows={groupByRm(rows, isMatch)}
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
  withoutBorder: { borderBottomWidth: 0 },
  text: { flex: 1 },
  views: { flexDirection: 'row', gap: spacing.sm },
})
