/*
 * Shows the customers and leads in onboarding, with a live countdown for approaching each one. The
 * search criteria sit in `onboardListSlice`, apart from the branches, which come from the shared
 * `RegionSlice`; `searchOf` joins the two into one request when a search starts. `load` then
 * fetches the rows page by page and works out the number of pages, with a fallback for when the
 * count request fails. The small components at the end draw the cells that need a hook or a colour
 * of their own.
 */
import { StyleSheet } from 'react-native'
import { RowContactMenu } from '#/activity/RowContactMenu'
import { config } from '#/api/config'
import { AppText } from '#/components/basics/AppText'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { usePermission } from '#/session/usePermission'
import { useAppSelector, useGetState } from '#/store/hooks'
import { logListOpened } from '#/store/logListOpened'
import type { RootState } from '#/store/store'
import { borders, COLORS, colors, radii } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { displayData } from '#/utils/empty'
import { showTime } from '#/utils/showTime'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useNow } from '#/utils/useNow'
import { customerCodeColumn } from './customerCodeColumn'
import { ListScreen } from './ListScreen'
import { OnboardSearch } from './OnboardSearch'
import { type OnboardCustomer, type OnboardListRequest, onboardListApi } from './onboardListApi'
import { rmCodesOf } from './rmCodesOf'
import { approachDeadline, getSLA, isApproachedInTime } from './sla'
import { useOpenCustomerOrLead } from './useOpenCustomerOrLead'
import { useSearchedList } from './useSearchedList'

const { OPPORTUNITY_ONBOARDING } = AppConstants.RS_NAME
/**
 * Serves as the size in the request, as the divisor for the page count and as the test for a full
 * page. The three must agree, or the list would stop too early or ask for pages that don't exist.
 */
const PAGE_SIZE = 10

/** List of customers and leads being onboarded to online banking. */
export function OnboardList() {
  const getState = useGetState()
  const { rsId } = usePermission(OPPORTUNITY_ONBOARDING)
  const checkSearch = useAppSelector(state => state.onboardListSlice.checkSearch)
  const open = useOpenCustomerOrLead()
  useEffectOnce(() => {
    // The opening is logged in the live configuration alone; with another value of `LIVE` nothing
    // is logged here.
    if (config.LIVE === '1') logListOpened('Onboarding_Live')
  })
  const list = useSearchedList({ checkSearch, criteria: () => searchOf(getState(), rsId), load })

  const columns: TableColumn<OnboardCustomer>[] = [
    customerCodeColumn(open),
    { title: 'Tên khách hàng', width: 200, cell: row => row.customerName, bold: true },
    { title: 'Mã số thuế', width: 120, cell: row => row.taxCode },
    { title: 'Trạng thái', width: 160, cell: statusOf },
    { title: 'GD trong 30 ngày đầu', width: 160, cell: row => String(!!row.transactionStatus) },
    { title: 'SLA', width: 80, align: 'center', cell: row => <SlaClock assigned={row.assignedDate} /> },
    {
      title: 'Thời gian phân giao',
      width: 160,
      align: 'center',
      // A date with its time, as opposed to the SLA column, which turns the same `assignedDate`
      // into the time left.
      cell: row => showTime(row.assignedDate),
    },
    {
      title: 'Thời điểm tiếp cận',
      width: 160,
      align: 'center',
      cell: row => <ApproachTime customer={row} />,
    },
    { title: 'Đơn vị quản lý', width: 120, cell: row => displayData(row.branchName) },
    { title: 'RM quản lý', width: 160, cell: row => displayData(row.manageRM) },
    { title: '', width: 60, cell: row => <ContactMenu customer={row} /> },
  ]
  return (
    <ListScreen
      code="OnboardingList"
      logsStandalone
      name="Danh sách Onboarding"
      permission={OPPORTUNITY_ONBOARDING}
    >
      <OnboardSearch />
      <DataTable {...list} columns={columns} onPressRow={open} scrollsHorizontally />
    </ListScreen>
  )
}

/**
 * Takes a snapshot of the criteria. The chosen RMs are stored as whole options, so `rmCodesOf`
 * reduces them to codes, whereas the branches are stored as codes already.
 */
function searchOf(state: RootState, rsId: string): OnboardListRequest {
  const { onboardListSlice: criteria, RegionSlice } = state
  return {
    pageNumber: 0,
    pageSize: PAGE_SIZE,
    rsId,
    scope: 'VIEW',
    customerCode: criteria.customerCode,
    customerName: criteria.customerName,
    taxCode: criteria.taxCode,
    startApproachDate: criteria.startApproachDate,
    endApproachDate: criteria.endApproachDate,
    startAllotmentDate: criteria.startAllotmentDate,
    endAllotmentDate: criteria.endAllotmentDate,
    miningStatus: criteria.miningStatus,
    sector: criteria.sector,
    rmCodes: rmCodesOf(criteria.valueRmCode),
    branches: RegionSlice.listRegionState,
    customerType: criteria.typeCustomer,
  }
}

