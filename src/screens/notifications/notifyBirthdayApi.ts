import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { CommonItem } from '#/api/loginTypes'
import { withId } from '#/api/withId'

export type BirthdayNotice = {
  id: string
  customerCode: string
  customerName: string
  /** Empty when the notice is the company's own. */
  position?: string | null
  fullName?: string | null
  phone?: string | null
  email?: string | null
  dateOfBirth?: string | null
  age?: number | string | null
  segment?: string | null
}

export type BirthdayNoticeGroup = { groupName: string; customers?: BirthdayNotice[] | null }

export const notifyBirthdayApi = {
  fetchPosition: () =>
    apiClient.get<{ content: CommonItem[] }>(ApiEndpoints.MS_CATEGORY.COMMON_CATEGORY, {
      commonCategoryCode: 'CONTACT_POSITION',
    }),

  fetchListBirthday: () => apiClient.get<BirthdayNoticeGroup[]>(ApiEndpoints.MS_ADMIN.LIST_NOTIFY_BIRTHDAY),

  deleteNotifyBirthday: (id: string) =>
    apiClient.delete(withId(ApiEndpoints.MS_ADMIN.DELETE_NOTIFY_BIRTHDAY, id)),
}
