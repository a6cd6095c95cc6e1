import { StyleSheet } from 'react-native'
import { usePagedList } from '#/api/usePagedList'
import { AppView } from '#/components/basics/AppView'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { logStandaloneUsage } from '#/store/usageLog'
import { useFlagEffect } from '#/store/useFlagEffect'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { leadCriteria } from './leadCriteria'
import type { LeadSearchRequest } from './leadTypes'
import { PotentialList } from './PotentialList'
import { potentialCustomerApi } from './potentialCustomerApi'
import {
  getIndustries,
  getListLeadCode,
  load_KHTN,
  setFetchRequest,
  setPotentialList,
} from './potentialCustomerSlice'
import { SearchBar } from './SearchBar'

const PAGE_SIZE = 10

/** Tab with the search panel and the list of leads. */
export function PotentialCustomerList() {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.LEADS)
  const reloadFlag = useAppSelector(state => state.potentialCustomerState.loadKHTN)
  const rows = useAppSelector(state => state.potentialCustomerState.listPotentialCustomer)
  const lastSearch = useAppSelector(state => state.potentialCustomerState.potentialFetchRequest)
  const hasIndustries = useAppSelector(state => state.potentialCustomerState.industries.data.length > 0)
  useEffectOnce(() => logStandaloneUsage('PotentialCustomer', 'KHTN'))

  const leads = usePagedList({
    criteria: () => leadCriteria({ rsId, ...lastSearch }),
    load: async (page, criteria) => {
      if (page === 0) {
        // Uncheck all leads, because the new list may not contain them.
        dispatch(getListLeadCode([]))
        if (!hasIndustries) await dispatch(getIndustries()).unwrap()
      }
      const { content } = await potentialCustomerApi.fetchPotentialCustomer(criteria, page)
      return { rows: content, pages: content.length === PAGE_SIZE ? page + 2 : page + 1 }
    },
    rows,
    store: (answer, page) => dispatch(setPotentialList(page === 0 ? answer.rows : [...rows, ...answer.rows])),
  })
  const search = (criteria: LeadSearchRequest) => {
    dispatch(setFetchRequest(criteria))
    leads.retryPress()
  }
  const clearReloadFlag = () => dispatch(load_KHTN({ loadKHTN: false }))
  useFlagEffect(reloadFlag !== false, clearReloadFlag, () => {
    // Repeat the last search, or search for all leads that the user may see.
    if (reloadFlag === 'lastSearch') leads.retryPress()
    else search(leadCriteria({ rsId }))
  })

  return (
    <AppView style={styles.screen}>
      <SearchBar onSearch={search} />
      <PotentialList {...leads} />
    </AppView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: spacing.normal, marginHorizontal: 15, marginTop: 15 },
})
