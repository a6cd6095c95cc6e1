import { createListFilterSlice, type DateBound, type RmOption } from '#/store/createListFilterSlice'

const criteria = {
  customerCode: '',
  customerName: '',
  taxCode: '',
  /** Business registration number. */
  DKKD: '',
  /** "MOI" for new credit limits, "CU" for old ones, "" for both. */
  loaiLimit: '',
  /** Search range for the credit limit's expiry date, despite the names of the fields. */
  startApproachDate: '' as DateBound,
  endApproachDate: '' as DateBound,
  /** Search range for the expiry date of the credit limit notice, despite the names of the fields. */
  startAllotmentDate: '' as DateBound,
  endAllotmentDate: '' as DateBound,
  tyLeKhaiThacHanMuc: '',
  cacLoaiHanMuc: [] as string[],
  valueHanMuc: [] as Pick<RmOption, 'fullName' | 'hrsCode' | 'code'>[],
  DataRM: [] as RmOption[],
  RmCode: [] as string | string[],
  valueRmCode: [] as RmOption[],
  nameRm: '',
  /** True while the search panel is expanded. */
  fullSearch: false,
}

const rmChoice = ['DataRM', 'RmCode', 'valueRmCode', 'nameRm'] as const

/**
 * Search criteria for the list of credit limits. The `getClear…` actions remove old criteria when a
 * notification opens the list.
 */
const customerlimitSlice = createListFilterSlice(criteria, ({ set, setFields, resetExcept }) => ({
  getAllListOnboard: resetExcept('DataRM', 'fullSearch'),
  getClearLimit_Resign: resetExcept('startApproachDate', 'endApproachDate', ...rmChoice, 'fullSearch'),
  getClearNotActive: resetExcept('startAllotmentDate', 'endAllotmentDate', ...rmChoice, 'fullSearch'),
  getClearLow_Mining: resetExcept(
    'tyLeKhaiThacHanMuc',
    'cacLoaiHanMuc',
    'valueHanMuc',
    ...rmChoice,
    'fullSearch',
  ),
  getCustomerCode: set('customerCode'),
  getCustomerName: set('customerName'),
  getTaxCode: set('taxCode'),
  trimSeach: setFields('customerName', 'taxCode', 'customerCode'),
  getDKKD: set('DKKD'),
  getLoaiLimit: set('loaiLimit'),
  getTyLeKhaiThacHanMuc: set('tyLeKhaiThacHanMuc'),
  getCacLoaiHanMuc: set('cacLoaiHanMuc'),
  getValueHanMuc: set('valueHanMuc'),
  getStartApproachDate: set('startApproachDate'),
  getEndApproachDate: set('endApproachDate'),
  getStartAllotmentDate: set('startAllotmentDate'),
  getsndAllotmentDate: set('endAllotmentDate'),
  getListResOnboard: set('checkSearch'),
  getFullSearch: set('fullSearch'),
  dataRM: set('DataRM'),
  getRmCode: set('RmCode'),
  getValueRmCode: set('valueRmCode'),
  getNameRm: set('nameRm'),
}))

export const {
  getAllListOnboard,
  getClearLimit_Resign,
  getClearNotActive,
  getClearLow_Mining,
  getCustomerCode,
  getCustomerName,
  getTaxCode,
  trimSeach,
  getDKKD,
  getLoaiLimit,
  getTyLeKhaiThacHanMuc,
  getCacLoaiHanMuc,
  getValueHanMuc,
  getStartApproachDate,
  getEndApproachDate,
  getStartAllotmentDate,
  getsndAllotmentDate,
  getListResOnboard,
  getFullSearch,
  dataRM,
  getRmCode,
  getValueRmCode,
  getNameRm,
} = customerlimitSlice.actions
export const customerlimitReducer = customerlimitSlice.reducer
