import { AppConstants } from '#/utils/constants'
import type { CustomerProfileRow } from './customerTypes'

const { COMMON_CODE, DivisionType } = AppConstants

/** A category of a pie chart. `count` is the name of the field with the number of customers. */
type Category = [code: string, count: keyof CustomerProfileRow, color: string]

const status: Category[] = [
  ['ACTIVE', 'nbrCstStActive', '#58CF8D'],
  ['INACTIVE', 'nbrCstStInActive', '#EBEBEC'],
  ['DORMANT', 'nbrCstStDormant', '#FFA95A'],
  ['NOT_YET_RATE', 'nbrCstStOther', '#737373'],
]

const object: Category[] = [
  ['PRIVATE', 'nbrCstTargertPremier', '#5E81F4'],
  ['VIP', 'nbrCstTargertVip', '#737373'],
  ['THONG_THUONG', 'nbrCstTargertNormal', '#58CF8D'],
  ['CHUAXACDINH', 'nbrCstTargertOther', '#FFA95A'],
]

const segmentSme: Category[] = [
  ['VUA', 'nbrCstSegVua', '#737373'],
  ['NHO', 'nbrCstSegNho', '#FFA95A'],
  ['SIEUNHO', 'nbrCstSegSieuNho', '#5E81F4'],
  ['SME_NOT_YET_RATE', 'nbrCstSegOther', '#737373'],
]

const segmentCib: Category[] = [['CIB', 'nbrCstSegCIB', '#4A6290']]

/** Returns the pie charts for a division (SME or CIB): by status, customer type and segment. */
export const piesOf = (block: string) => [
  { title: 'Trạng thái', common: COMMON_CODE.DASHBOARD_CUSTOMER_STATUS, categories: status },
  { title: 'Đối tượng Khách hàng', common: COMMON_CODE.CUSTOMER_OBJECT, categories: object },
  {
    title: 'Phân khúc',
    common: COMMON_CODE.SEGMENT_CUSTOMER_CONFIG,
    categories: block === DivisionType.SME ? segmentSme : segmentCib,
  },
]
