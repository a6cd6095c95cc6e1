/*
 * Describes the search fields as data and lets SearchPanel show them. Each criterion reads its
 * value from the Redux store and dispatches its change back there, so the component keeps no copy
 * of the criteria. A search sets the flag `checkSearch`, which ListCustomer watches in order to
 * load again with the criteria then in the store. The texts are trimmed in the store itself, by a
 * thunk that the panel gets as `onSubmit`.
 */
import type { CommonItem } from '#/api/loginTypes'
import type { SearchCriterion } from '#/components/fields/SearchField'
import { SearchPanel } from '#/components/fields/SearchPanel'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import type { FilterOption } from '#/store/createListFilterSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import type { AppDispatch, RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { withCode } from '#/utils/withCode'
import {
  getBranch,
  getCareer,
  getContractor,
  getCustomerCode360,
  getCustomerName360,
  getCustomerObjects,
  getCustomerType360,
  getHrsCode,
  getListResOnboard,
  getMiningStatus,
  getNumberPhone,
  getRmCode,
  getSegment,
  getTaxCode360,
  trimSeach,
} from './customerSliceV2'
import { useSearchOptions } from './useSearchOptions'

const { COMMON_CODE } = AppConstants

export function CustomerSearch() {
  const dispatch = useAppDispatch()
  const { listCommonByCode } = useCommon()
  const blocks = useAppUser().getBlockByRm() ?? []
  // Needed only for the menu's initial text: "SME" gives the text ending in SME, and any other
  // value, the empty one included, gives the one ending in CIB.
  const customerType = useAppSelector(state => state.customerSliceV2.customerType360)
  const industries = useAppSelector(state => state.customerSliceV2.DataCareer)
  // The options come from `tenderDataSlice`, although `customerSliceV2` has fields with the same
  // names. The chosen RM is still read from `customerSliceV2`, while the chosen branch is read
  // from `tenderDataSlice`.
  const { DataRM, DataBranch } = useAppSelector(state => state.tenderDataSlice)
  useSearchOptions()

  const quick: SearchCriterion[] = [
    {
      kind: 'text',
      label: 'Mã khách hàng',
      maxLength: 50,
      value: state => state.customerSliceV2.customerCode360,
      onChange: text => dispatch(getCustomerCode360(text)),
    },
    {
      kind: 'text',
      label: 'Mã số thuế',
      maxLength: 50,
      value: state => state.customerSliceV2.taxCode360,
      onChange: text => dispatch(getTaxCode360(text)),
    },
    {
      kind: 'text',
      label: 'Tên khách hàng',
      maxLength: 100,
      value: state => state.customerSliceV2.customerName360,
      onChange: text => dispatch(getCustomerName360(text)),
    },
    {
      kind: 'menu',
      label: 'Khối',
      options: blocks
        .filter(({ code }) => code === 'SME' || code === 'CIB')
        .map(({ code, name }) => ({ text: name, value: code, key: code })),
      value: state => state.customerSliceV2.customerType360,
      initialText: `Khách hàng doanh nghiệp ${customerType === 'SME' ? 'SME' : 'CIB'}`,
      onChange: value => dispatch(getCustomerType360(value)),
    },
  ]

  const advanced: SearchCriterion[][] = [
    [
      {
        kind: 'text',
        label: 'Số điện thoại',
        maxLength: 50,
        value: state => state.customerSliceV2.numberPhone,
        onChange: text => dispatch(getNumberPhone(text)),
      },
      {
        kind: 'picker',
        label: 'Trạng thái',
        options: toOptions(listCommonByCode(COMMON_CODE.CUSTOMER_STATUS), ({ code }) => code),
        value: state => state.customerSliceV2.miningStatus,
        onChange: value => dispatch(getMiningStatus(value)),
      },
      {
        kind: 'picker',
        label: 'RM Quản lý',
        options: DataRM,
        value: state => state.customerSliceV2.RmCode,
        // A user without an RM code has two options with the same `value`: "all RMs" and their own name.
        // Without this line, they couldn't switch back to "all RMs".
        notifiesOnReselect: true,
        // The order matters: `getRmCode` clears `hrsCode`, so `getHrsCode` has to come second or
        // the employee number just chosen would be lost. That number travels as the option's
        // `key`, since `value` holds the RM code.
        onChange: (value, { key }) => {
          dispatch(getRmCode(value))
          dispatch(getHrsCode(convertString(key)))
        },
      },
      {
        kind: 'picker',
        label: 'Đơn vị',
        options: DataBranch,
        // The branch may be a text or an array. An empty array gives undefined, so that no option
        // counts as chosen, whereas an empty text is passed on because it is the value of an "all"
        // option.
        value: ({ tenderDataSlice: { BranchCode } }) =>
          BranchCode.length === 0 && BranchCode !== '' ? undefined : convertString(BranchCode),
        onChange: value => dispatch(getBranch(value)),
      },
    ],
    [
      {
        kind: 'picker',
        label: 'Phân khúc',
        options: toOptions(listCommonByCode(COMMON_CODE.SEGMENT_CUSTOMER_CONFIG), ({ code, value }) =>
          value === 'SME' ? code : undefined,
        ),
        value: state => state.customerSliceV2.segment,
        onChange: value => dispatch(getSegment(value)),
      },
      {
        kind: 'picker',
        label: 'Đối tượng khách hàng',
        options: toOptions(listCommonByCode(COMMON_CODE.CUSTOMER_OBJECT), ({ value }) => value ?? ''),
        // The options above use the item's `value` rather than its `code`, because it may hold
        // several codes separated by commas, which ListCustomer splits for the request. An item
        // without a value gets "", the same as "all".
        value: state => state.customerSliceV2.customerObjects,
        onChange: value => dispatch(getCustomerObjects(value)),
      },
      {
        kind: 'picker',
        label: 'Ngành nghề kinh doanh',
        options: [
          all,
          ...industries.map(({ key, value }, index) => ({
            text: withCode(key, value),
            value: key,
            key: index + 1,
          })),
        ],
        value: state => state.customerSliceV2.career,
        onChange: value => dispatch(getCareer(value)),
      },
      {
        kind: 'text',
        label: 'Số ĐKKD',
        maxLength: 50,
        value: state => state.customerSliceV2.contractor,
        onChange: text => dispatch(getContractor(text)),
      },
    ],
  ]

  return (
    <SearchPanel
      advanced={advanced}
      onSubmit={() => dispatch(trimTexts)}
      onSearch={() => dispatch(getListResOnboard(true))}
      quick={quick}
    />
  )
}

