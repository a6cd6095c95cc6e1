import { createListFilterSlice, type DateBound, type RmOption } from '#/store/createListFilterSlice'

const criteria = {
  customerCode: '',
  customerName: '',
  taxCode: '',
  /** The number of the business registration. */
  DKKD: '',
  /** "MOI" for new limits, "CU" for old ones. */
  loaiLimit: '',
  /** When the limit expires. */
  startApproachDate: '' as DateBound,
  endApproachDate: '' as DateBound,
  /** When the active notice expires. */
  startAllotmentDate: '' as DateBound,
  endAllotmentDate: '' as DateBound,
  tyLeKhaiThacHanMuc: '',
  cacLoaiHanMuc: [] as string[],
  valueHanMuc: [] as Pick<RmOption, 'fullName' | 'hrsCode' | 'code'>[],
  DataRM: [] as RmOption[],
  RmCode: [] as string | string[],
  valueRmCode: [] as RmOption[],
  nameRm: '',
  /** Whether the search panel is unfolded. */
  fullSearch: false,
}

const rmChoice = ['DataRM', 'RmCode', 'valueRmCode', 'nameRm'] as const

/**
 * What the list of customer limits is searched by. Notifications open it with some criteria set; the three
 * resets that begin with "getClear" keep those and empty the others.
 */
const customerlimitSlice = createListFilterSlice(criteria, ({ set, take, resetBut }) => ({
  getAllListOnboard: resetBut('DataRM', 'fullSearch'),
  getClearLimit_Resign: resetBut('startApproachDate', 'endApproachDate', ...rmChoice, 'fullSearch'),
  getClearNotActive: resetBut('startAllotmentDate', 'endAllotmentDate', ...rmChoice, 'fullSearch'),
  getClearLow_Mining: resetBut(
    'tyLeKhaiThacHanMuc',
    'cacLoaiHanMuc',
    'valueHanMuc',
    ...rmChoice,
    'fullSearch',
  ),
  getCustomerCode: set('customerCode'),
  getCustomerName: set('customerName'),
  getTaxCode: set('taxCode'),
  trimSeach: take('customerName', 'taxCode', 'customerCode'),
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
