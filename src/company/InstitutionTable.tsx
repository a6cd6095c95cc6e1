import { CardTitle } from '#/components/cards/CardTitle'
import { type FigureColumn, type FigureRow, FigureTable } from '#/components/tables/FigureTable'
import { type LoadState, SubTabPanel } from '#/components/tabs/SubTabPanel'
import type { CreditSource } from './creditSource'

type Props = LoadState & {
  source: CreditSource
  title: string
  /** The day that the data are of. */
  date?: string | null | false
  columns: FigureColumn[]
  /** One an institution, and totals below them. */
  rows: FigureRow[]
  onRefresh?: () => void
}

/** A panel that goes through the credit institutions of a company. */
export function InstitutionTable({ source, title, date, columns, rows, onRefresh, ...panel }: Props) {
  return (
    <SubTabPanel
      {...panel}
      isEmpty={rows.length === 0}
      boxHeight={source.boxHeight}
      onRefresh={source.isInForm ? undefined : onRefresh}
    >
      {!source.untitled && <CardTitle title={title} note={date ? `Ngày dữ liệu: ${date}` : undefined} />}
      <FigureTable columns={columns} rows={rows} folded emptyFigure="" />
    </SubTabPanel>
  )
}
