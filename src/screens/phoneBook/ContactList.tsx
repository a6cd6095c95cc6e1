/*
 * Connects the search fields to the store and loads matching businesses page by page. Typing only
 * updates the store, and submitting or choosing a customer type asks the list to load again. Each
 * load takes its search texts from the store through `searchOf`, and the chosen customer group
 * supplies the search function. `ListContactCustomer` then shows the rows.
 */
import { StyleSheet } from 'react-native'
import { usePagedList } from '#/api/usePagedList'
import {
  setCustomerCMT,
  setCustomerName,
  setCustomerPhone,
  setTaxCode,
  setTrimAllState,
  setTypeCustomer,
} from '#/company/data/contactListSlice'
import type { ContactSearchRequest } from '#/company/data/contactListTypes'
import { AppView } from '#/components/basics/AppView'
import type { SearchCriterion } from '#/components/fields/SearchField'
import { SearchPanel } from '#/components/fields/SearchPanel'
import { useAppDispatch, useAppSelector, useGetState } from '#/store/hooks'
import type { RootState } from '#/store/store'
import { spacing } from '#/theme/tokens'
import { customerGroups } from './customerGroups'
import { ListContactCustomer } from './ListContactCustomer'

/**
 * Must match the number of rows in a full first page, because a shorter one is taken as the end of
 * the list.
 */
const PAGE_SIZE = 10

/** The phone book tab: a search panel above a list of businesses. */
export function ContactList() {
  const dispatch = useAppDispatch()
  const getState = useGetState()
  const typeCustomer = useAppSelector(state => state.contactListState.typeCustomer)
  const customerGroup = customerGroups[typeCustomer]

  const entries = usePagedList({
    // Reads the store at the moment of the call, so texts changed since the last render are
    // included.
    criteria: () => searchOf(getState()),
    keepsRows: true,
    load: async (page, typed) => {
      const rows = await customerGroup.search(page === 0 ? typed : trimmed(typed), page)
      // The app loads pages until one is empty. It stops after the first page if that page isn't full.
      const hasMore = rows.length >= (page === 0 ? PAGE_SIZE : 1)
      // Pages count from 0, so `page + 1` means that this was the last one. A first page of 10
      // rows gives 2 pages and one of 7 gives 1. On page 3, a single row gives 5 and an empty page
      // gives 4.
      return { rows, pages: hasMore ? page + 2 : page + 1 }
    },
  })

  const criteria: SearchCriterion[] = [
    ...texts.map(
      ({ field, set, ...text }): SearchCriterion => ({
        ...text,
        kind: 'text',
        value: state => state.contactListState[field],
        onChange: typed => dispatch(set(typed)),
        keepsWhitespace: true,
      }),
    ),
    {
      kind: 'menu',
      label: 'Loại khách hàng',
      width: 245,
      notifiesOnReselect: true,
      options: Object.entries(customerGroups).map(([key, { text }]) => ({ text, value: key, key })),
      // The menu works with strings while the store holds 0 or 1, so the value is converted here
      // and back again in `onChange`.
      value: state => String(state.contactListState.typeCustomer),
      onChange: value => {
        dispatch(setTypeCustomer(value === '1' ? 1 : 0))
        entries.retryPress()
      },
    },
  ]

  const submit = () => {
    entries.retryPress()
    // The texts are read now and not when the timer fires, so the delayed action carries what was
    // submitted.
    const searched = searchOf(getState())
    setTimeout(() => dispatch(setTrimAllState(searched)), 1000)
  }

  return (
    <AppView style={styles.screen}>
      <SearchPanel onSubmit={submit} quick={criteria} />
      <ListContactCustomer
        {...entries}
        onRefresh={entries.refresh}
        showsStatus={customerGroup.showsStatus}
        typeCustomer={typeCustomer}
      />
    </AppView>
  )
}

/**
 * `as const` keeps each `field` a literal type, so that it can index the store's state. `field`
 * and `set` must name the same text, or typing would change another field than the one shown.
 */
const texts = [
  { label: 'Mã số thuế', field: 'taxCode', set: setTaxCode, maxLength: 30 },
  { label: 'Tên khách hàng', field: 'customerName', set: setCustomerName, maxLength: 250 },
  {
    label: 'Số điện thoại',
    field: 'customerPhone',
    set: setCustomerPhone,
    maxLength: 20,
    keyboardType: 'numeric',
  },
  { label: 'GTTT người đại diện', field: 'customerCMT', set: setCustomerCMT, maxLength: 50 },
] as const

/**
 * Renames two fields for the request: `customerPhone` becomes `phone`, and `customerCMT` becomes
 * `certificateId`.
 */
function searchOf(state: RootState): ContactSearchRequest {
  const { taxCode, customerName, customerPhone, customerCMT } = state.contactListState
  return { taxCode, customerName, phone: customerPhone, certificateId: customerCMT }
}

/**
 * Expects all four texts to be strings. An empty one is fine, but null would throw.
 */
const trimmed = ({ taxCode, customerName, phone, certificateId }: ContactSearchRequest) => ({
  taxCode: taxCode.trim(),
  customerName: customerName.trim(),
  phone: phone.trim(),
  certificateId: certificateId.trim(),
})

const styles = StyleSheet.create({
  screen: { flex: 1, gap: spacing.normal, marginHorizontal: 15, marginTop: 15 },
})
