import { type FigureColumn, type FigureRow, FigureTable } from '#/components/FigureTable'
import { FoldingCard } from '#/components/FoldingCard'
import { translate } from '#/i18n/translate'
import { displayDateTime } from '#/utils/dates'
import { convertString } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import { parseNumberToString } from '#/utils/numbers'
import type { ServiceContractDTO, ServiceProductGroupDTO } from './productTypes'

/** The customer's contracts in one group, product by product; a touch opens the contract. */
export function ServiceProductItem({ group }: { group: ServiceProductGroupDTO }) {
  const { navigate } = useAppNavigation()
  const open = ({ contractNumber, productTypeCode }: ServiceContractDTO) =>
    navigate('ServiceProductDetail', {
      contractNumber: contractNumber ?? '',
      groupCode: productTypeCode ?? '',
    })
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
    <FoldingCard title={group.groupName ?? ''}>
      <FigureTable columns={columns} rows={productRows(group.data ?? [], open)} />
    </FoldingCard>
  )
}

function productRows(
  contracts: ServiceContractDTO[],
  open: (contract: ServiceContractDTO) => void,
): FigureRow[] {
  const nameOf = ({ productName }: ServiceContractDTO) => productName ?? ''
  const names = [...new Set(contracts.map(nameOf))]
  return names.map(name => {
    const held = contracts.filter(contract => nameOf(contract) === name)
    const code = held[0]?.productCode
    return {
      label: code ? `${code} - ${name}` : name,
      figures: ['', '', parseNumberToString(sum(held.map(({ balanceQD }) => convertString(balanceQD))), 2)],
      rows: held.map(contract => ({
        label: contract.contractNumber ?? '',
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
function sum(amounts: string[]) {
  const known = amounts.filter(amount => amount !== '')
  return known.length > 0 ? known.reduce((total, amount) => total + Number(amount), 0) : ''
}

function day(date: string | null | undefined) {
  return displayDateTime(date, 'YYYY-MM-DD', 'DD/MM/YYYY')
}
