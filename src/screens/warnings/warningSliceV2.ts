import type { RmRow } from '#/components/menus/RmMultiPickerV2'
import { createListFilterSlice } from '#/store/createListFilterSlice'
import type { AppDispatch, RootState } from '#/store/store'

const criteria = {
  /** Management warnings have the value 1, those of products and services 2. */
  checkSLA: { label: 'Cảnh báo SPDV', value: 2 },
  /** Of management warnings "1" stands for the commitments. */
  typeWarning: '',
  searchAdvanced: '',
  status: '' as string | null,
  /** The same due date twice: the value of the common one, and the code that the SLA report knows. */
  businessDate: '',
  businessDateV2: '',
  /** Whether commitments are kept ("01") or not ("02"). */
  evaluate: '02',

  BranchCode: [] as string[],
  RmCode: [] as string[],
  valueBranchCode: [] as RmRow[],
  valueRmCode: [] as RmRow[],
  DataBranch: [] as RmRow[],
  DataRM: [] as RmRow[],
}

export type WarningCriteria = typeof criteria

/** What the warnings are searched by. */
const warningSliceV2 = createListFilterSlice(
  criteria,
  ({ set, take }) => ({
    getCheckSLA: set('checkSLA'),
    getCustomerCode: set('typeWarning'),
    getCustomerName: set('searchAdvanced'),
    trimSeach: take('searchAdvanced'),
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

/** Which warnings are listed. */
export function warningMode({ checkSLA, typeWarning }: WarningCriteria) {
  if (checkSLA.value !== 1) return 'products'
  return typeWarning === '1' ? 'commitments' : 'sla'
}
