/*
 * Shows a paged table of targets, per RM or per branch, with a totals row. Loading the first page
 * also brings the column headers and totals, which are kept in state beside the paged rows; later
 * pages bring rows only. Switching the view changes the list's key and the query together.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { usePagedList } from '#/api/usePagedList'
import { AppView } from '#/components/basics/AppView'
import { DataTable } from '#/components/tables/DataTable'
import { TableRow } from '#/components/tables/TableRow'
import { spacing } from '#/theme/tokens'
import { allocationColumns, totalsColumns } from './allocationColumns'
import { campaignApi } from './campaignApi'
import type { AllocationQuery, CampaignAllocationRow, CampaignId, CampaignItemHeader } from './campaignTypes'
import { useCampaignPermission } from './useCampaignPermission'
import { ViewSwitch } from './ViewSwitch'

/** Maximum number of columns that fit without horizontal scrolling. */
const FITTING_COLUMNS = 6

type TableHead = { headers: CampaignItemHeader[]; totals?: CampaignAllocationRow['value'] }
/**
 * Only the first page carries a head. Later pages leave it out, so the headers and totals already
 * in state stay.
 */
type TablePage = { rows: CampaignAllocationRow[]; pages?: number; head?: TableHead }

/** Despite its name, this table shows the targets of each branch or RM in a campaign. */
export function Shareholder({ id }: { id: CampaignId }) {
  const permission = useCampaignPermission()
  const [type, setType] = useState<AllocationQuery['type']>(2)
  const [{ headers, totals }, setHead] = useState<TableHead>({ headers: [] })
  const query = { campaignId: id, ...permission, type }
  const table = usePagedList({
    key: [type],
    // Pages count from 0, so page 0 is the one that needs the full load.
    load: page => (page === 0 ? loadTable(query) : loadRows(query, page)),
    store: ({ head }) => head && setHead(head),
  })
  const columns = allocationColumns(type, headers, table.rows)
  // After a switch, the state still holds the totals of the previous view until the new ones
  // arrive. Hiding them while loading or after an error keeps them from standing under the wrong
  // rows.
  const hasTotals = totals && !table.loading && !table.errorString
  return (
    <AppView style={styles.page}>
      <ViewSwitch
        onChange={setType}
        shown={type}
        views={[
          { view: 3, label: 'RM' },
          { view: 2, label: 'Chi nhánh' },
        ]}
      />
      <DataTable
        {...table}
        columns={columns}
        scrollsHorizontally={columns.length > FITTING_COLUMNS}
        summary={hasTotals && <TableRow columns={totalsColumns(columns)} index={0} row={{ value: totals }} />}
      />
    </AppView>
  )
}

async function loadRows(query: AllocationQuery, page: number): Promise<TablePage> {
  const { content, totalPages } = await campaignApi.getDataTabtow(query, { page, size: 10 })
  return { rows: content, pages: totalPages }
}

/**
 * Loads the column headers, the totals and the first rows, one after another. All three are requested even if
 * one fails.
 */
async function loadTable(query: AllocationQuery): Promise<TablePage> {
  // Collects errors so that one failed request does not stop the next.
  const failures: unknown[] = []
  const recordFailure = (failure: unknown) => {
    failures.push(failure)
    return undefined
  }
  const headers = await campaignApi.getDetaHeard(query.campaignId).catch(recordFailure)
  const totals = await campaignApi.getDataSum(query).catch(recordFailure)
  const first = await loadRows(query, 0).catch(recordFailure)
  // One failure rejects the whole load, even if the rows arrived. If the headers and the totals
  // both fail, the totals' error is thrown, being the last recorded.
  if (!headers || !first || failures.length > 0) throw failures.at(-1)
  return { ...first, head: { headers, totals } }
}

const styles = StyleSheet.create({ page: { flex: 1, gap: spacing.normal } })
