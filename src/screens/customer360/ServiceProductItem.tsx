import type { ServiceContractDTO, ServiceProductGroupDTO } from '#/company/data/productTypes'
import { FoldingCard } from '#/components/cards/CollapsibleCard'
import { type FigureColumn, type FigureRow, FigureTable } from '#/components/tables/FigureTable'
import { translate } from '#/i18n/translate'
import { displayDateTime } from '#/utils/dates'
import { useAppNavigation } from '#/utils/navigation'
import { parseNumberToString } from '#/utils/numbers'
import { withCode } from '#/utils/withCode'

/** The customer's contracts in one group, product by product; a touch opens the contract. */
export function ServiceProductItem({ group }: { group: ServiceProductGroupDTO }) {
  const { navigate } = useAppNavigation()
  const open = ({ contractNumber, productTypeCode }: ServiceContractDTO) =>
    navigate('ServiceProductDetail', { contractNumber, groupCode: productTypeCode })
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
    <FoldingCard title={group.groupName}>
      <FigureTable columns={columns} rows={productRows(group.data, open)} />
    </FoldingCard>
  )
}

function productRows(
  contracts: ServiceContractDTO[],
  open: (contract: ServiceContractDTO) => void,
): FigureRow[] {
  const names = [...new Set(contracts.map(({ productName }) => productName))]
  return names.map(name => {
    const held = contracts.filter(({ productName }) => productName === name)
    return {
      label: withCode(held[0]?.productCode, name),
      figures: ['', '', parseNumberToString(sum(held.flatMap(({ balanceQD }) => balanceQD ?? [])), 2)],
      rows: held.map(contract => ({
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

/** Nothing when there is nothing to add. */
function sum(amounts: number[]) {
  return amounts.length > 0 ? amounts.reduce((total, amount) => total + amount) : ''
}

function day(date: string) {
  return displayDateTime(date, 'YYYY-MM-DD', 'DD/MM/YYYY')
}
