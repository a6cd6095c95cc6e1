import type { CustomerSituationDTO } from '#/company/data/businessSituationTypes'
import { CardTitle } from '#/components/cards/CardTitle'
import { type FigureRow, FigureTable } from '#/components/tables/FigureTable'
import { type LoadState, SubTabPanel } from '#/components/tabs/SubTabPanel'
import { situationColumns } from './periods'

type Props = LoadState & {
  title: string
  /** The answer that dates the columns, if it has dates. */
  situation?: CustomerSituationDTO | null
  /** Figures of the year, of the month before last and of the last month. */
  rows: FigureRow[]
}

/** How a customer stands with the bank; sections start folded. */
export function SituationTable({ title, situation, rows, ...load }: Props) {
  return (
    <SubTabPanel {...load} isEmpty={rows.length === 0}>
      <CardTitle title={title} />
      <FigureTable columns={situationColumns(situation)} rows={rows} folded />
    </SubTabPanel>
  )
}
