/*
 * Loads the birthday notifications, grouped by name, and the list of contact positions, and
 * deletes single notifications. Each response passes through a reader, and the exported types are
 * derived from these readers, so changing a reader's fields also changes the type that the slice
 * works with.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asCommonItem } from '#/api/loginTypes'
import { asList, asNothing, asPage, asRecord, asText } from '#/api/readers'
import { withId } from '#/api/withId'

const { MS_ADMIN, MS_CATEGORY } = ApiEndpoints

const asBirthdayNotice = asRecord({
  id: asText,
  customerCode: asText,
  customerName: asText,
  /** Job title of the person whose birthday it is. Empty if it is a company's anniversary. */
  position: asText,
  fullName: asText,
  phone: asText,
  email: asText,
  dateOfBirth: asText,
  age: asText,
  segment: asText,
})

export type BirthdayNotice = ReturnType<typeof asBirthdayNotice>

const asBirthdayNoticeGroup = asRecord({ groupName: asText, customers: asList(asBirthdayNotice) })

export type BirthdayNoticeGroup = ReturnType<typeof asBirthdayNoticeGroup>

export const notifyBirthdayApi = {
  // Returns a page rather than a plain list, so the slice takes the positions from `content`.
  fetchPosition: () =>
    apiClient
      .get(MS_CATEGORY.COMMON_CATEGORY, { commonCategoryCode: 'CONTACT_POSITION' })
      .then(asPage(asCommonItem)),

  fetchListBirthday: () => apiClient.get(MS_ADMIN.LIST_NOTIFY_BIRTHDAY).then(asList(asBirthdayNoticeGroup)),

  deleteNotifyBirthday: (id: string) =>
    apiClient.delete(withId(MS_ADMIN.DELETE_NOTIFY_BIRTHDAY, id)).then(asNothing),
}
