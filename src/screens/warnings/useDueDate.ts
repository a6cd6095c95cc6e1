import type { SearchCriterion } from '#/components/fields/SearchField'
import { useCommon } from '#/session/AppCommonProvider'
import type { FilterOption } from '#/store/createListFilterSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { commonOptions } from './commonOptions'
import { getBusinessDate, getBusinessDateV2, warningMode } from './warningSliceV2'

/**
 * Returns the filter for the due date. Returns an empty list for revenue commitments, because they can't be
 * filtered by due date.
 */
export function useDueDate(): SearchCriterion[] {
  const dispatch = useAppDispatch()
  const mode = useAppSelector(state => warningMode(state.warningSliceV2))
  const status = useAppSelector(state => state.warningSliceV2.status)
  const businessDate = useAppSelector(state => state.warningSliceV2.businessDate)
  const dates = commonOptions(useCommon().listCommonByCode(AppConstants.COMMON_CODE.DUE_DATE_WARNING))

  // Find the selected option in `dates` and `slaDates` by its text, because each list has its own codes.
  const choose = (_: string, { text }: FilterOption) => {
    const date = dates.find(option => option.text === text)
    const slaDate = slaDates.find(option => option.text === text)
    if (date) dispatch(getBusinessDate(convertString(date.value)))
    if (slaDate) dispatch(getBusinessDateV2(slaDate.value))
  }
  const menu = { kind: 'menu', label: 'Ngày đến hạn', onChange: choose } as const

  if (mode === 'commitments') return []
  if (mode === 'sla') {
    return [{ ...menu, options: slaDates, value: state => state.warningSliceV2.businessDateV2 }]
  }
  return [
    {
      ...menu,
      // A status such as "overdue" limits the due date, so the due date filter only offers "Tất cả" (all).
      options: status ? dates.slice(0, 1) : dates,
      initialText: dates.find(({ value }) => value === businessDate)?.text,
      value: state => state.warningSliceV2.businessDate,
    },
  ]
}

const slaDates = [
  { text: 'Tất cả', value: '', key: 0 },
  { text: '1-3 ngày', value: '01', key: 1 },
  { text: '3-5 ngày', value: '02', key: 2 },
  { text: '5-7 ngày', value: '03', key: 3 },
  { text: 'Trên 7 ngày', value: '04', key: 4 },
]
