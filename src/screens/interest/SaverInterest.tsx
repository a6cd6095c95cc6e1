/*
 * Lets the user choose a product and a currency and shows the rates for that pair. The choice and
 * the loaded tables live in the store's `interestState`; `useInterestTable` loads the table for
 * the current pair and writes it back there. Choosing a new value changes the store and with it
 * the key of the load, while choosing the current value again only loads if no table is stored for
 * the pair.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { AppDropdownPicker } from '#/components/menus/AppDropdownPicker'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { formatNumber } from '#/utils/numbers'
import { type InterestTableRow, rateColumns, toInterestTable } from './depositRates'
import { interestApi } from './interestApi'
import { fetchCommonCategory, setCacheData, setCurrency, setProductItem } from './interestSlice'

/** Table of the deposit interest rates by term, for one product and one currency. */
export function SaverInterest() {
  const dispatch = useAppDispatch()
  const { productList, currencyList, productItem, currency, responseError } = useAppSelector(
    state => state.interestState,
  )
  // One state serves both pickers, so opening one closes the other.
  const [openList, setOpenList] = useState<'product' | 'currency'>()
  const { table, loading, errorString, retryPress, allowCache, retryIfMissing } = useInterestTable()
  // Show the loading error only if there are no products to show.
  const listError = productList.length === 0 ? responseError.error : ''

  const onChangeProduct = (value: string) => {
    // Choosing the current product again leaves the store and the load key unchanged, so nothing
    // would load without this explicit retry.
    if (value === productItem.value) return retryIfMissing()
    const product = productList.find(option => option.value === value)
    if (product) dispatch(setProductItem(product))
    allowCache()
  }
  const onChangeCurrency = (value: string) => {
    if (value === currency) return retryIfMissing()
    dispatch(setCurrency(value))
    allowCache()
  }
  return (
    <AppView style={styles.tab}>
      <AppText style={styles.lastUpdate}>
        <AppText boldOrLight="light">{translate('last_updated')}</AppText>
        {table?.lastUpdate}
      </AppText>
      <AppView style={styles.choices}>
        <AppView style={styles.product}>
          <AppDropdownPicker
            accessibilityLabel={translate('select_product')}
            items={productList}
            maxHeight={400}
            open={openList === 'product'}
            placeholder={translate('select_product')}
            notifiesOnReselect
            setOpen={open => setOpenList(open ? 'product' : undefined)}
            setValue={onChangeProduct}
            value={productItem.value}
          />
        </AppView>
        <AppView style={styles.currency}>
          <AppDropdownPicker
            accessibilityLabel={translate('select_currency')}
            items={currencyList}
            maxHeight={400}
            open={openList === 'currency'}
            placeholder={translate('select_currency')}
            notifiesOnReselect
            setOpen={open => setOpenList(open ? 'currency' : undefined)}
            setValue={onChangeCurrency}
            value={currency}
          />
        </AppView>
      </AppView>
      <DataTable
        columns={columnsOf(productItem.value)}
        emptyText={loading ? '' : undefined}
        errorString={listError || errorString}
        retryPress={listError ? () => dispatch(fetchCommonCategory()) : retryPress}
        rows={table?.data ?? []}
      />
      <AppText boldOrLight="light">{translate('time_definition')}</AppText>
      {loading && (
        <AppView style={styles.veil}>
          <AppLoadingIndicator color={colors.white} size="large" />
        </AppView>
      )}
    </AppView>
  )
}

/** Loads the deposit interest rates. Uses cached rates, except when the deposit tab has just been opened. */
function useInterestTable() {
  const dispatch = useAppDispatch()
  const { isLoadingLists, productItem, currency, cacheData } = useAppSelector(state => state.interestState)
  const { value: product, code } = productItem
  // Starts as false on each mount, so the first table is requested even if the store has one from
  // an earlier visit. The first change of product or currency sets it to true, and it stays so
  // until the tab unmounts.
  const [mayUseCache, setMayUseCache] = useState(false)
  // Undefined until a table for this pair is stored. The `?.` covers a currency that has no tables
  // yet.
  const known = cacheData[currency]?.[product]
  const { data: table, ...load } = useLoad({
    key: ['interestRate', currency, product],
    load: async () => {
      // Removes the square brackets at both ends, so "[04,LTTSME.]" is requested as "04,LTTSME.".
      // The load key, the cache and the columns keep using the unchanged `product`.
      const value = product.replace(/^[[\]]+|[[\]]+$/g, '')
      return toInterestTable(product, await interestApi.fetchInterestData({ value, currency, code }))
    },
    enabled: product !== '' && currency !== '',
    cached: mayUseCache ? known : undefined,
    store: response => {
      // A response with neither rows nor a date isn't stored, so choosing the same product again
      // sends a new request. A date alone is enough for the table to be stored.
      const isEmpty = response.data.length === 0 && !response.lastUpdate
      if (!isEmpty) dispatch(setCacheData({ currency, product, table: response }))
    },
  })
  // The spread comes first, so that the `loading` below replaces the one from `useLoad`.
  return {
    ...load,
    // Also true while the products and currencies load, because a selection made then would be lost.
    loading: load.loading || isLoadingLists,
    table,
    allowCache: () => setMayUseCache(true),
    /** Loads the table, unless it is already cached. */
    retryIfMissing: () => {
      // This tests the stored table and not `mayUseCache`, so a table that was loaded when the tab
      // opened counts too.
      if (!known) load.retryPress()
    },
  }
}

/**
 * The term column comes first and `rateColumns` supplies the others, from the same product that
 * the table was built for. A product of no known family therefore gets two columns: the term and a
 * single rate.
 */
function columnsOf(product: string): TableColumn<InterestTableRow>[] {
  return [
    {
      title: translate('period'),
      bold: true,
      cell: ({ term }) => (term === 'R' ? translate('interest_term_r') : term || '-'),
    },
    ...rateColumns(product).map(
      ([title, field]): TableColumn<InterestTableRow> => ({
        title: translate(title),
        align: 'center',
        // A term may lack some of the rates, so the value can be undefined or null. If only one
        // series has a rate for "14D", the other rate columns of that row have no value.
        cell: row => formatNumber(row[field], 2),
      }),
    ),
  ]
}

/**
 * The veil is absolutely positioned and rendered last, so it covers the pickers and the table
 * during a load. The flex values 8 and 2 make the product picker four times as wide as the
 * currency picker.
 */
const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: spacing.normal },
  currency: { flex: 2 },
  lastUpdate: { textAlign: 'center' },
  product: { flex: 8 },
  tab: { flex: 1, gap: spacing.normal },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: colors.dim,
    borderRadius: 6,
    justifyContent: 'center',
  },
})