/**
 * Loads one page and says how many pages there are. With a count of 23 the first page gives
 * Math.ceil(23 / 10) = 3 pages. Without a count the end is found from the rows: if page 0 is full
 * and page 1 has 4 rows, the second call returns 1 + 1 = 2 pages.
 */
async function load(pageNumber: number, search: OnboardListRequest) {
  // The count covers the whole search, so it is requested once, with the first page.
  const isFirst = pageNumber === 0
  // Both requests run at the same time. A failed count becomes undefined and the rows are still
  // shown, but a failed row request rejects the whole load.
  const [count, { content: rows }] = await Promise.all([
    isFirst ? onboardListApi.getNumberOnboard(search).catch(() => undefined) : undefined,
    onboardListApi.getListOnboard({ ...search, pageNumber }),
  ])
  // The type check lets a count of 0 through, which gives 0 pages. A truthiness test would treat
  // it as a failed count.
  if (typeof count === 'number') return { rows, pages: Math.ceil(count / PAGE_SIZE) }
  // A page of results that isn't full is the last one.
  if (rows.length < PAGE_SIZE) return { rows, pages: pageNumber + 1 }
  // The first page is full and the total is unknown, so the number of pages is left open-ended. A
  // full later page returns no `pages` at all, since it reveals nothing new about the end.
  return isFirst ? { rows, pages: Number.POSITIVE_INFINITY } : { rows }
}

/**
 * Joins the step and its outcome, as in "X - Thành công" for step "X" with SUCCESS. An outcome
 * that has no translation is shown as it came, and a missing part is dropped along with its dash.
 */
function statusOf({ stepChannel, statusChannel }: OnboardCustomer) {
  const names: Record<string, string> = { SUCCESS: 'Thành công', ERROR: 'Thất bại' }
  return [stepChannel, names[statusChannel] ?? statusChannel].filter(Boolean).join(' - ')
}

/** Countdown of the time left to approach the customer. */
function SlaClock({ assigned }: { assigned: OnboardCustomer['assignedDate'] }) {
  // `useNow` gets the deadline as its end and an interval of 1000 ms. It is called in this
  // component so that a tick renders one clock rather than the whole table.
  const left = getSLA(assigned, useNow(1000, { end: approachDeadline(assigned) }))
  // "00:00" means that no time is left; the text and the border then turn grey together.
  const color = left === '00:00' ? COLORS.grey500 : colors.black
  return <AppText style={[styles.clock, { borderColor: color, color }]}>{left}</AppText>
}

function ApproachTime({ customer: { assignedDate, approachDate } }: { customer: OnboardCustomer }) {
  // Tells an approach within the deadline from a late one.
  const color = isApproachedInTime(assignedDate, approachDate) ? COLORS.Semantic : colors.red
  // Without an approach date the style is `false`, which React Native ignores, so a customer not
  // yet approached isn't marked as late.
  return <AppText style={!!approachDate && { color }}>{showTime(approachDate)}</AppText>
}

/** Menu for contacting a company, which can be a customer and a lead at the same time. */
function ContactMenu({ customer }: { customer: OnboardCustomer }) {
  const { customerCode, leadCode, customerName, phoneT24, emailT24 } = customer
  // The type chosen in the search panel decides which role counts when a company has both codes.
  const typeCustomer = useAppSelector(state => state.onboardListSlice.typeCustomer)
  const asCustomer = customerCode ? { customerCode } : undefined
  const asLead = leadCode ? { leadCode } : undefined
  // The customer role wins for type 1 alone; for type 0 and for no type the lead role does. Each
  // side falls back to the other, so `owner` is undefined just when both codes are missing, and
  // then there is no menu.
  const owner = typeCustomer === 1 ? (asCustomer ?? asLead) : (asLead ?? asCustomer)
  // Differs from `owner` when no type is chosen. A company with both codes then has the lead as
  // its owner, but the contacts are those of the customer. For types 0 and 1 the two values agree.
  const contactsOf = typeCustomer === 0 ? (asLead ?? asCustomer) : (asCustomer ?? asLead)
  return (
    owner && (
      <RowContactMenu
        contactsOf={contactsOf}
        mail={emailT24}
        name={customerName}
        owner={owner}
        phone={phoneT24}
      />
    )
  )
}

const styles = StyleSheet.create({
  clock: {
    borderRadius: radii.card,
    borderWidth: borders.thin,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    width: '100%',
  },
})
