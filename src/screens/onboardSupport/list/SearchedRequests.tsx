/*
 * Connects the search panel, the paged loading and the table for whichever list it is given. The
 * search criteria and the loaded rows live in the store: a search first writes its criteria there
 * and then reloads, and the table shows the rows selected from there. Without an `rsId`, loading
 * is disabled and the table shows a message about missing permission.
 */
import { StyleSheet } from 'react-native'
import { usePagedList } from '#/api/usePagedList'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { useAppDispatch, useAppSelector, useGetState } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useToday } from '#/utils/useToday'
import type { OnboardSupportListRequest, OnboardSupportRequest } from '../onboardSupportTypes'
import { useSupportPermission } from '../useSupportPermission'
import { defaultRange } from './defaultRange'
import { SupportSearchPanel } from './SupportSearchPanel'
import type { SupportList } from './supportLists'

/**
 * Sent with the request and also used to detect the last page, so both must use the same number.
 */
const PAGE_SIZE = 10

/** Search panel and table of support requests. */
export function SearchedRequests({ list }: { list: SupportList }) {
  const dispatch = useAppDispatch()
  const getState = useGetState()
  const navigation = useAppNavigation()
  const permission = useSupportPermission()
  const isAllowed = permission.rsId !== ''
  const rows = useAppSelector(list.selectRows)

  const today = useToday()
  // The store contains no dates until the user changes them.
  const defaults: Omit<OnboardSupportListRequest, 'startDate' | 'endDate'> = {
    ...list.emptySearchTexts,
    step: '',
    status: list.initialStatuses,
    pageNumber: 0,
    pageSize: PAGE_SIZE,
    ...permission,
  }
  // This must stay above `usePagedList`, which reads the search criteria from the store.
  useEffectOnce(() => {
    dispatch(list.setCriteria(defaults))
  })

  const { retryPress, ...paged } = usePagedList({
    enabled: isAllowed,
    rows,
    // Later spreads win. A date the user cleared is stored as "" and therefore stays empty instead
    // of falling back to the default range.
    criteria: () => ({ ...defaults, ...defaultRange(today), ...list.selectCriteria(getState()) }),
    load: async (pageNumber, request) => {
      const { content } = await list.fetch({ ...request, pageNumber })
      // A page that isn't full is the last one: 4 rows on page 2 (counted from 0) make 3 pages.
      // After a full page the end is unknown, so with exactly 20 requests a third, empty page ends
      // the list.
      return { rows: content, pages: content.length < PAGE_SIZE ? pageNumber + 1 : Number.POSITIVE_INFINITY }
    },
    // Page 0 starts the list afresh, and later pages are appended to the rows already shown.
    store: (page, pageNumber) =>
      dispatch(list.setRows(pageNumber === 0 ? page.rows : [...rows, ...page.rows])),
  })
  const search = (criteria: Partial<OnboardSupportListRequest>) => {
    // Merging keeps the dates, which `SupportDateRange` writes to the store and the panel doesn't
    // pass. The dispatch must come before `retryPress`, or the old criteria would be loaded again.
    dispatch(list.setCriteria({ ...list.selectCriteria(getState()), ...criteria }))
    retryPress()
  }

  const open = ({ id, mstInfo, step }: OnboardSupportRequest) =>
    navigation.navigate('OnboardSupportDetail', {
      id: id ?? undefined,
      mstInfo: mstInfo ?? undefined,
      step: step ?? undefined,
      ...(list.isApprove && { isApprove: true }),
    })
  const columns: TableColumn<OnboardSupportRequest>[] = [
    ...list.columns,
    {
      title: 'Hành động',
      // A width of 110 makes the manager's table exactly fill a screen that is 1280 points wide.
      width: list.isApprove ? 110 : 91,
      cell: () => <AppMaterialIcon color={colors.primary} name="eye" />,
    },
  ]
  return (
    <AppView style={styles.screen}>
      <SupportSearchPanel list={list} onSearch={search} />
      <DataTable
        {...paged}
        columns={columns}
        errorString={isAllowed ? paged.errorString : 'Bạn không có quyền truy cập nội dung này'}
        onPressRow={open}
        retryPress={retryPress}
        scrollsHorizontally
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: spacing.normal, paddingHorizontal: 15, paddingTop: 15 },
})
