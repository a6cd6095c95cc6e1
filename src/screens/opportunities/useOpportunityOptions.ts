/*
 * Supplies the choices for each picker of the opportunity form and tells which pickers are
 * disabled. The user's session, the shared code lists and several loads feed into one record,
 * which is rebuilt from the current form values on each render. Division, source and branch
 * therefore steer the other pickers: a new branch changes the handlers, a new source the products.
 * The user's own data fills some lists while nothing is loaded.
 */
import { organisationApi } from '#/api/organisationApi'
import { ALL_ROWS } from '#/api/readers'
import { useLoad } from '#/api/useLoad'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import type { OpportunityValues } from './opportunityFormSlices'
import { codeNameOption, commonOptions, createOption, productOptions } from './options'
import type { PickerOptions } from './PickerField'
import { saleOpportunityApi } from './saleOpportunityApi'
import { isPreApproveOrScfPre } from './saleOpportunityEnums'

const { COMMON_CODE, RS_NAME } = AppConstants

/** Code for sales opportunities that come from trade finance. */
export const TRADE_FINANCE = 'TTTM'

type Options = Record<
  'products' | 'branches' | 'handlers' | 'sources' | 'referrers' | 'statuses',
  PickerOptions
>

/** Loads the options of the pickers in the opportunity form. */
export function useOpportunityOptions(form: OpportunityValues, isNew: boolean): Options {
  const { listCommonByCode } = useCommon()
  const user = useAppUser().getBasiclUserLoginInfo()
  const { blockCode, source } = form
  const isTradeFinance = source === TRADE_FINANCE
  const products = useProducts(blockCode, source)

  const { rsId } = usePermission(isNew ? RS_NAME.SALE_OPPORTUNITY_APP : RS_NAME.RM)
  const branches = useLoad({
    key: ['opportunityBranches', rsId],
    load: () => organisationApi.fetchAllBranchesByUserV2({ scope: 'VIEW', rsId }),
  })
  const ownBranch = convertString(user?.branch)
  // A new form without a chosen branch lists the handlers of the user's own branch. When editing,
  // an empty branch stays empty, and no handlers are loaded.
  const branchCode = form.BranchCode || (isNew ? ownBranch : '')
  const handlers = useLoad({
    key: ['opportunityHandlers', blockCode, branchCode],
    load: () => organisationApi.fetchAllRMV2({ blockCode, branchCode }),
    enabled: branchCode !== '',
  })
  const referrers = useLoad({ key: ['referrers'], load: organisationApi.fetchPresenter })

  const ownOption = codeNameOption(user?.hrsCode, user?.code, user?.fullName)
  // The option's value is the employee number, as stored in `NXL`, while the text shows the RM
  // code. RMs without an employee number are left out.
  const rms = handlers.data?.flatMap(rm => codeNameOption(rm.hrisCode, rm.rmCode, rm.rmName))
  const people = referrers.data?.flatMap(person =>
    codeNameOption(person.hrsCode, person.code, person.fullName),
  )

  const blockSources = listCommonByCode(COMMON_CODE.SOURCE_SALE_OPPORTUNITY)?.filter(({ value }) =>
    value?.includes(blockCode),
  )
  // Drops PRE_APPROVE, SCF_PRE and HOA_DON_QELTO but keeps ZORI. Trade finance is dropped as well
  // if the customer is a lead. An existing opportunity keeps the full list, so that its source can
  // still be shown.
  const newOpportunitySources = blockSources?.filter(
    ({ code }) => !isPreApproveOrScfPre(code) && !(code === TRADE_FINANCE && form.LKH === 'KHTN'),
  )
  // With one branch or none loaded, the user's own branch is the only choice. `people?.length ===
  // 0` disables the referrers only after an empty list has arrived, not when `people` is
  // undefined.
  return {
    products,
    statuses: { options: commonOptions(listCommonByCode(COMMON_CODE.STATUS_SALE_OPPORTUNITY)) },
    branches: {
      options:
        branches.data && branches.data.length > 1
          ? branches.data.flatMap(({ code, name }) => codeNameOption(code, code, name))
          : codeNameOption(ownBranch, ownBranch, user?.branchName),
      disabled: branches.loading || isTradeFinance,
    },
    handlers: {
      options: isNew ? [unassigned, ...(rms ?? ownOption)] : (rms ?? []),
      disabled: handlers.loading || isTradeFinance,
    },
    sources: { options: commonOptions(isNew ? newOpportunitySources : blockSources), disabled: !isNew },
    referrers: {
      options: people ?? ownOption,
      disabled: !isNew || referrers.loading || people?.length === 0,
    },
  }
}

/**
 * Made with `createOption`, because `codeNameOption` returns no option for an empty key. Choosing
 * it stores an empty `NXL`, which means that nobody handles the opportunity.
 */
const unassigned = createOption('', 'Chưa gán')

/** Loads the product options. For trade finance, the options depend on the RM's level. */
function useProducts(blockCode: string, source: string): PickerOptions {
  // The level belongs to the form's division, and is undefined if the user has no rule for that
  // division.
  const level = useAppUser()
    .getBodyRuleTitle()
    .find(({ divisionCode }) => divisionCode === blockCode)?.levelRmCode
  const isTradeFinance = source === TRADE_FINANCE
  // The level is part of the key only for trade finance. SELF and ZORI in division SME both give
  // `['opportunityProducts', 'SME', false]`, as their requests are the same.
  const { data, loading } = useLoad({
    key: ['opportunityProducts', blockCode, isTradeFinance && level],
    enabled: source !== '',
    load: async () => {
      if (!isTradeFinance)
        return productOptions(await saleOpportunityApi.getViewModeV2({ lvl1: '', blockCode: [blockCode] }))
      // The endpoint works in pages, so the first page is requested with `ALL_ROWS` as its size to
      // fill the picker in one go.
      const { content } = await saleOpportunityApi.getViewModeV3({
        code: level,
        customerDivision: blockCode,
        search: '',
        page: 0,
        size: ALL_ROWS,
      })
      return content.flatMap(({ productCode, productName }) =>
        codeNameOption(productCode, productCode, productName),
      )
    },
  })
  return { options: data ?? [], disabled: loading || source === '' }
}
