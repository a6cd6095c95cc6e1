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

/** Sets the customer limits to what a notification of this type tells of: the user's own, from `startDate` on. */
export function limitPreset(
  type: string,
  startDate: string | undefined,
  user: BasicUserInfo | undefined,
): UnknownAction[] {
  const start = dayjs(startDate)
  const ownLimits = (code: string | number) => [
    getValueRmCode([{ ...ownRmOption(user), code }]),
    getRmCode(user?.code ? [user.code] : []),
  ]
  switch (type) {
    case 'NOTIFICATION_LIMIT_RESIGN':
    case 'NOTI_LIMIT_RESIGN':
      return [
        getStartApproachDate(start.toDate()),
        getEndApproachDate(start.add(60, 'day').toDate()),
        ...ownLimits(''),
        getClearLimit_Resign(),
        setListRegionState([]),
      ]
    case 'NOTIFICATION_LIMIT_NOT_ACTIVE':
    case 'NOTI_NOT_ACTIVE': {
      // The days that a shorter month lacks run on into the next one.
      const end = start.toDate()
      end.setMonth(end.getMonth() + 1)
      return [
        getStartAllotmentDate(start.toDate()),
        getsndAllotmentDate(end),
        ...ownLimits(0),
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
        ...ownLimits(''),
        getClearLow_Mining(),
        setListRegionState([]),
      ]
    default:
      return []
  }
}
