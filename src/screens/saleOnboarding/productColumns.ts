import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import type { OpportunityProduct } from './saleTypes'

/** Returns the columns that all product tables in this folder share. */
export const productColumns = (): TableColumn<OpportunityProduct>[] => [
  { title: translate('index'), width: 60, cell: (_, index) => index + 1 },
  { title: translate('product_code'), width: 140, cell: ({ productCode }) => `${productCode}` },
  { title: translate('product_name'), weight: 2, cell: ({ productName }) => productName ?? '', bold: true },
  { title: translate('product_type'), cell: ({ productGroup }) => productGroup ?? '' },
]
