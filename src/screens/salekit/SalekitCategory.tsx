/*
 * Lets the user pick a category, then a product in it, and shows that product's details alongside.
 * `convertData` turns the nested categories into ids with lookup tables, and the state holds only
 * such ids. The details come from `useProductDetail`, which works with the product cache in the
 * Redux store. From a category with at least two products, the user can also open the comparison
 * dialog.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { CatalogueRow } from '#/catalogue/CatalogueRow'
import type { CategoryDTO, ProductInfo } from '#/catalogue/catalogueTypes'
import { convertData } from '#/catalogue/convertData'
import { ProductDetail } from '#/catalogue/ProductDetail'
import { useProductDetail } from '#/catalogue/useProductDetail'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { translate } from '#/i18n/translate'
import { listBox } from '#/platform/views/listRoles'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { Compare } from './Compare'
import { setProductDetail } from './salekitSlice'

/**
 * `canCompare` controls whether the compare button is offered.
 */
type Props = { categories: CategoryDTO[]; canCompare: boolean }

/**
 * Lists of categories and products, beside the details of the selected product. Initially, the first product
 * of the first category is selected.
 */
export function SalekitCategory({ categories, canCompare }: Props) {
  const dispatch = useAppDispatch()
  const cachedProducts = useAppSelector(state => state.salekitState.salekitProductDetail)
  const { category, product } = convertData(categories)
  // An unknown id gives an empty list. This covers the empty string that stands for the selected
  // category when there are no categories.
  const productsOf = (id: string) => category.byIds[id]?.products ?? []

  // The initial selection is taken from the categories of the first render. Later changes of the
  // prop don't move it while the component stays mounted.
  const [categorySelected, setCategorySelected] = useState(category.list[0] ?? '')
  const products = productsOf(categorySelected)
  // Undefined if the category has no products, in which case the comparison dialog isn't rendered
  // either.
  const [productSelected, setProductSelected] = useState(products[0])
  const [isComparing, setIsComparing] = useState(false)
  // The callback adds details to the same cached list that is passed in as the second argument.
  const detail = useProductDetail(productSelected, cachedProducts, info => dispatch(setProductDetail(info)))

  const chooseCategory = (id: string) => {
    // Tapping the open category again must not throw away the product that the user has selected
    // in it.
    if (id === categorySelected) return
    setCategorySelected(id)
    // Looks up the new category by `id`, because `products` still belongs to the old category
    // during this call.
    setProductSelected(productsOf(id)[0])
  }
  // The product list has the category as its `key`, so it is mounted anew for each category and
  // doesn't keep the old scroll position. `Compare` is mounted only while it is open, so its
  // pickers start from the current product each time.
  return (
    <AppView style={styles.panes}>
      <AppView style={styles.columns}>
        <AppFlatList
          contentContainerStyle={styles.rows}
          data={category.list}
          renderItem={({ item: id }) => (
            <CatalogueRow
              chosen={id === categorySelected}
              onPress={() => chooseCategory(id)}
              text={category.byIds[id]?.name}
            />
          )}
          style={styles.column}
          {...listBox('Danh mục')}
        />
        <AppFlatList
          contentContainerStyle={styles.rows}
          data={products}
          key={categorySelected}
          renderItem={({ item: id }) => (
            <CatalogueRow
              chosen={id === productSelected}
              onPress={() => setProductSelected(id)}
              text={product.byIds[id]?.shortName}
            />
          )}
          style={styles.column}
          {...listBox('Sản phẩm')}
        />
      </AppView>
      <AppView style={styles.detail}>
        <ProductDetail
          action={
            canCompare &&
            products.length > 1 && (
              <AppButton icon="compare" mode="quiet" onPress={() => setIsComparing(true)}>
                {translate('compare')}
              </AppButton>
            )
          }
          datesOf={datesOf}
          detail={detail}
        />
      </AppView>
      {isComparing && productSelected && (
        <Compare
          closeCompare={() => setIsComparing(false)}
          productSelected={productSelected}
          products={products.map(id => ({ value: id, label: product.byIds[id]?.name ?? '' }))}
        />
      )}
    </AppView>
  )
}

/**
 * The labels are translated when the function is called, not when the module is loaded.
 */
function datesOf({ upDatedDate, effectiveDate }: ProductInfo) {
  return [
    { label: translate('last_updated'), date: upDatedDate },
    { label: translate('effective_date'), date: effectiveDate },
  ]
}

/**
 * The lists and the details share the width 4 to 7: of 1100 points left after the gap, the lists
 * get 400 and the details 700.
 */
const styles = StyleSheet.create({
  column: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 },
  columns: { flex: 4, flexDirection: 'row', gap: spacing.sm },
  detail: { flex: 7 },
  panes: { flex: 1, flexDirection: 'row', gap: spacing.normal },
  rows: { paddingVertical: spacing.sm },
})
