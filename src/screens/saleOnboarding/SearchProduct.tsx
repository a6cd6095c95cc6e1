import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { EVERYTHING } from '#/api/readers'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { useHandedOver } from '#/components/fields/useStateFromProp'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { spacing } from '#/theme/tokens'
import { productColumns } from './productColumns'
import { isSameCode, keyOf, offered, without } from './products'
import { saleOpportunityApi } from './saleOpportunityApi'
import type { OpportunityProduct } from './saleTypes'

type Props = {
  visible: boolean
  setVisible: (visible: boolean) => void
  /** What the opportunity has already. */
  held: OpportunityProduct[]
  chosen: OpportunityProduct[]
  onChoose: (products: OpportunityProduct[]) => void
  order: (a: OpportunityProduct, b: OpportunityProduct) => number
}

/** The catalogue to choose products from. What is marked stays so through every search, until it is taken over. */
export function SearchProduct({ visible, setVisible, held, chosen, onChoose, order }: Props) {
  const [text, setText] = useState('')
  const [search, setSearch] = useState('')
  const [marked, setMarked] = useHandedOver(chosen, products => products)
  const rmLevelCode = useAppUser()
    .getBodyRuleTitle()
    .find(({ divisionCode }) => divisionCode === 'SME')?.levelRmCode
  const { data = [], ...load } = useLoad({
    key: ['saleProducts', rmLevelCode, search],
    load: () =>
      saleOpportunityApi.fetchProducts({
        rmLevelCode,
        customerDivision: 'SME',
        search,
        page: 0,
        size: EVERYTHING,
      }),
  })
  if (!visible) return null

  const close = () => setVisible(false)
  const find = (wanted: string) => {
    setText(wanted)
    if (wanted === search) load.retryPress()
    else setSearch(wanted)
  }
  const rows = offered(data, held).sort(order)
  const keys = new Set(marked.map(keyOf))
  const isMarked = (product: OpportunityProduct) => keys.has(keyOf(product))
  const mark = (products: OpportunityProduct[], isOn: boolean) =>
    setMarked(isOn ? [...marked, ...without(products, marked)] : without(marked, products))
  const areAllMarked = rows.length > 0 && rows.every(isMarked)
  /** All rows of one code go together. */
  const toggle = (product: OpportunityProduct) =>
    mark(
      rows.filter(row => isSameCode(row, product)),
      !isMarked(product),
    )

  const columns: TableColumn<OpportunityProduct>[] = [
    {
      title: (
        <AppCheckBox
          accessibilityLabel={translate('all')}
          onPress={() => mark(rows, !areAllMarked)}
          status={areAllMarked ? 'checked' : 'unchecked'}
        />
      ),
      width: 60,
      cell: product => (
        <AppCheckBox
          accessibilityLabel={`${product.productName ?? product.productCode}`}
          onPress={() => toggle(product)}
          status={isMarked(product) ? 'checked' : 'unchecked'}
        />
      ),
    },
    ...productColumns(),
  ]
  return (
    <ModalSheet
      footer={
        <AppButton
          onPress={() => {
            close()
            onChoose(marked)
          }}
        >
          {translate('select')}
        </AppButton>
      }
      onClose={close}
      onRequestClose={close}
      scrolls={false}
      style={styles.sheet}
      title={translate('select_sale_product')}
    >
      <AppView style={styles.search}>
        <AppTextInput
          maxLength={200}
          onBlur={() => !text.trim() && setText('')}
          onChangeText={setText}
          onSubmitEditing={() => find(text)}
          placeholder={translate('search_placeholder')}
          style={styles.text}
          value={text}
        />
        <AppButton accessibilityLabel={translate('search')} icon="magnify" onPress={() => find(text)} />
      </AppView>
      <DataTable
        {...load}
        columns={columns}
        onPressRow={toggle}
        onRefresh={() => find('')}
        retryPress={() => find(text)}
        rows={rows}
      />
    </ModalSheet>
  )
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', gap: spacing.sm },
  sheet: { height: '90%', width: '70%' },
  text: { flex: 1 },
})
