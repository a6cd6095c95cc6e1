/*
 * Turns one product group into a two-level table: a row per product, with that product's contracts
 * as nested rows. `productRows` does the grouping and receives `open` as a callback, so it needs
 * no access to navigation.
 */
import type { ServiceContractDTO, ServiceProductGroupDTO } from '#/company/data/productTypes'
import { CollapsibleCard } from '#/components/cards/CollapsibleCard'
import { type FigureColumn, type FigureRow, FigureTable } from '#/components/tables/FigureTable'
import { translate } from '#/i18n/translate'
import { displayDateTime } from '#/utils/dates'
import { useAppNavigation } from '#/utils/navigation'
import { parseNumberToString } from '#/utils/numbers'
import { withCode } from '#/utils/withCode'

/** Collapsible table of the customer's contracts in one product group. Tapping a contract opens it. */
export function ServiceProductItem({ group }: { group: ServiceProductGroupDTO }) {
  const { navigate } = useAppNavigation()
  // The contract's `productTypeCode` is what the detail screen receives as `groupCode`.
  const open = ({ contractNumber, productTypeCode }: ServiceContractDTO) =>
    navigate('ServiceProductDetail', { contractNumber, groupCode: productTypeCode })
  // The row label stands under the first title and the figures follow in this order. Product rows
  // give only three figures, so their total lands under the exchange balance.
  const columns: FigureColumn[] = [
    { title: translate('contract_number'), weight: 3 },
    { title: translate('currency_type'), weight: 1.5, align: 'left' },
    { title: translate('original_balance'), weight: 2 },
    { title: translate('exchange_balance'), weight: 2 },
    { title: translate('open_date'), weight: 2, align: 'center' },
    { title: translate('expired_date'), weight: 2, align: 'center' },
    { title: translate('business_date'), weight: 2, align: 'center' },
  ]
  return (
    <CollapsibleCard title={group.groupName}>
      <FigureTable columns={columns} rows={productRows(group.data, open)} />
    </CollapsibleCard>
  )
}

function productRows(
  contracts: ServiceContractDTO[],
  open: (contract: ServiceContractDTO) => void,
): FigureRow[] {
  // A Set keeps the order of first appearance, so products named A, B, A give the rows A, B.
  const names = [...new Set(contracts.map(({ productName }) => productName))]
  return names.map(name => {
    // Never empty, since each name was taken from these contracts. The first contract supplies the
    // product code for the label.
    const productContracts = contracts.filter(({ productName }) => productName === name)
    return {
      label: withCode(productContracts[0]?.productCode, name),
      figures: [
        '',
        '',
        parseNumberToString(sum(productContracts.flatMap(({ balanceQD }) => balanceQD ?? [])), 2),
      ],
      rows: productContracts.map(contract => ({
        label: contract.contractNumber,
        figures: [
          contract.currency,
          parseNumberToString(contract.balance, 2),
          parseNumberToString(contract.balanceQD, 2),
          day(contract.openDate),
          day(contract.expiredDate),
          day(contract.bussinessDate),
        ],
        onPress: () => open(contract),
      })),
    }
  })
}

/** Returns the total, or "" if there are no amounts. */
function sum(amounts: number[]) {
  // `reduce` without a start value throws on an empty array, so that case is answered first.
  // Missing amounts were dropped by `flatMap`: 100, null, 50 gives 150, and null alone gives ''.
  return amounts.length > 0 ? amounts.reduce((total, amount) => total + amount) : ''
}

/**
 * Reads "2024-03-05" and shows it as "05/03/2024".
 */
function day(date: string) {
  return displayDateTime(date, 'YYYY-MM-DD', 'DD/MM/YYYY')
}
