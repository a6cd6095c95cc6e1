/*
 * Loads one opportunity by its code and shows its code, branch and assigned RM in a card. The load
 * state goes straight to the card, and until there is data the values are undefined, so the card
 * falls back to emptyText for them.
 */
import { useLoad } from '#/api/useLoad'
import { RecordCard } from './RecordCard'
import { saleOpportunityApi } from './saleOpportunityApi'

type Props = { opportunityCode: string; branchLabel?: string; emptyText?: string }

/** Shows the sales opportunity that a target or sale was created from. */
export function OpportunityCard({ opportunityCode, branchLabel = 'opportunity_branch', emptyText }: Props) {
  const { data: opportunity, ...load } = useLoad({
    key: ['saleOpportunity', opportunityCode],
    load: () => saleOpportunityApi.fetchDataDetail({ opportunityCode }),
  })
  return (
    <RecordCard
      {...load}
      emptyText={emptyText}
      lines={[
        ['opportunity_code', opportunity?.opportunityCode, branchLabel, opportunity?.opportunityBranch],
        ['rm_opportunity', opportunity?.assignTo],
      ]}
      title="sale_opportunity_info"
    />
  )
}
