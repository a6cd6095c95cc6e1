/*
 * Lists a company's collateral by credit institution, followed by a total. Each row has an
 * `Assets` table as its panel. `Assets` doesn't know whether it shows an institution or the total:
 * it calls the `figures` function it is given once for each kind of asset, and that function
 * builds the property names.
 */
import { useLoad } from '#/api/useLoad'
import type { CollateralKind } from '#/company/data/creditTypes'
import { FigureTable } from '#/components/tables/FigureTable'
import { translate } from '#/i18n/translate'
import { dayjs } from '#/utils/dates'
import { parseNumberToString } from '#/utils/numbers'
import type { CreditSource } from './creditSource'
import { InstitutionTable } from './InstitutionTable'

export function FinancesGroupCollateral({ source }: { source: CreditSource }) {
  const { data, ...load } = useLoad(source.collateral)
  const institutions = data?.listCollateralBusiness ?? []
  // For the kind "RealEstate" this reads `amountRealEstate` and `valueRealEstate`. The pair must
  // stay in this order to match the columns of `Assets`.
  const rows = institutions.map(institution => ({
    label: institution.creditOrgName,
    panel: <Assets figures={kind => [institution[`amount${kind}`], institution[`value${kind}`]]} />,
  }))
  // The totals are fields of the response, such as `totalAmountRealEstate`, and aren't added up
  // from the rows.
  const total = {
    label: translate('total'),
    panel: <Assets figures={kind => [data?.[`totalAmount${kind}`], data?.[`totalValue${kind}`]]} />,
  }
  // The date is taken from the first institution. Without institutions the total is left out too,
  // because a lone total row would keep the panel from counting as empty.
  return (
    <InstitutionTable
      {...load}
      source={source}
      title={translate('collateral')}
      date={source.datesCollateral && formatDate(institutions[0]?.dsnapShotDt)}
      columns={[{ title: translate('bank') }]}
      rows={rows.length > 0 ? [...rows, total] : []}
      onRefresh={source.collateral.enabled === false ? undefined : load.retryPress}
    />
  )
}

/** Table with the number and total value of the pledged assets, by type of asset. */
function Assets({ figures }: { figures: (kind: CollateralKind) => unknown[] }) {
  return (
    <FigureTable
      columns={[
        { title: translate('product_name'), weight: 5 },
        { title: translate('amount'), weight: 2 },
        { title: translate('value'), weight: 2 },
      ]}
      rows={kinds.map(([text, kind]) => ({
        label: translate(text),
        figures: figures(kind).map(figure => parseNumberToString(figure, 2)),
      }))}
    />
  )
}

/**
 * The first item is a translation key, the second the ending of the property names. They can
 * differ, as in "payback" and "Payable".
 */
const kinds: [text: string, kind: CollateralKind][] = [
  ['real_estate', 'RealEstate'],
  ['transport', 'Transport'],
  ['machine', 'Machine'],
  ['inventories', 'Inventories'],
  ['payback', 'Payable'],
  ['value_paper', 'PaperValuation'],
  ['other_assets', 'OtherAssets'],
]

/** Converts "31-DEC-25" to "31/12/2025". `dayjs` can't parse "DEC", only "Dec". */
function formatDate(text: string | null | undefined) {
  // The pattern has no `g` flag, so only the first letter is raised again: "31-DEC-25" becomes
  // "31-dec-25", then "31-Dec-25".
  const date = dayjs(
    text?.toLowerCase().replace(/[a-z]/, letter => letter.toUpperCase()),
    'DD-MMM-YY',
  )
  return date.isValid() ? date.format('DD/MM/YYYY') : text
}
