import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PushMessage } from '#/platform/push/push'
import type { NotificationItem } from './notificationApi'

type NotificationState = {
  countUnreadNotification: number
  /** The notification about the customers or leads that `ListCustomers` shows. */
  itemNotification: Partial<NotificationItem>
  /** The utility drawer shows the panel `ListCustomers` if `headerList` isn't empty. */
  headerList: string
  /** Push message to open after its recipient has logged in. If no message is waiting, `id` is "". */
  remoteMessage: PushMessage
  /** If true, the utility drawer shows that a calendar event is loading. */
  loanding: boolean
}

const noMessage = { content: '', id: '', notificationType: '', read: false, sendDate: '', title: '' }

const initialState: NotificationState = {
  countUnreadNotification: 0,
  itemNotification: [] as Partial<NotificationItem>,
  headerList: '',
  remoteMessage: noMessage,
  loanding: false,
}

const notificationSlice = createSlice({
  name: 'notification',
  initialState,
  reducers: {
    setCountUnreadNotification(state, { payload }: PayloadAction<number>) {
      state.countUnreadNotification = payload
    },
    increaseCountUnreadNotification(state) {
      state.countUnreadNotification += 1
    },
    increaseReadAllNotification(state) {
      state.countUnreadNotification = 0
    },
    setItemNotification(state, { payload }: PayloadAction<Partial<NotificationItem>>) {
      state.itemNotification = payload
    },
    setHeaderList(state, { payload }: PayloadAction<string>) {
      state.headerList = payload
    },
    setRemoteMessage(state, { payload }: PayloadAction<PushMessage | null>) {
      state.remoteMessage = payload ?? noMessage
    },
    setLoanding(state, { payload }: PayloadAction<boolean>) {
      state.loanding = payload
    },
  },
})

export const {
  setCountUnreadNotification,
  increaseCountUnreadNotification,
  increaseReadAllNotification,
  setItemNotification,
  setHeaderList,
  setRemoteMessage,
  setLoanding,
} = notificationSlice.actions
export const notificationReducer = notificationSlice.reducer
