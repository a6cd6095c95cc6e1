import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { loginAPI } from '#/api/loginAPI'
import { usePagedList } from '#/api/usePagedList'
import { AppView } from '#/components/AppView'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { store } from '#/store/store'
import { newUsageRecord } from '#/store/usageLog'
import { useReloadFlag } from '#/store/useReloadFlag'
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

/** The tab of the leads. */
export function PotentialCustomerList() {
  const dispatch = useAppDispatch()
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.LEADS)?.rsid ?? ''
  const mustReload = useAppSelector(state => state.potentialCustomerState.loadKHTN)
  const rows = useAppSelector(state => state.potentialCustomerState.listPotentialCustomer)
  useEffectOnce(() => {
    loginAPI.saveTracking([newUsageRecord('PotentialCustomer', 'KHTN')]).catch(() => {})
  })

  const leads = usePagedList({
    load: async page => {
      const { industries, potentialFetchRequest } = store.getState().potentialCustomerState
      // What was ticked goes with the rows that it was ticked in.
      if (page === 0) dispatch(getListLeadCode([]))
      if (industries.data.length === 0) await dispatch(getIndustries()).unwrap()
      const criteria = { ...leadCriteria({ rsId }), ...potentialFetchRequest }
      const { content } = await potentialCustomerApi.fetchPotentialCustomer(criteria, page)
      return { rows: content ?? [], pages: content?.length === PAGE_SIZE ? page + 2 : page + 1 }
    },
    rows,
    store: (answer, page) => {
      const { listPotentialCustomer } = store.getState().potentialCustomerState
      dispatch(setPotentialList(page === 0 ? answer.rows : [...listPotentialCustomer, ...answer.rows]))
    },
  })
  const search = (criteria: LeadSearchRequest) => {
    dispatch(setFetchRequest(criteria))
    leads.retryPress()
  }
  const lower = () => dispatch(load_KHTN({ loadKHTN: false }))
  const [reloads, setReloads] = useState(0)
  useReloadFlag(mustReload !== false, lower, () => {
    if (mustReload === 'lastSearch') {
      leads.retryPress()
      return
    }
    // All leads again, and so an empty search panel over them.
    search(leadCriteria({ rsId }))
    setReloads(reloads + 1)
  })

  return (
    <AppView style={styles.screen}>
      <SearchBar key={reloads} onSearch={search} />
      <PotentialList {...leads} />
    </AppView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: spacing.normal, marginHorizontal: 15, marginTop: 15 },
})
