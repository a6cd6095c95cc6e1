/*
 * Keeps the current query in state, loads its pages and shows the rows in a table. The filter
 * panel and the pub-sub event both replace the query through `fetchData`, while row buttons either
 * open another screen or delete the request and then load the list again. A second load, `check`,
 * decides whether rows can be approved. Both loads are enabled only while `mayRead` is true.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { usePagedList } from '#/api/usePagedList'
import { AppView } from '#/components/basics/AppView'
import { RowActions } from '#/components/buttons/RowActions'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSave } from '#/components/feedback/useSave'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { showTime } from '#/utils/showTime'
import { usePubSub } from '#/utils/usePubSub'
import { withCode } from '#/utils/withCode'
import { cardStatusText } from './cardStatus'
import { pendingRequestsQuery } from './pendingRequests'
import { RegisterCardFilter } from './RegisterCardFilter'
import { upgradeCardApi } from './upgradeCardApi'
import { setFetchRequest } from './upgradeCardSlice'
import type { CardRegistrationQuery, CardRegistrationRow } from './upgradeCardTypes'
import { useCardPermission } from './useCardPermission'

/**
 * List of card-linking requests. Each row has buttons for what the user may do with the request: edit, delete
 * or approve it.
 */
export function ListRegisterCard() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const ask = useScreenDialog()
  const permission = useCardPermission()
  const { busy, save } = useSave()
  const user = useAppUser().getBasiclUserLoginInfo()
  // Also selects the table's message: if false, the "no access" text replaces errors from either
  // load.
  const mayRead = permission.rsId !== ''
  // The initializer runs only on mount, so a later change of `permission` does not alter the query
  // held in state.
  const [query, setQuery] = useState(() => pendingRequestsQuery(permission))
  // Serves as the `key` of the filter panel. Raising it makes React mount a new panel, which puts
  // its inputs back to their defaults.
  const [resets, setResets] = useState(0)
  // Rows get an approve button only if this returns a list that isn't empty. Until data arrives,
  // or if there is none, no row has one.
  const check = useLoad({
    key: ['cardManager', permission.rsId],
    load: () => upgradeCardApi.getBranchByUser(permission),
    enabled: mayRead,
  })
  // `retryPress` and `refresh` are taken out here so that the table receives `reload` as its retry
  // handler, which also repeats a failed `check`.
  const { retryPress, refresh, ...list } = usePagedList({
    key: [query],
    // `page` counts from 0, and `pages` is how many pages to expect. With a size of 10, page 0
    // gives 2 even if it has 3 rows, page 1 with 10 rows gives 3, and page 1 with 4 rows gives 2,
    // which ends the list.
    load: async page => {
      // Later pages differ from the first only in `page`, so the query is stored just once per
      // pass through the list.
      if (page === 0) dispatch(setFetchRequest(query))
      const { content: rows } = await upgradeCardApi.getListIdentification({ ...query, page })
      // Expect another page of rows after the first page, and after every full page.
      return { rows, pages: page > 0 && rows.length < query.size ? page + 1 : page + 2 }
    },
    enabled: mayRead,
  })
  // Repeats the approval check only if it failed, but retries the list each time.
  const reload = () => {
    if (check.errorString) check.retryPress()
    retryPress()
  }
  // Calls `reload` as well as setting the query, so that a repeated search with the same values
  // doesn't rely on a changed key.
  const fetchData = (newQuery: CardRegistrationQuery) => {
    setQuery(newQuery)
    reload()
  }
  // An event without a query only refreshes the rows. One with a query replaces the current one
  // and resets the filter panel, whose inputs belonged to the old query. The event name must match
  // the publisher's spelling exactly, including the lower-case "i".
  usePubSub('RELOAD_LiST_IDENTIFICATION_VISA', (_, newQuery) => {
    if (!newQuery) return refresh()
    fetchData(newQuery)
    setResets(count => count + 1)
  })

  const remove = ({ id }: CardRegistrationRow) =>
    save({
      // Success doesn't reload here: `reload` is handed to the success dialog. Failure refreshes
      // at once, behind the error dialog.
      call: () => upgradeCardApi.deleteIdentification(id),
      onError: message => {
        showDialog(errorDialog(message || 'Xin vui lòng thử lại!', 'Có lỗi xảy ra'))
        // The request may have been sent for approval or deleted on another device.
        refresh()
      },
      next: () => showDialog(infoDialog('Đã xoá thành công!', reload)),
    })
  const askToRemove = (row: CardRegistrationRow) =>
    ask({
      dialogType: 'warning',
      title: translate('message'),
      message: 'Bạn có chắc chắn muốn xóa',
      buttonAccept: { label: translate('accept'), color: colors.primary, onPress: () => remove(row) },
      buttonCancel: { label: translate('no'), color: colors.white },
    })
  const open = (route: 'DetailIdentificationVisa' | 'UpgradeCard', row: CardRegistrationRow) =>
    navigation.navigate(route, {
      code: row.code,
      taxCode: row.taxCode,
      customerCode: row.customerCode,
    })

  const columns: TableColumn<CardRegistrationRow>[] = [
    { title: 'STT', width: 45, cell: (_, index) => index + 1 },
    { title: 'Mã hồ sơ', width: 90, cell: row => row.code },
    { title: 'Mã khách hàng', width: 108, cell: row => row.customerCode },
    { title: 'Số giấy tờ', width: 104, cell: row => row.taxCode },
    { title: 'Tên khách hàng', width: 164, cell: row => row.customerName, bold: true },
    { title: 'RM quản lý', width: 197, cell: row => withCode(row.rmCode, row.rmName, '---'), lines: 1 },
    { title: 'CBQL', width: 176, cell: row => withCode(row.managerCode, row.managerName, '---'), lines: 1 },
    {
      title: 'Ngày cập nhật',
      width: 99,
      cell: row => (row.updateDate ? showTime(row.updateDate, 'DD/MM/YYYY') : ''),
    },
    { title: 'Trạng thái', width: 113, cell: row => cardStatusText(row.status, 'Không xác định') },
    {
      title: 'Hành động',
      width: 100,
      // Own requests with status 0 can be edited and deleted, and those with status 4 only edited.
      // Approval needs status 1 and a positive `check`, and doesn't depend on whose request it is.
      // Otherwise `false` takes the place of the handler.
      cell: row => {
        // Without the first test, a row without `rmCode` would count as the user's own if the
        // user's code were undefined too.
        const isOwn = !!row.rmCode && row.rmCode === user?.code
        return (
          <RowActions
            name={row.code}
            onApprove={
              !!check.data?.length && row.status === 1 && (() => open('DetailIdentificationVisa', row))
            }
            onDelete={isOwn && row.status === 0 && (() => askToRemove(row))}
            onEdit={isOwn && (row.status === 0 || row.status === 4) && (() => open('UpgradeCard', row))}
          />
        )
      },
    },
  ]
  return (
    <AppView style={styles.card}>
      <RegisterCardFilter fetchData={fetchData} key={resets} />
      <DataTable
        {...list}
        columns={columns}
        errorString={
          mayRead ? list.errorString || check.errorString : 'Bạn không có quyền truy cập nội dung này'
        }
        headerStyle={styles.header}
        onPressRow={row => open('DetailIdentificationVisa', row)}
        retryPress={reload}
        scrollsHorizontally
      />
      <AppViewWithFullScreenLoading isLoading={busy} />
    </AppView>
  )
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flex: 1,
    gap: spacing.md,
    padding: spacing.normal,
  },
  header: { backgroundColor: colors.clearBlue },
})
