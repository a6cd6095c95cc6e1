/*
 * Describes the two support request lists as data, so that the same screen, search panel and table
 * can serve both. Each list pairs its own fetch function with its own rows and criteria in the
 * store, which keeps one list from overwriting the other. The columns that both tables show are
 * defined once and placed in each list's `columns`.
 */
import type { ActionCreatorWithPayload } from '@reduxjs/toolkit'
import { AppText } from '#/components/basics/AppText'
import type { TableColumn } from '#/components/tables/TableRow'
import type { RootState } from '#/store/store'
import { colors } from '#/theme/tokens'
import { withCode } from '#/utils/withCode'
import { onboardSupportApi } from '../onboardSupportApi'
import {
  setFetchRequest,
  setFetchRequestApprove,
  setOnboardSupportList,
  setOnboardSupportListApprove,
} from '../onboardSupportSlice'
import type { OnboardSupportListRequest, OnboardSupportRequest } from '../onboardSupportTypes'
import { statusOf, stepOf } from '../supportCodes'
import { CountSLA } from './CountSLA'

/**
 * The search fields of both lists together. Each list offers only some of them.
 */
type SearchField = 'mstInfo' | 'phone' | 'nameInfo' | 'emailInfo' | 'cbtnRm' | 'cbqlRm' | 'rmCode'

/** Settings that differ between the RM's list and the manager's list of support requests. */
export type SupportList = {
  usageCode: string
  usageName: string
  /**
   * Set or absent, never false. `SearchedRequests` passes it on to the detail screen and uses it
   * to choose the width of the action column.
   */
  isApprove?: true
  fetch: typeof onboardSupportApi.fetchOnboardSupportList
  /**
   * Must read the rows that `setRows` writes, because each further page is appended to what this
   * returns.
   */
  selectRows: (state: RootState) => OnboardSupportRequest[]
  setRows: ActionCreatorWithPayload<OnboardSupportRequest[]>
  /**
   * Must read what `setCriteria` writes: a search stores its criteria and then builds the request
   * from this selector.
   */
  selectCriteria: (state: RootState) => Partial<OnboardSupportListRequest>
  setCriteria: ActionCreatorWithPayload<Partial<OnboardSupportListRequest>>
  /** Fields that the search text can be compared with. The user selects one of them. */
  searchFields: { key: SearchField; text: string }[]
  /**
   * Each search starts from these empty texts. They must cover every key in `searchFields`;
   * otherwise, the text of an earlier search would stay active after the user switches to another
   * field.
   */
  emptySearchTexts: Pick<OnboardSupportListRequest, SearchField>
  /** Statuses that are selected in the search panel when the list opens. */
  initialStatuses: string[]
  /**
   * Codes that the status picker doesn't offer. They shouldn't overlap with `initialStatuses`, or
   * a status would be searched for that has no checkbox.
   */
  hiddenStatuses: string[]
  /**
   * Without the action column, which `SearchedRequests` adds at the end.
   */
  columns: TableColumn<OnboardSupportRequest>[]
}

/**
 * The number is coloured like a link, but the press is handled by the whole table row.
 */
const number: TableColumn<OnboardSupportRequest> = {
  title: 'Số ĐKKD',
  width: 166,
  cell: ({ mstInfo }) => (
    <AppText boldOrLight="bold" style={{ color: colors.primaryBlue }}>
      {mstInfo}
    </AppText>
  ),
}
const name: TableColumn<OnboardSupportRequest> = {
  title: 'Tên KH',
  width: 202,
  // A missing name leaves the cell blank.
  cell: ({ nameInfo }) => nameInfo ?? '',
  bold: true,
}
const phone: TableColumn<OnboardSupportRequest> = {
  title: 'Số điện thoại',
  width: 116,
  cell: row => row.phone ?? '',
}
const receiver: TableColumn<OnboardSupportRequest> = {
  title: 'CBQL tiếp nhận',
  width: 200,
  cell: ({ rmCbtn, nameCbtn }) => withCode(rmCbtn, nameCbtn, '---'),
}
const status: TableColumn<OnboardSupportRequest> = {
  title: 'Trạng thái',
  width: 166,
  // Text and colour come from the same lookup, so they can't disagree about a status.
  cell: row => {
    const { text, color } = statusOf(row.status)
    return <AppText style={{ color }}>{text}</AppText>
  },
}

/**
 * Completed requests ("05") aren't selected at first, but they aren't hidden either, so the user
 * can add them in the status picker.
 */
export const ownRequests: SupportList = {
  // Keep the leading space. It is part of the code in the usage log.
  usageCode: ' OnboardingSupport',
  usageName: 'Hỗ trợ khách hàng Onboarding QELTO',
  fetch: onboardSupportApi.fetchOnboardSupportList,
  selectRows: state => state.onboardSupportState.listOnboardSupport,
  setRows: setOnboardSupportList,
  selectCriteria: state => state.onboardSupportState.onboardSupportFetchRequest,
  setCriteria: setFetchRequest,
  searchFields: [
    { key: 'mstInfo', text: 'Số ĐKKD' },
    { key: 'phone', text: 'Số điện thoại' },
    { key: 'nameInfo', text: 'Họ tên người liên hệ' },
    { key: 'cbtnRm', text: 'CBQL tiếp nhận' },
    { key: 'cbqlRm', text: 'CBQL phê duyệt' },
  ],
  emptySearchTexts: { nameInfo: '', mstInfo: '', phone: '', emailInfo: '', cbtnRm: '', cbqlRm: '' },
  initialStatuses: ['01', '02', '03', '04'],
  hiddenStatuses: [],
  columns: [
    number,
    name,
    phone,
    { title: 'Dừng bước', width: 196, cell: ({ step }) => stepOf(step) },
    { title: 'SLA', width: 91, cell: ({ sla, status }) => <CountSLA sla={sla} status={status} /> },
    receiver,
    status,
  ],
}

/**
 * Starts with status "02" alone and keeps "01" and "05" out of the picker. In place of the step
 * and the SLA countdown, the table names the RM who handles the request.
 */
export const requestsToApprove: SupportList = {
  usageCode: 'OnboardingApproval',
  usageName: 'Phê duyệt hỗ trợ khách hàng Onboarding QELTO',
  isApprove: true,
  fetch: onboardSupportApi.fetchOnboardSupportListManage,
  selectRows: state => state.onboardSupportState.listOnboardSupportApprove,
  setRows: setOnboardSupportListApprove,
  selectCriteria: state => state.onboardSupportState.onboardSupportApproveFetchRequest,
  setCriteria: setFetchRequestApprove,
  searchFields: [
    { key: 'mstInfo', text: 'Số ĐKKD' },
    { key: 'phone', text: 'Số điện thoại' },
    { key: 'nameInfo', text: 'Họ tên người liên hệ' },
    { key: 'emailInfo', text: 'Email người liên hệ' },
    { key: 'rmCode', text: 'RM gửi yêu cầu duyệt' },
  ],
  emptySearchTexts: { nameInfo: '', mstInfo: '', phone: '', emailInfo: '', rmCode: '' },
  initialStatuses: ['02'],
  hiddenStatuses: ['01', '05'],
  columns: [
    number,
    name,
    phone,
    { title: 'RM hỗ trợ', width: 200, cell: ({ rmCode, nameRm }) => withCode(rmCode, nameRm, '---') },
    receiver,
    status,
  ],
}
