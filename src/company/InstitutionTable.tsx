import { CardTitle } from '#/components/cards/CardTitle'
import { type FigureColumn, type FigureRow, FigureTable } from '#/components/tables/FigureTable'
import { type LoadState, SubTabPanel } from '#/components/tabs/SubTabPanel'
import type { CreditSource } from './creditSource'

type Props = LoadState & {
  source: CreditSource
  title: string
  /** Date of the data, shown beside the title. */
  date?: string | null | false
  columns: FigureColumn[]
  /** One row per credit institution, followed by optional totals. */
  rows: FigureRow[]
  onRefresh?: () => void
}

/** Panel with a table of the credit institutions that a company deals with. */
export function InstitutionTable({ source, title, date, columns, rows, onRefresh, ...panel }: Props) {
  return (
    <SubTabPanel
      {...panel}
      isEmpty={rows.length === 0}
      boxHeight={source.boxHeight}
      onRefresh={source.isInForm ? undefined : onRefresh}
    >
      {!source.untitled && <CardTitle title={title} note={date ? `Ngày dữ liệu: ${date}` : undefined} />}
      <FigureTable columns={columns} rows={rows} startsCollapsed emptyFigure="" />
    </SubTabPanel>
  )
}
