import type { RmRow } from '#/components/menus/RmMultiPickerV2'
import { createListFilterSlice } from '#/store/createListFilterSlice'
import type { AppDispatch, RootState } from '#/store/store'

const criteria = {
  /**
   * Selected category. `value` is 1 for SLA and revenue commitment warnings, 2 for warnings about products
   * and services.
   */
  checkSLA: { label: 'Cảnh báo SPDV', value: 2 },
  /** Code of the selected warning type. */
  typeWarning: '',
  searchAdvanced: '',
  status: '' as string | null,
  /** Due date filter for product warnings. The SLA report has its own filter, `businessDateV2`. */
  businessDate: '',
  businessDateV2: '',
  /** Filters revenue commitments: "01" for fulfilled ones, "02" for unfulfilled ones. */
  evaluate: '02',

  BranchCode: [] as string[],
  RmCode: [] as string[],
  valueBranchCode: [] as RmRow[],
  valueRmCode: [] as RmRow[],
  DataBranch: [] as RmRow[],
  DataRM: [] as RmRow[],
}

export type WarningCriteria = typeof criteria

const warningSliceV2 = createListFilterSlice(
  criteria,
  ({ set, setFields }) => ({
    getCheckSLA: set('checkSLA'),
    getCustomerCode: set('typeWarning'),
    getCustomerName: set('searchAdvanced'),
    trimSeach: setFields('searchAdvanced'),
    getStatus: set('status'),
    getBusinessDate: set('businessDate'),
    getBusinessDateV2: set('businessDateV2'),
    getEvaluate: set('evaluate'),
    getBranch: set('BranchCode'),
    getRmCode: set('RmCode'),
    getValueBranch: set('valueBranchCode'),
    getValueRmCode: set('valueRmCode'),
    dataBranch: set('DataBranch'),
    dataRM: set('DataRM'),
    getListResOnboard: set('checkSearch'),
  }),
  'warningSliceV2',
)

export const {
  getCheckSLA,
  getCustomerCode,
  getCustomerName,
  trimSeach,
  getStatus,
  getBusinessDate,
  getBusinessDateV2,
  getEvaluate,
  getBranch,
  getRmCode,
  getValueBranch,
  getValueRmCode,
  dataBranch,
  dataRM,
  getListResOnboard,
} = warningSliceV2.actions
export const warningV2Reducer = warningSliceV2.reducer

export const trimSearchText = () => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(trimSeach({ searchAdvanced: getState().warningSliceV2.searchAdvanced.trim() }))
}

/** Returns which of the three lists of warnings is shown. */
export function warningMode({ checkSLA, typeWarning }: WarningCriteria) {
  if (checkSLA.value !== 1) return 'products'
  return typeWarning === '1' ? 'commitments' : 'sla'
}
