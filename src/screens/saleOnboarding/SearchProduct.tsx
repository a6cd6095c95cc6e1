/*
 * Loads products by search text and lets the user tick them in a table. `text` is what the user is
 * typing, `search` is what was last submitted and is part of the load key, and `checked` is the
 * selection. A new search replaces the rows but leaves `checked` alone, so one confirmation can
 * cover products from several searches.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ALL_ROWS } from '#/api/readers'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { useStateFromProp } from '#/components/fields/useStateFromProp'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { spacing } from '#/theme/tokens'
import { productColumns } from './productColumns'
import { exclude, isSameCode, keyOf, selectableProducts } from './products'
import { saleOpportunityApi } from './saleOpportunityApi'
import type { OpportunityProduct } from './saleTypes'

type Props = {
  visible: boolean
  setVisible: (visible: boolean) => void
  /** Products that the opportunity has on the server. */
  existing: OpportunityProduct[]
  selected: OpportunityProduct[]
  /**
   * Receives the whole selection, including products from `selected` that are still ticked, so the
   * caller must replace its list and not append to it.
   */
  onConfirm: (products: OpportunityProduct[]) => void
  /**
   * Comparison function for `sort`: a negative result puts `a` before `b`.
   */
  order: (a: OpportunityProduct, b: OpportunityProduct) => number
}

/** Dialog for selecting products from the catalogue. Products stay selected during further searches. */
export function SearchProduct({ visible, setVisible, existing, selected, onConfirm, order }: Props) {
  const [text, setText] = useState('')
  const [search, setSearch] = useState('')
  // Ticks change only this local copy. The caller's `selected` stays as it is until the user
  // confirms.
  const [checked, setChecked] = useStateFromProp(selected, products => products)
  // The RM level comes from the user's rule for the 'SME' division and is undefined without such a
  // rule. It is part of the load key, so a different level leads to a separate load.
  const rmLevelCode = useAppUser()
    .getBodyRuleTitle()
    .find(({ divisionCode }) => divisionCode === 'SME')?.levelRmCode
  // The rows default to an empty array until data arrives. All matches are requested as a single
  // page, so sorting and the "all" checkbox cover the complete result.
  const { data = [], ...load } = useLoad({
    key: ['saleProducts', rmLevelCode, search],
    load: () =>
      saleOpportunityApi.fetchProducts({
        rmLevelCode,
        customerDivision: 'SME',
        search,
        page: 0,
        size: ALL_ROWS,
      }),
  })
  // This return must stay below the hooks, because React requires the same hooks in every render,
  // whether the dialog is visible or not.
  if (!visible) return null

  const close = () => setVisible(false)
  // The text field is updated too, because a refresh calls this with an empty string and the field
  // must show what was searched.
  const find = (newSearch: string) => {
    setText(newSearch)
    // Submitting the same text again wouldn't change the load key, so the load is repeated
    // explicitly. Searching 'loan' twice sets `search` the first time and calls `retryPress` the
    // second time.
    if (newSearch === search) load.retryPress()
    else setSearch(newSearch)
  }
  // `sort` reorders in place, so `selectableProducts` has to return a new array and not the loaded
  // `data`.
  const rows = selectableProducts(data, existing).sort(order)
  // Products are compared by key because a later search returns new objects for the same products.
  const keys = new Set(checked.map(keyOf))
  const isChecked = (product: OpportunityProduct) => keys.has(keyOf(product))
  // Products that are already ticked are left out when adding, so none is listed twice. With A and
  // B ticked, turning on B and C gives A, B, C; turning off B and C then gives A.
  const check = (products: OpportunityProduct[], isOn: boolean) =>
    setChecked(isOn ? [...checked, ...exclude(products, checked)] : exclude(checked, products))
  // `every` returns true for an empty array, so without the length check the "all" box would be
  // ticked in an empty table.
  const areAllChecked = rows.length > 0 && rows.every(isChecked)
  /** Selects or deselects all rows with the same product code as `product`. */
  const toggle = (product: OpportunityProduct) =>
    check(
      rows.filter(row => isSameCode(row, product)),
      !isChecked(product),
    )

  const columns: TableColumn<OpportunityProduct>[] = [
    {
      title: (
        <AppCheckBox
          accessibilityLabel={translate('all')}
          onPress={() => check(rows, !areAllChecked)}
          status={areAllChecked ? 'checked' : 'unchecked'}
          style={innerFocusRing}
        />
      ),
      width: 60,
      // The accessibility label falls back to the product code if the name is null or undefined.
      cell: product => (
        <AppCheckBox
          accessibilityLabel={`${product.productName ?? product.productCode}`}
          onPress={() => toggle(product)}
          status={isChecked(product) ? 'checked' : 'unchecked'}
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
            onConfirm(checked)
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
          isSearch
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
