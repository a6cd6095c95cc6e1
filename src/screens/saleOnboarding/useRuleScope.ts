/*
 * Loads the RMs and branches that the user's permission rules allow and puts the combined scope in
 * the Redux store. A screen gets the state of that load back, unless `getErrorTitle` reports an
 * error, which then replaces it together with its own retry.
 */
import { useLoad } from '#/api/useLoad'
import { useAppUser } from '#/session/AppUserProvider'
import { loadTitles } from '#/session/startSession'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { parseBodyForListBranchApi, parseBodyForListRmApi, ruleScopeOf } from './ruleScope'
import { saleOpportunityApi } from './saleOpportunityApi'
import { setRuleScope } from './saleOpportunitySlice'

/** Loads the branches and RMs that the user's permission rules allow. */
export function useRuleScope() {
  const dispatch = useAppDispatch()
  const { getBasiclUserLoginInfo, getErrorTitle, getListBlocks, getListRuleTitle } = useAppUser()
  const { rsId } = usePermission(AppConstants.RS_NAME.OPPORTUNITY)
  const rules = getListRuleTitle()
  const blocks = getListBlocks()

  const scope = useLoad({
    key: ['ruleScope', rsId, rules, blocks],
    load: async () => {
      // The requests run one after the other, so if this one fails the branches are not requested.
      const rms = await saleOpportunityApi.fetchRmsByUser(parseBodyForListRmApi(rules, rsId, 'VIEW'))
      const branches = await saleOpportunityApi.fetchBranchesByUser(
        parseBodyForListBranchApi(rules, rsId, 'VIEW'),
      )
      return ruleScopeOf(rules, blocks, rms, branches)
    },
    store: found => dispatch(setRuleScope(found)),
    enabled: rules.length > 0,
  })

  const errorString = getErrorTitle()
  // Without rules the load is disabled, so an empty list is reported as still loading.
  if (!errorString) return { ...scope, loading: scope.loading || rules.length === 0 }
  const hrsCode = getBasiclUserLoginInfo()?.hrsCode ?? ''
  return { loading: false, errorString, retryPress: () => loadTitles(hrsCode) }
}
