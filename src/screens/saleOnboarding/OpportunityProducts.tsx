/*
 * Loads an opportunity's products page by page and shows them in a table without any editing. The
 * paging state goes to the table unchanged, while the rows are sorted on each render.
 */
import { StyleSheet } from 'react-native'
import { usePagedList } from '#/api/usePagedList'
import { AppView } from '#/components/basics/AppView'
import { DataTable } from '#/components/tables/DataTable'
import { productColumns } from './productColumns'
import { productPage } from './productPage'
import { byText } from './products'
import type { RecordId } from './saleTypes'

/** Read-only table of an opportunity's products. */
export function OpportunityProducts({ opportunityId }: { opportunityId: RecordId }) {
  // The rows are taken out so that a sorted copy can replace them. Sorting works in place, so
  // without the copy it would reorder the array that the paged list holds.
  const { rows, ...list } = usePagedList({
    key: [opportunityId],
    load: page => productPage(opportunityId, page),
  })
  return (
    <AppView style={styles.box}>
      <DataTable {...list} columns={productColumns()} rows={[...rows].sort(byText)} scrollsHorizontally />
    </AppView>
  )
}

const styles = StyleSheet.create({ box: { height: 290 } })
