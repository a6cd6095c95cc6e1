/*
 * Renders the search panel of the onboarding list. The menus and date ranges read from
 * `onboardListSlice` and dispatch to it, while the branch and RM fields bring their own
 * components. Menu values are strings, so numeric codes are converted on the way into the store
 * and back on the way out. Changing the customer type goes further than storing a value: it also
 * signals the list after a short delay.
 */
import { useState } from 'react'
import type { SearchCriterion } from '#/components/fields/SearchField'
import type { FilterOption } from '#/store/createListFilterSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { convertString } from '#/utils/empty'
import { BranchField } from './BranchField'
import { dateRangeCriterion } from './dateRangeCriterion'
import { ListSearch } from './ListSearch'
import {
  getEndApproachDate,
  getListResOnboard,
  getMiningStatus,
  getSector,
  getStartAllotmentDate,
  getStartApproachDate,
  getsndAllotmentDate,
  setTypeCustomer,
} from './onboardListSlice'
import { RmField } from './RmField'

/** Wide enough to show the customer types in full. */
const LAST_COLUMN_WIDTH = 245

export function OnboardSearch() {
  const dispatch = useAppDispatch()
  const typeCustomer = useAppSelector(state => state.onboardListSlice.typeCustomer)
  // The status options depend on the customer type that is selected when the onboarding list opens. Later
  // changes don't affect them.
  const [statusOptions] = useState(typeCustomer === 1 ? [all, ...customerStatuses] : [all])

  const quick: SearchCriterion[] = [
    {
      kind: 'menu',
      label: 'Trạng thái',
      options: statusOptions,
      // The status is kept in `sector`. The similarly named `miningStatus` belongs to the approach
      // menu further down.
      value: state => convertString(state.onboardListSlice.sector),
      // Stays a string, because one of the statuses is a text. `toCode` would turn that one into
      // NaN.
      onChange: value => dispatch(getSector(value || null)),
    },
    {
      kind: 'menu',
      label: 'Loại khách hàng',
      width: LAST_COLUMN_WIDTH,
      notifiesOnReselect: true,
      options: customerTypes,
      value: state => convertString(state.onboardListSlice.typeCustomer),
      // The type is stored at once and the signal follows 500 ms later, so whatever the signal
      // starts already finds the new type in the store.
      onChange: value => {
        dispatch(setTypeCustomer(toCode(value)))
        setTimeout(() => dispatch(getListResOnboard(true)), 500)
      },
    },
  ]
  const advanced: SearchCriterion[][] = [
    [
      dateRangeCriterion({
        label: 'Thời gian nhận phân giao',
        // The allotment range covers when the customer was assigned, and the approach range after
        // it when the customer was contacted. Each has its own pair of fields in the slice.
        start: state => state.onboardListSlice.startAllotmentDate,
        setStart: getStartAllotmentDate,
        end: state => state.onboardListSlice.endAllotmentDate,
        setEnd: getsndAllotmentDate,
      }),
      dateRangeCriterion({
        label: 'Thời gian tiếp cận',
        start: state => state.onboardListSlice.startApproachDate,
        setStart: getStartApproachDate,
        end: state => state.onboardListSlice.endApproachDate,
        setEnd: getEndApproachDate,
      }),
      {
        kind: 'menu',
        label: 'Tình trạng khai thác',
        width: LAST_COLUMN_WIDTH,
        options: approachOptions,
        value: state => convertString(state.onboardListSlice.miningStatus),
        // Needs the conversion so that "Chưa tiếp cận" is stored as the number 0 and "Tất cả" as
        // null.
        onChange: value => dispatch(getMiningStatus(toCode(value))),
      },
    ],
    [
      { kind: 'other', label: 'Chi nhánh quản lý', field: <BranchField /> },
      { kind: 'other', label: 'RM Quản lý', field: <RmField list="onboardListSlice" /> },
    ],
  ]
  return <ListSearch advanced={advanced} list="onboardListSlice" quick={quick} />
}

/**
 * Keeps "nothing chosen" apart from code 0. Number('') is 0, so without the check clearing a menu
 * would select the option with value '0'. '' gives null, '0' gives 0 and '1' gives 1.
 */
const toCode = (value: string) => (value === '' ? null : Number(value))

/**
 * Shared by the three menus. Its null value stands for no filter, and its key 0 means that the
 * other options of a menu must start at 1.
 */
const all: FilterOption = { text: 'Tất cả', value: null, key: 0 }

const customerStatuses: FilterOption[] = [
  { text: 'Đã eKYC', value: '1906', key: 1 },
  { text: 'Đã ký CA', value: '1907', key: 2 },
  { text: 'Đã định danh', value: 'Hoàn thành định danh', key: 3 },
]

/**
 * Stored as 0 and 1 through `toCode`. Type 1 is also what makes the panel offer the customer
 * statuses.
 */
const customerTypes: FilterOption[] = [
  all,
  { text: 'KH chưa có code tại Korvel', value: '0', key: 1 },
  { text: 'KH đã có code tại Korvel ', value: '1', key: 2 },
]

const approachOptions: FilterOption[] = [
  all,
  { text: 'Đã tiếp cận ', value: '1', key: 1 },
  { text: 'Chưa tiếp cận ', value: '0', key: 2 },
]
