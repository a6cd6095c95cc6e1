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
  /** Unit of the amounts, shown beside the title. */
  unit?: string
  list: TopList<Row>
  /** The row's fields for the seven columns of figures, from left to right. */
  fields: readonly (keyof Row)[]
  formatFigure: (figure: unknown) => string
  formats: TitleFormats
  /**
   * If "page", the column titles show the date from the first row of the current page. If "list", they show
   * the date from the first row of the whole list.
   */
  titleDateFrom: 'page' | 'list'
  /** 0 hides the monthly and yearly columns, 1 hides the yearly columns. */
  historyDepth?: number
  /** Height of the area that shows an error or "no data". */
  boxHeight: number
  /** If true, the column titles are hidden while the list loads and after an error. */
  hidesTitlesUntilLoaded?: boolean
  onPage: (page: number) => void
  onOrder: (order: Order) => void
  onRetry: () => void
}

/** Table of top customers, ten per page. Pressing a customer code opens the customer. */
export function TopCustomerTable<Row extends TopCustomer>(props: Props<Row>) {
  const {
    title,
    unit,
    list,
    fields,
    formatFigure,
    formats,
    titleDateFrom,
    historyDepth = 2,
    boxHeight,
    hidesTitlesUntilLoaded,
  } = props
  const { loading, error, data, pageSelected, order } = list
  const navigation = useAppNavigation()
  const firstRow = (pageSelected - 1) * PAGE_SIZE
  const rows = data.slice(firstRow, firstRow + PAGE_SIZE)
  const [renderedHeight, setRenderedHeight] = useState(0)

  const open = (customer: Row) =>
    navigation.navigate('CustomerDetail', {
      customerCode: customer.CUSTOMER_ID,
      identifiedNumber: customer.businessRegistrationNumber ?? undefined,
      segment: customer.segment ?? undefined,
      taxCode: customer.taxCode ?? undefined,
      branchCode: customer.branchCode ?? undefined,
    })

  const titleRows = titleDateFrom === 'page' ? rows : data
  const figures = figureColumns(titleRows, formats).map(({ title: name, orderBy, ...column }, index) => ({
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
      const field = fields[index]
      return field === undefined ? '' : formatFigure(row[field])
    },
  }))
  const columns: TableColumn<Row>[] = [
    { title: 'STT', width: 56, cell: row => row.STT ?? '' },
    { title: 'Mã KH', width: 180, cell: row => row.CUSTOMER_ID, onPress: open },
    { title: 'Tên KH', width: 180, cell: row => row.CST_NM, bold: true },
    { title: 'CN cấp 1', width: 180, cell: row => row.BRANCH_NAME_CAP1 ?? '' },
    { title: 'CN cấp 2', width: 180, cell: row => row.BRANCH_NAME_CAP2 ?? '' },
    ...figures.filter(column => column.historyDepth <= historyDepth),
  ]

  const box = { height: boxHeight }
  return (
    <AppView
      aria-label={title}
      onLayout={event => rows.length > 0 && setRenderedHeight(event.nativeEvent.layout.height)}
      role="region"
      // Keep the height while loading, so that the content below doesn't jump.
      style={[styles.card, loading && { minHeight: renderedHeight }]}
    >
      <CardTitle note={unit} title={title} />
      <Table
        columns={columns}
        scrollsHorizontally
        // Hide the table instead of unmounting it, so that it keeps its scroll position.
        style={hidesTitlesUntilLoaded && (loading || error) && styles.hidden}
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
  // Aligns the sort button with the numbers below.
  sort: { marginRight: -spacing.xs },
  sortable: { alignItems: 'center', flexDirection: 'row' },
})