/**
 * Being a thunk, it reads the texts as they are in the store when it runs, not as they were at the
 * last render. One action replaces all five, so no state exists with only some of them trimmed. "
 * An Phu " becomes "An Phu"; spaces inside a text stay.
 */
function trimTexts(dispatch: AppDispatch, getState: () => RootState) {
  const criteria = getState().customerSliceV2
  dispatch(
    trimSeach({
      customerName360: criteria.customerName360.trim(),
      taxCode360: criteria.taxCode360.trim(),
      customerCode360: criteria.customerCode360.trim(),
      contractor: criteria.contractor.trim(),
      numberPhone: criteria.numberPhone.trim(),
    }),
  )
}

/**
 * Its empty value equals the initial value of the criteria, so "all" means the same as never
 * having chosen. Key 0 is reserved for it; the other options count from 1.
 */
const all: FilterOption = { text: 'Tất cả', value: '', key: 0 }

/** Returns the options for a field. The first one is "Tất cả" (all). */
function toOptions(
  items: CommonItem[] = [],
  toValue: (item: CommonItem) => string | undefined,
): FilterOption[] {
  // An item for which `toValue` returns undefined is dropped, while one with "" is kept. The key
  // comes from the position in the full list: if the second of three items is dropped, the others
  // keep the keys 1 and 3.
  const options = items.flatMap((item, index) => {
    const value = toValue(item)
    return value === undefined ? [] : { text: item.name, value, key: index + 1 }
  })
  return [all, ...options]
}
