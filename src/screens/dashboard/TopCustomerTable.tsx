import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CardTitle } from '#/components/cards/CardTitle'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { Table } from '#/components/tables/Table'
import { type TableColumn, TableHeader, TableRow } from '#/components/tables/TableRow'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { figureColumns, type TitleFormats } from './figureColumns'
import { PaginationListCustomerComponent } from './PaginationListCustomerComponent'
import type { TopCustomer } from './reportTypes'
import { SortMenu } from './SortMenu'
import { type Order, PAGE_SIZE, type TopList } from './topList'

type Props<Row> = {
  title: string
  /** Of the amounts. */
  unit?: string
  list: TopList<Row>
  /** The fields of the seven columns of figures, and how these are written. */
  fields: readonly (keyof Row)[]
  write: (figure: unknown) => string
  formats: TitleFormats
  /** Whose first row dates the titles. */
  datedBy: 'page' | 'list'
  /** How far back the figures go: 0 a day, 1 a month, 2 a year. */
  reach?: number
  /** Of what stands in for missing rows. */
  boxHeight: number
  /** Leaves the titles out until there are figures. */
  hidesTitles?: boolean
  onPage: (page: number) => void
  onOrder: (order: Order) => void
  onRetry: () => void
}

/** A ranking of customers, ten to a page. Their codes open them. */
export function TopCustomerTable<Row extends TopCustomer>(props: Props<Row>) {
  const { title, unit, list, fields, write, formats, datedBy, reach = 2, boxHeight, hidesTitles } = props
  const { loading, error, data, pageSelected, order } = list
  const navigation = useAppNavigation()
  const firstRow = (pageSelected - 1) * PAGE_SIZE
  const rows = data.slice(firstRow, firstRow + PAGE_SIZE)
  const [drawnHeight, setDrawnHeight] = useState(0)

  const open = (customer: Row) =>
    navigation.navigate('CustomerDetail', {
      customerCode: customer.CUSTOMER_ID,
      identifiedNumber: customer.businessRegistrationNumber ?? undefined,
      segment: customer.segment ?? undefined,
      taxCode: customer.taxCode ?? undefined,
      branchCode: customer.branchCode ?? undefined,
    })

  const dated = datedBy === 'page' ? rows : data
  const figures = figureColumns(dated, formats).map(({ title: name, orderBy, ...column }, place) => ({
    ...column,
    title: orderBy ? (
      <AppView style={styles.sortable}>
        <AppText boldOrLight="bold" size="note" style={styles.name}>
          {name}
        </AppText>
        <AppView style={styles.sort}>
          <SortMenu name={name} onChoose={props.onOrder} order={order} orderBy={orderBy} />
        </AppView>
      </AppView>
    ) : (
      name
    ),
    width: 180,
    align: 'right' as const,
    cell: (row: Row) => {
      const field = fields[place]
      return field === undefined ? '' : write(row[field])
    },
  }))
  const columns: TableColumn<Row>[] = [
    { title: 'STT', width: 56, cell: row => row.STT ?? '' },
    { title: 'Mã KH', width: 180, cell: row => row.CUSTOMER_ID, onPress: open },
    { title: 'Tên KH', width: 180, cell: row => row.CST_NM, bold: true },
    { title: 'CN cấp 1', width: 180, cell: row => row.BRANCH_NAME_CAP1 ?? '' },
    { title: 'CN cấp 2', width: 180, cell: row => row.BRANCH_NAME_CAP2 ?? '' },
    ...figures.filter(column => column.reach <= reach),
  ]

  const box = { height: boxHeight }
  return (
    <AppView
      aria-label={title}
      onLayout={event => rows.length > 0 && setDrawnHeight(event.nativeEvent.layout.height)}
      role="region"
      // What stands below does not move while the rows are on their way.
      style={[styles.card, loading && { minHeight: drawnHeight }]}
    >
      <CardTitle note={unit} title={title} />
      <Table
        columns={columns}
        scrollsHorizontally
        // Hidden, not taken away, so that it stays where it was scrolled to.
        style={hidesTitles && (loading || error) && styles.hidden}
      >
        <TableHeader columns={columns} style={styles.header} />
        {rows.map((row, index) => (
          <TableRow columns={columns} index={index} key={index} row={row} style={styles.row} />
        ))}
      </Table>
      {rows.length === 0 && (
        <AppViewWithErrorAndLoading
          errorString={error?.message}
          isNodata
          loading={loading}
          retryPress={props.onRetry}
          styleError={box}
          styleLoading={[styles.loading, { minHeight: boxHeight }]}
          styleNodata={box}
        />
      )}
      <PaginationListCustomerComponent
        currentSelected={pageSelected}
        onPressItem={props.onPage}
        size={PAGE_SIZE}
        total={data.length}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: radii.card, overflow: 'hidden' },
  header: { backgroundColor: colors.clearBlue, height: 56 },
  hidden: { display: 'none' },
  loading: { flexGrow: 1 },
  name: { color: COLORS.labelTextColor, flexShrink: 1, textAlign: 'right' },
  row: { height: 56 },
  // The drawing is smaller than what can be touched, and ends where the figures do.
  sort: { marginRight: -spacing.xs },
  sortable: { alignItems: 'center', flexDirection: 'row' },
})
