import { StyleSheet } from 'react-native'
import { usePagedList } from '#/api/usePagedList'
import { AppView } from '#/components/AppView'
import { DataTable } from '#/components/DataTable'
import { productColumns } from './productColumns'
import { byText } from './products'
import { saleOpportunityApi } from './saleOpportunityApi'
import type { RecordId } from './saleTypes'

const PAGE_SIZE = 10

/** The products of an opportunity, to read. */
export function OpportunityProducts({ opportunityId }: { opportunityId: RecordId }) {
  const { rows, ...list } = usePagedList({
    key: [opportunityId],
    load: async page => {
      const { content } = await saleOpportunityApi.fetchDataProductsById(opportunityId, page, PAGE_SIZE)
      const rows = content ?? []
      return { rows, pages: rows.length < PAGE_SIZE ? page + 1 : Number.POSITIVE_INFINITY }
    },
  })
  return (
    <AppView style={styles.box}>
      <DataTable {...list} columns={productColumns()} rows={[...rows].sort(byText)} sideways />
    </AppView>
  )
}

const styles = StyleSheet.create({ box: { height: 290 } })
