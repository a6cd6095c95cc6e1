/*
 * Shows the activities of a customer or lead page by page. The header of the last column has a
 * button to add a note, and the rows have a menu to edit one; both open the `EditNote` screen. The
 * `checkCallApiV3` flag in the slice controls loading: the list is enabled only while it is true,
 * and setting it to false requests a reload. This component then sets it back to true itself.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { partyOf } from '#/activity/activityParty'
import type { ActivityOwner, CustomerActivityLog } from '#/activity/activityTypes'
import { usePagedList } from '#/api/usePagedList'
import { customerApi } from '#/company/data/customerApi'
import { AppImage } from '#/components/basics/AppImage'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { IconSquare } from '#/components/buttons/IconSquare'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { colors, radii, sizes } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { formatMoment } from '#/utils/dates'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'
import type { FurtherMiningSlice } from './useFurtherMining'

type Props = { owner: ActivityOwner; slice: FurtherMiningSlice; style?: StyleProp<ViewStyle> }

/**
 * Labels for the activity types. A type that isn't listed here is shown as "-".
 */
const kinds: Record<string, string> = {
  SMS: 'Tin nhắn',
  EMAIL: 'Email',
  CALENDAR: 'Lịch làm việc',
  NOTE: 'Ghi chú',
  CALL: 'Cuộc gọi',
}

/** Table of the calls, e-mails, notes and other activities for a customer or lead. */
export function NoteTable({ owner, slice, style }: Props) {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { rsId, scope } = usePermission(AppConstants.RS_NAME.KH360)
  // Adding a note uses the permission that belongs to the kind of owner. The list query and the
  // edit menu use the `rsId` of the permission above.
  const addPermission = usePermission(partyOf(owner).permission)

  const isRequested = useAppSelector(slice.selectSlice).checkCallApiV3
  const { loading, retryPress, ...list } = usePagedList({
    key: [owner],
    enabled: isRequested,
    // The owner is spread into the query, so its identifying field, such as `leadCode`, becomes a
    // query field. The same field tells leads from customers when the number of pages is set.
    load: async page => {
      const query = { ...owner, page, size: 10, rsId, scope }
      const { content, totalPages } = await customerApi.history360(query)
      // For leads, only the first page of results is shown.
      return { rows: content, pages: 'leadCode' in owner ? 1 : totalPages }
    },
  })
  // The flag is negated because here false is the signal. The dispatch sets it to true, which
  // enables the list again, and `retryPress` is the reload to run.
  useFlagEffect(!isRequested, () => dispatch(slice.actions.getcheckCallApiV3(true)), retryPress)

  // Built inside the component because the add button and the edit menu need the navigation, the
  // owner and the permissions.
  const columns: TableColumn<CustomerActivityLog>[] = [
    { title: 'STT', weight: 0.5, cell: (_, index) => index + 1 },
    {
      title: 'Ngày giờ',
      weight: 1.5,
      align: 'center',
      cell: ({ createdDate }) => formatMoment(createdDate, 'DD/MM/YYYY HH:mm') || '-',
    },
    { title: 'Người tạo', weight: 2, cell: ({ createdBy }) => createdBy || '-' },
    { title: 'Loại', weight: 1.5, cell: ({ type }) => kinds[type] ?? '-' },
    { title: 'Nội dung ghi chú', weight: 4, cell: ({ content }) => content || '-' },
    {
      title: (
        <AppTouchableOpacity
          accessibilityLabel={translate('Note')}
          onPress={() => navigation.navigate('EditNote', { ...owner, rsId: addPermission.rsId })}
          style={[SharedFormStyles.actionButton, innerFocusRing]}
        >
          <AppView style={styles.add}>
            <AppImage source={AppImages.ADD} style={styles.icon} />
          </AppView>
        </AppTouchableOpacity>
      ),
      weight: 0.7,
      align: 'right',
      // A row with an empty `id` gets no menu, since the `EditNote` screen is given the `id` of
      // the note to edit. The expression is then false, which React renders as nothing.
      cell: ({ id, type, content }) =>
        id !== '' && (
          <AppPopupMenu
            accessibilityLabel="Thao tác"
            data={[{ text: translate('Edit_Note') }]}
            onPress={() => navigation.navigate('EditNote', { ...owner, rsId, id, type, content })}
            triggerElement={<IconSquare name="dots-vertical" />}
          />
        ),
    },
  ]
  // While the flag is false the list is disabled and may have no rows yet. Counting that as
  // loading keeps the table from looking empty before the request starts.
  return (
    <AppView style={style}>
      <DataTable
        {...list}
        columns={columns}
        showsFullText
        loading={loading || !isRequested}
        retryPress={retryPress}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  add: { backgroundColor: colors.primaryBlue, borderRadius: radii.control, padding: 6 },
  icon: { height: sizes.icon, width: sizes.icon },
})
