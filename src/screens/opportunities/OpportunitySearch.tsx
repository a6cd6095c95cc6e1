/*
 * Lets the user set the criteria for the opportunity list and start a search. The fields read from
 * and write to `saleOpportunitySliceV2`, so the list can build its request without any link to
 * this panel. Some criteria depend on others: the block limits the sources, the child product
 * determines the statuses, and the source decides whether the questionnaire status is offered.
 * Changing one of these therefore resets what depends on it. The search itself is just the
 * `getSale(true)` flag, which the list reacts to.
 */
import { useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { AppButton } from '#/components/buttons/AppButton'
import type { SearchCriterion } from '#/components/fields/SearchField'
import { SearchPanel } from '#/components/fields/SearchPanel'
import { upgradeCardApi } from '#/screens/cardIdentification/upgradeCardApi'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import type { AppDispatch, RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { commonOptions, createOption } from './options'
import { isZoriOrPreApproveOrScfPre } from './saleOpportunityEnums'
import {
  getBusinessRegistrationSource,
  getCustomerCode,
  getCustomerName,
  getCustomerTypeMerge,
  getMiningStatus,
  getNewChildProducts,
  getNewParentProduct,
  getSale,
  getSource,
  getStatusZori,
  getTaxCode,
  getView,
  trimSeach,
} from './saleOpportunityFilterSlice'
import { useProductCriteria } from './useProductCriteria'

const { COMMON_CODE, RS_NAME } = AppConstants

/** Search panel of the opportunity list, with a button to create an opportunity. */
export function OpportunitySearch() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { listCommonByCode } = useCommon()
  const blocks = useAppUser().getBlockByRm() ?? []
  const block = useAppSelector(state => state.saleOpportunitySliceV2.customerTypeMerge)
  const source = useAppSelector(state => state.saleOpportunitySliceV2.source)
  const parentProducts = useAppSelector(state => state.saleOpportunitySliceV2.parentProduct)
  const childProducts = useAppSelector(state => state.saleOpportunitySliceV2.childProducts)
  const productCode = useAppSelector(state => state.saleOpportunitySliceV2.newChildProducts)
  // Undefined until a child product is chosen that is in `listStatust`. Its `statusList` supplies
  // the options of the status picker.
  const product = useAppSelector(state => state.saleOpportunitySliceV2.listStatust).find(
    ({ idProductTree }) => idProductTree === productCode,
  )
  const { reloadChildren } = useProductCriteria()
  const [isCollapsed, setIsCollapsed] = useState(true)
  const changeCollapsed = (collapse: boolean) => {
    setIsCollapsed(collapse)
    // Load the child products each time the panel expands, because the previous request may have failed.
    if (!collapse) reloadChildren()
  }

  // This permission is used for finding the branches that the user manages. The list sends its
  // searches with a different one, `SALE_OPPORTUNITY_APP`.
  const { rsId } = usePermission(RS_NAME.RM)
  const managedBranches = useLoad({
    key: ['managedBranches', rsId],
    load: () => upgradeCardApi.getBranchByUser({ rsId, scope: 'VIEW' }),
  })

  // Each product has its own statuses, so reset the status when the product changes.
  const chooseProduct = (value: string) => {
    dispatch(getNewChildProducts(value))
    dispatch(getMiningStatus(''))
  }
  // Sources that have a questionnaire status start with a default one: 'UNAPPROVED' if the user
  // manages at least one branch, otherwise 'UNRECEIVED', which also applies while the branches are
  // still loading. For other sources the status is emptied, because its picker is hidden and a
  // leftover value would filter the list unseen.
  const chooseSource = (value: string) => {
    const defaultStatus = managedBranches.data?.length ? 'UNAPPROVED' : 'UNRECEIVED'
    dispatch(getSource(value))
    dispatch(getStatusZori(isZoriOrPreApproveOrScfPre(value) ? defaultStatus : ''))
  }

  // `value` is a selector on the root state, not a value, so the criteria can be described here
  // without reading each one in this component.
  const quick: SearchCriterion[] = [
    {
      kind: 'text',
      label: 'Mã cơ hội',
      maxLength: 50,
      // Despite its name, `taxCode` holds the opportunity code here, and the list sends it as
      // `code`.
      value: state => state.saleOpportunitySliceV2.taxCode,
      onChange: text => dispatch(getTaxCode(text)),
    },
    {
      kind: 'text',
      label: 'Mã khách hàng',
      maxLength: 300,
      value: state => state.saleOpportunitySliceV2.customerCode,
      onChange: text => dispatch(getCustomerCode(text)),
    },
    {
      kind: 'text',
      label: 'Tên khách hàng',
      maxLength: 300,
      value: state => state.saleOpportunitySliceV2.customerName,
      onChange: text => dispatch(getCustomerName(text)),
    },
    {
      kind: 'menu',
      label: 'Khối',
      options: blocks.map(({ code, name }) => createOption(code, name)),
      value: state => state.saleOpportunitySliceV2.customerTypeMerge,
      // Sources depend on the block, so the old source is cleared, and with it the questionnaire
      // status. The chosen child product and its status go too. The child products are reloaded
      // last, when the new criteria are already in the store.
      onChange: value => {
        dispatch(getCustomerTypeMerge(value))
        chooseSource('')
        chooseProduct('')
        reloadChildren()
      },
    },
  ]

  // The source options are the common items whose `value` includes the selected block; items
  // without a `value` are left out.
  const products: SearchCriterion[] = [
    {
      kind: 'text',
      label: 'ĐKKD',
      maxLength: 300,
      value: state => state.saleOpportunitySliceV2.businessRegistration,
      onChange: text => dispatch(getBusinessRegistrationSource(text)),
    },
    {
      kind: 'picker',
      label: 'Nguồn',
      options: [
        all,
        ...commonOptions(
          listCommonByCode(COMMON_CODE.SOURCE_SALE_OPPORTUNITY)?.filter(item => item.value?.includes(block)),
        ),
      ],
      value: state => state.saleOpportunitySliceV2.source,
      onChange: chooseSource,
    },
    {
      kind: 'picker',
      label: 'Sản phẩm cha',
      options: [all, ...parentProducts],
      value: state => state.saleOpportunitySliceV2.newParentProduct,
      // Choosing a parent product clears the child product and its status, which may belong to
      // another parent. Going back to "Tất cả" keeps the child product, since no parent excludes
      // it any more. The child products are reloaded either way.
      onChange: value => {
        dispatch(getNewParentProduct(value))
        if (value) chooseProduct('')
        reloadChildren()
      },
    },
    {
      kind: 'picker',
      label: 'Sản phẩm con',
      options: [all, ...childProducts],
      value: state => state.saleOpportunitySliceV2.newChildProducts,
      onChange: chooseProduct,
    },
  ]

  // The status picker is disabled until a child product is chosen, because the statuses come from
  // that product.
  const states: SearchCriterion[] = [
    {
      kind: 'picker',
      label: 'Trạng thái',
      disabled: !productCode,
      options: [
        all,
        ...(product?.statusList ?? []).map(({ status, description }) => createOption(status, description)),
      ],
      value: state => state.saleOpportunitySliceV2.status,
      onChange: value => dispatch(getMiningStatus(value)),
    },
    {
      kind: 'picker',
      label: 'Chế độ xem',
      options: views,
      value: state => state.saleOpportunitySliceV2.view,
      onChange: value => dispatch(getView(value)),
    },
  ]
  // `states` is a new array on each render, so adding to it here doesn't pile up pickers.
  if (isZoriOrPreApproveOrScfPre(source)) {
    states.push({
      kind: 'picker',
      label: 'Trạng thái phê duyệt bảng hỏi',
      options: [all, ...commonOptions(listCommonByCode(COMMON_CODE.OPPORTUNITY_QUESTIONS_STATUS))],
      value: state => state.saleOpportunitySliceV2.statusZori,
      onChange: value => dispatch(getStatusZori(value)),
    })
  }

  // `trimTexts` is dispatched as a function, which the store runs with `dispatch` and `getState`.
  return (
    <SearchPanel
      advanced={[products, states]}
      collapsed={isCollapsed}
      onToggleCollapsed={changeCollapsed}
      onSearch={() => dispatch(getSale(true))}
      onSubmit={() => dispatch(trimTexts)}
      quick={quick}
    >
      <AppButton
        accessibilityLabel="Tạo mới cơ hội bán"
        icon="plus-circle"
        mode="quiet"
        onPress={() => navigation.navigate('CreateSalesOpportunities')}
      />
    </SearchPanel>
  )
}

/**
 * Reads the texts from the store when it runs, so it trims what the user typed last. For example,
 * " A12 " becomes "A12". The three texts are written back in a single action.
 */
function trimTexts(dispatch: AppDispatch, getState: () => RootState) {
  const { customerName, taxCode, customerCode } = getState().saleOpportunitySliceV2
  dispatch(
    trimSeach({
      customerName: customerName.trim(),
      taxCode: taxCode.trim(),
      customerCode: customerCode.trim(),
    }),
  )
}

/**
 * Its empty value means that the criterion doesn't restrict the search. For the source, the list's
 * request turns it into null.
 */
const all = createOption('', 'Tất cả')

/**
 * `OpportunityMenu` receives these values as its `view` and passes them on to work out the rights,
 * so changing one here affects more than the search.
 */
const views = [
  createOption('0', 'Cơ hội của tôi'),
  createOption('1', 'Cơ hội có thể nhận'),
  createOption('2', 'Cơ hội tôi tạo'),
]
