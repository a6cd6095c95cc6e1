/*
 * Shows the notifications page by page, with the unread count and a button that marks everything
 * as read. The loaded rows live in local state, while the unread count lives in the store, where
 * push messages and `countUnread` change it too. `usePagedList` decides when to load; `load`
 * fetches a page and `store` puts its rows and count in place.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { handleException } from '#/api/createAppError'
import { usePagedList } from '#/api/usePagedList'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { logUsage } from '#/store/usageLog'
import { borders, COLORS, colors, sizes, spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { Item } from './Item'
import { type NotificationItem, notificationApi } from './notificationApi'
import { increaseReadAllNotification, setCountUnreadNotification } from './notificationSlice'

/**
 * `getAllNotification` takes only an offset, so this must equal the number of rows the server
 * returns per page. Otherwise pages would overlap or leave gaps, and `load` would misjudge which
 * page is the last.
 */
const PAGE_SIZE = 20

/** List of the user's notifications, newest first. */
export function NotificationScreen() {
  // Not counted from the rows, because these cover only the pages loaded so far.
  const unread = useAppSelector(state => state.notificationState.countUnreadNotification)
  const dispatch = useAppDispatch()
  const [notifications, setNotifications] = useState<NotificationItem[]>([])
  useEffectOnce(() => {
    logUsage('BELL', 'Notification')
  })

  const list = usePagedList({
    rows: notifications,
    // `page` starts at 0, so page 2 has offset 40. If it returns 20 rows, `pages` is 4 and page 3
    // can be requested; if it returns 7, `pages` is 3 and the list ends.
    load: async page => {
      const { countUnreadNotification, notifications: rows } = await notificationApi.getAllNotification(
        page * PAGE_SIZE,
      )
      // If this page of results is full, there may be another one.
      return { rows, pages: page + (rows.length === PAGE_SIZE ? 2 : 1), countUnreadNotification }
    },
    store: ({ rows, countUnreadNotification }, page) => {
      // Page 0 starts the list afresh, so reloading doesn't repeat rows that are already there.
      setNotifications(previous => (page === 0 ? rows : [...previous, ...rows]))
      dispatch(setCountUnreadNotification(countUnreadNotification))
    },
  })

  // Changes only the loaded rows, not the server or the unread count.
  const markRead = (isMarked: (item: NotificationItem) => boolean) =>
    setNotifications(previous => previous.map(item => (isMarked(item) ? { ...item, read: true } : item)))
  const markAllRead = async () => {
    try {
      // Must succeed first: if it fails, the rows and the count keep their unread state.
      await notificationApi.putAllReadNotification()
      markRead(() => true)
      // Despite its name, this action sets the unread count to 0.
      dispatch(increaseReadAllNotification())
    } catch (error) {
      handleException(error)
    }
  }

  return (
    <AppViewWithErrorAndLoading
      errorString={list.errorString}
      loading={list.loading}
      retryPress={list.retryPress}
      style={styles.panel}
      styleError={styles.panel}
      styleLoading={styles.panel}
    >
      <AppView style={styles.header}>
        <AppText boldOrLight="bold">{unread} Chưa đọc</AppText>
        <AppTouchableOpacity onPress={markAllRead} style={styles.markAll}>
          <AppText style={styles.markAllText}>Đánh dấu đã đọc toàn bộ</AppText>
        </AppTouchableOpacity>
      </AppView>
      <AppFlatList
        contentContainerStyle={list.rows.length === 0 && styles.empty}
        data={list.rows}
        keyExtractor={(_, index) => String(index)}
        ListEmptyComponent={<AppText style={styles.emptyText}>{translate('no_data')}</AppText>}
        more={list.more}
        onRefresh={list.retryPress}
        renderItem={({ item }) => <Item item={item} onRead={() => markRead(({ id }) => id === item.id)} />}
        role="list"
        showsVerticalScrollIndicator={false}
      />
    </AppViewWithErrorAndLoading>
  )
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center' },
  emptyText: { color: COLORS.labelTextColor, textAlign: 'center' },
  header: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.normal,
  },
  markAll: { justifyContent: 'center', minHeight: sizes.touch },
  markAllText: { color: colors.primary },
  panel: { flex: 1 },
})
