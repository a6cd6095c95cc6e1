import type { CustomerSituationDTO } from '#/company/data/businessSituationTypes'
import { CardTitle } from '#/components/cards/CardTitle'
import { type FigureRow, FigureTable } from '#/components/tables/FigureTable'
import { type LoadState, SubTabPanel } from '#/components/tabs/SubTabPanel'
import { situationColumns } from './periods'

type Props = LoadState & {
  title: string
  /** Provides the dates for the table's column titles. */
  situation?: CustomerSituationDTO | null
  /** The figures of a row must be in this order: last year, two months ago, last month. */
  rows: FigureRow[]
}

/** Table of a customer's business with the bank. */
export function SituationTable({ title, situation, rows, ...load }: Props) {
  return (
    <SubTabPanel {...load} isEmpty={rows.length === 0}>
      <CardTitle title={title} />
      <FigureTable columns={situationColumns(situation)} rows={rows} startsCollapsed />
    </SubTabPanel>
  )
}
