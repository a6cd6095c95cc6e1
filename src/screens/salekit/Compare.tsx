/*
 * Shows two products side by side, with a picker above each half and the compared attributes as a
 * list below. Each half has its own `useComparedProduct`, which keeps the picked product and loads
 * its details. Once both are there, `getCompareData` turns them into rows, and `CompareResult`
 * draws each row as a card. Loading and error states of the two halves are merged into one for the
 * result area.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { tariffApi } from '#/catalogue/tariffApi'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppAutoHeightWebView } from '#/components/cards/AppAutoHeightWebView'
import { CardTitle } from '#/components/cards/CardTitle'
import { AppModal } from '#/components/dialogs/AppModal'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppDropdownPicker } from '#/components/menus/AppDropdownPicker'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { translate } from '#/i18n/translate'
import { borders, colors, radii, sizes, spacing } from '#/theme/tokens'
import { getCompareData } from './getCompareData'

/**
 * `value` is the id with which the details are fetched, and `label` is the text for the picker.
 */
type Product = { value: string; label: string }
type Props = { products: Product[]; productSelected: string; closeCompare: () => void }

/** Dialog for comparing two products of the same category. */
export function Compare({ products, productSelected, closeCompare }: Props) {
  // The left half starts with the product that was selected when the dialog opened.
  const left = useComparedProduct(productSelected)
  // The right half starts with the first other product: with A, B and C in the list and B
  // selected, it is A. If there is no other product, both halves start with the same one.
  const right = useComparedProduct(
    products.find(({ value }) => value !== productSelected)?.value ?? productSelected,
  )
  const sides = [left, right]
  // Stays empty until both products are loaded, since a row needs both sides. `getCompareData`
  // gives each name once, which is why the list below can use `name` as its key.
  const rows = left.product && right.product ? getCompareData(left.product, right.product) : []
  const retryPress = () => {
    // Reloads just the halves that failed, so a product that has loaded is not requested again.
    for (const side of sides) if (side.errorString) side.retryPress()
  }
  return (
    <AppModal animationType="fade" onRequestClose={closeCompare}>
      <AppView style={styles.panel}>
        <AppView style={styles.header}>
          <AppTouchableOpacity
            accessibilityLabel={translate('back')}
            onPress={closeCompare}
            style={styles.back}
          >
            <AppMaterialIcon color={colors.black} name="arrow-left" size={sizes.iconLarge} />
          </AppTouchableOpacity>
          <AppText accessibilityRole="header" boldOrLight="bold" size="heading">
            {translate('compare')}
          </AppText>
        </AppView>
        <AppView style={styles.sides}>
          {sides.map(({ product, picker }, index) => (
            <AppView key={index} style={styles.side}>
              <AppDropdownPicker {...picker} items={products} />
              <AppText>
                <AppText boldOrLight="light">{translate('last_updated')}</AppText>
                {`${product?.upDatedDate ?? ''} `}
                <AppText boldOrLight="light">{translate('effective_date')}</AppText>
                {product?.effectiveDate}
              </AppText>
            </AppView>
          ))}
        </AppView>
        <AppViewWithErrorAndLoading
          errorString={left.errorString || right.errorString}
          isNodata={rows.length === 0}
          loading={left.loading || right.loading}
          retryPress={retryPress}
          style={styles.result}
          styleError={styles.box}
          styleLoading={styles.box}
          styleNodata={styles.box}
        >
          <AppFlatList
            contentContainerStyle={styles.rows}
            data={rows}
            keyExtractor={({ name }) => name}
            renderItem={({ item }) => <CompareResult {...item} />}
          />
        </AppViewWithErrorAndLoading>
      </AppView>
    </AppModal>
  )
}

/** Loads one of the two compared products. Also holds the state of its picker. */
function useComparedProduct(first: string) {
  // `first` only sets the initial value. Afterwards the picker alone decides, even if the dialog
  // is rendered again with another `first`.
  const [value, setValue] = useState(first)
  const [open, setOpen] = useState(false)
  // The picked value is part of the key, so each product is loaded under a key of its own.
  const { data: product, ...load } = useLoad({
    key: ['comparedProduct', value],
    load: () => tariffApi.fetchProductDetail(value),
  })
  // `picker` carries the props that are spread into the dropdown. The list of products is the same
  // for both halves, so the dialog adds it there.
  return { ...load, product, picker: { open, setOpen, setValue, value } }
}

/**
 * The contents of an attribute are HTML, so each side is drawn in a web view. Scrolling is off
 * inside them because the surrounding list scrolls. A side without the attribute gets an empty
 * string.
 */
function CompareResult({ name, left, right }: ReturnType<typeof getCompareData>[number]) {
  return (
    <AppView style={styles.card}>
      <CardTitle title={name} />
      <AppView style={styles.cells}>
        <AppAutoHeightWebView
          scrollEnabled={false}
          source={{ html: left }}
          startInLoadingState
          style={styles.side}
        />
        <AppView style={styles.line} />
        <AppAutoHeightWebView
          scrollEnabled={false}
          source={{ html: right }}
          startInLoadingState
          style={styles.side}
        />
      </AppView>
    </AppView>
  )
}

/**
 * `side` is used for the picker columns as well as for the web views, so a change to it affects
 * both. Its `flex: 1` gives the two halves equal widths. `box` is shared by the loading, error and
 * empty states.
 */
const styles = StyleSheet.create({
  back: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.control,
    height: sizes.touch,
    justifyContent: 'center',
    width: sizes.touch,
  },
  box: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 },
  card: { backgroundColor: colors.white, borderRadius: radii.card },
  cells: { flexDirection: 'row', gap: spacing.normal, padding: spacing.normal },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal },
  line: { backgroundColor: colors.borderGrey, width: borders.thin },
  panel: { backgroundColor: colors.clearBlue, flex: 1, gap: spacing.normal, padding: spacing.normal },
  result: { flex: 1 },
  rows: { gap: spacing.normal },
  side: { flex: 1, gap: spacing.sm },
  sides: { flexDirection: 'row', gap: spacing.normal },
})
