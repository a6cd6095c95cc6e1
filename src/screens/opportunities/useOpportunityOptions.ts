import { organisationApi } from '#/api/organisationApi'
import { EVERYTHING } from '#/api/readers'
import { useLoad } from '#/api/useLoad'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import type { OpportunityValues } from './opportunityFormSlices'
import { commonOptions, namedOption, optionOf, productOptions } from './options'
import type { PickerOptions } from './PickerField'
import { saleOpportunityApi } from './saleOpportunityApi'
import { isPreApproveOrScfPre } from './saleOpportunityEnums'

const { COMMON_CODE, RS_NAME } = AppConstants

/** Trade finance: such opportunities are the RM's own, for products that his level may offer. */
export const TTTM = 'TTTM'

type Options = Record<
  'products' | 'branches' | 'handlers' | 'sources' | 'referrers' | 'statuses',
  PickerOptions
>

/** What the pickers of the form offer. Where a load fails, the user's own branch and name are left. */
export function useOpportunityOptions(form: OpportunityValues, isNew: boolean): Options {
  const { listCommonByCode } = useCommon()
  const user = useAppUser().getBasiclUserLoginInfo()
  const { blockCode, source } = form
  const isTttm = source === TTTM
  const products = useProducts(blockCode, source)

  const { rsId } = usePermission(isNew ? RS_NAME.SALE_OPPORTUNITY_APP : RS_NAME.RM)
  const branches = useLoad({
    key: ['opportunityBranches', rsId],
    load: () => organisationApi.fetchAllBranchesByUserV2({ scope: 'VIEW', rsId }),
  })
  const ownBranch = convertString(user?.branch)
  const branchCode = form.BranchCode || (isNew ? ownBranch : '')
  const handlers = useLoad({
    key: ['opportunityHandlers', blockCode, branchCode],
    load: () => organisationApi.fetchAllRMV2({ blockCode, branchCode }),
    enabled: branchCode !== '',
  })
  const referrers = useLoad({ key: ['referrers'], load: organisationApi.fetchPresenter })

  const self = namedOption(user?.hrsCode, user?.code, user?.fullName)
  const rms = handlers.data?.flatMap(rm => namedOption(rm.hrisCode, rm.rmCode, rm.rmName))
  const people = referrers.data?.flatMap(person => namedOption(person.hrsCode, person.code, person.fullName))

  const ofBlock = listCommonByCode(COMMON_CODE.SOURCE_SALE_OPPORTUNITY)?.filter(({ value }) =>
    value?.includes(blockCode),
  )
  const forNew = ofBlock?.filter(
    ({ code }) => !isPreApproveOrScfPre(code) && !(code === TTTM && form.LKH === 'KHTN'),
  )
  return {
    products,
    statuses: { options: commonOptions(listCommonByCode(COMMON_CODE.STATUS_SALE_OPPORTUNITY)) },
    branches: {
      options:
        branches.data && branches.data.length > 1
          ? branches.data.flatMap(({ code, name }) => namedOption(code, code, name))
          : namedOption(ownBranch, ownBranch, user?.branchName),
      disabled: branches.loading || isTttm,
    },
    handlers: {
      options: isNew ? [nobody, ...(rms ?? self)] : (rms ?? []),
      disabled: handlers.loading || isTttm,
    },
    sources: { options: commonOptions(isNew ? forNew : ofBlock), disabled: !isNew },
    referrers: {
      options: people ?? self,
      disabled: !isNew || referrers.loading || people?.length === 0,
    },
  }
}

const nobody = optionOf('', 'Chưa gán')

/** Products of the tree, or for trade finance those that the RM's level may offer. */
function useProducts(blockCode: string, source: string): PickerOptions {
  const level = useAppUser()
    .getBodyRuleTitle()
    .find(({ divisionCode }) => divisionCode === blockCode)?.levelRmCode
  const isTttm = source === TTTM
  const { data, loading } = useLoad({
    key: ['opportunityProducts', blockCode, isTttm && level],
    enabled: source !== '',
    load: async () => {
      if (!isTttm)
        return productOptions(await saleOpportunityApi.getViewModeV2({ lvl1: '', blockCode: [blockCode] }))
      const { content } = await saleOpportunityApi.getViewModeV3({
        code: level,
        customerDivision: blockCode,
        search: '',
        page: 0,
        size: EVERYTHING,
      })
      return content.flatMap(({ productCode, productName }) =>
        namedOption(productCode, productCode, productName),
      )
    },
  })
  return { options: data ?? [], disabled: loading || source === '' }
}
