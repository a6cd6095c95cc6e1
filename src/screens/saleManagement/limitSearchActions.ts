import type { UnknownAction } from '@reduxjs/toolkit'
import type { BasicUserInfo } from '#/api/loginTypes'
import { ownRmOption } from '#/store/rmOptions'
import { dayjs } from '#/utils/dates'
import {
  getCacLoaiHanMuc,
  getClearLimit_Resign,
  getClearLow_Mining,
  getClearNotActive,
  getEndApproachDate,
  getRmCode,
  getStartAllotmentDate,
  getStartApproachDate,
  getsndAllotmentDate,
  getTyLeKhaiThacHanMuc,
  getValueHanMuc,
  getValueRmCode,
} from './customerlimitSlice'
import { setListRegionState } from './RegionSlice'

/**
 * Returns Redux actions that filter the list of credit limits after the user has tapped a notification.
 * `type` is the type of the notification.
 */
export function limitSearchActions(
  type: string,
  startDate: string | undefined,
  user: BasicUserInfo | undefined,
): UnknownAction[] {
  const start = dayjs(startDate)
  const ownRmFilter = (code: string | number) => [
    getValueRmCode([{ ...ownRmOption(user), code }]),
    getRmCode(user?.code ? [user.code] : []),
  ]
  switch (type) {
    case 'NOTIFICATION_LIMIT_RESIGN':
    case 'NOTI_LIMIT_RESIGN':
      return [
        getStartApproachDate(start.toDate()),
        getEndApproachDate(start.add(60, 'day').toDate()),
        ...ownRmFilter(''),
        getClearLimit_Resign(),
        setListRegionState([]),
      ]
    case 'NOTIFICATION_LIMIT_NOT_ACTIVE':
    case 'NOTI_NOT_ACTIVE': {
      // Don't add the month with dayjs: it turns 31 March into 30 April, but the range must end on 1 May.
      const end = start.toDate()
      end.setMonth(end.getMonth() + 1)
      return [
        getStartAllotmentDate(start.toDate()),
        getsndAllotmentDate(end),
        ...ownRmFilter(0),
        getClearNotActive(),
        setListRegionState([]),
      ]
    }
    case 'NOTIFICATION_LIMIT_LOW_MINING':
    case 'NOTI_LOW_MINING':
      return [
        getTyLeKhaiThacHanMuc('0'),
        getValueHanMuc([{ code: '', fullName: 'Hạn mức tổng', hrsCode: '0' }]),
        getCacLoaiHanMuc(['0']),
        ...ownRmFilter(''),
        getClearLow_Mining(),
        setListRegionState([]),
      ]
    default:
      return []
  }
}
