import type { CustomerSituationDTO } from '#/company/data/businessSituationTypes'
import { CardTitle } from '#/components/cards/CardTitle'
import { type FigureRow, FigureTable } from '#/components/tables/FigureTable'
import { type LoadState, SubTabPanel } from '#/components/tabs/SubTabPanel'
import { situationColumns } from './periods'

type Props = LoadState & {
  title: string
  /**
   * Server response with the dates for the column titles. Without dates, the titles show the latest periods.
   */
  situation?: CustomerSituationDTO | null
  /** Rows with three values each: for the year, the earlier month and the later month. */
  rows: FigureRow[]
}

/** Table of a customer's business with the bank. Its sections are collapsed initially. */
export function SituationTable({ title, situation, rows, ...load }: Props) {
  return (
    <SubTabPanel {...load} isEmpty={rows.length === 0}>
      <CardTitle title={title} />
      <FigureTable columns={situationColumns(situation)} rows={rows} startsCollapsed />
    </SubTabPanel>
  )
}
