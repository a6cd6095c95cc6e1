/*
 * Gives a row of the to-do panel its checked state, its permissions and the functions behind its
 * controls. To-dos and calendar events share this one interface, and each action picks the
 * matching API, form and texts by the entry's type. The ask functions either open a form or show a
 * dialog, and only the dialog's accept button starts `complete` or `remove`. Both of these save
 * through useCalendarSave, which reloads the calendar on success.
 */
import { useState } from 'react'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useGetState } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { useAppNavigation } from '#/utils/navigation'
import { calendarApi } from '../calendarApi'
import type { TodoEntry } from '../calendarTypes'
import { eventRights } from '../eventRights'
import { todoEventApi } from '../todoEventApi'
import { clearTodoEventData, setTodoData, setViewDetail } from '../todoEventSlice'
import { useCalendarSave } from '../useCalendarSave'
import { useOpenEvent } from '../useOpenEvent'

/** Actions for a to-do or a calendar event in the to-do panel. */
export function useTodoActions(entry: TodoEntry) {
  const { status, idRoot } = entry
  // A missing id becomes an empty string, which the `!id` checks below catch before a dialog can
  // lead to an API call.
  const id = entry.id ?? ''
  // Any other type, or none, is handled as a calendar event.
  const isTodo = entry.type === 'TD'
  const user = useAppUser().getBasiclUserLoginInfo()
  // These rights matter only for calendar events. The results below let a to-do through without
  // consulting them.
  const rights = eventRights(entry, user?.username)
  const dispatch = useAppDispatch()
  const getState = useGetState()
  const navigation = useAppNavigation()
  const openEvent = useOpenEvent()
  const { showDialog } = useDialog()
  const { save } = useCalendarSave()
  // The status sets only the initial value, so a later change of `status` doesn't move the
  // checkbox of a mounted row. The local copy lets the box change before the server answers.
  const [isChecked, setIsChecked] = useState(status === 'DONE')

  // `isViewDetail` has an effect only for a to-do. For a calendar event, viewing and updating do
  // the same thing, and useOpenEvent chooses the screen.
  const open = (isViewDetail: boolean) => {
    if (!isTodo) {
      openEvent(entry)
      return
    }
    // Store the entry and the mode before navigating, because the form is opened without
    // parameters and has to find them in the store.
    dispatch(setTodoData(entry))
    dispatch(setViewDetail(isViewDetail))
    navigation.navigate('UpdateTodo')
  }

  // Checks the box at once and then saves. If the save fails, onError unchecks it again and shows
  // the message, so the row doesn't keep a state that the server refused.
  const complete = () => {
    setIsChecked(true)
    save({
      id: 'complete',
      // A to-do is completed by sending a whole object built from the entry, a calendar event by
      // its id alone.
      call: () =>
        isTodo
          ? todoEventApi.completeTodo(toCompletedTodo(entry, user?.hrsCode))
          : calendarApi.completeCalendarEvent(id),
      toast: translate(isTodo ? 'update_todo_success' : 'update_calendar_success'),
      onError: message => {
        setIsChecked(false)
        showDialog(errorDialog(message))
      },
      next: doNothing,
    })
  }
  const remove = () =>
    save({
      id: 'remove',
      call: () => (isTodo ? todoEventApi.deleteTodo(id) : calendarApi.deleteCalendarEvent(id)),
      toast: translate(isTodo ? 'delete_todo_success' : 'delete_calendar_success'),
      // Reads the state when the save has finished, not when the row rendered, because the user
      // may have opened another to-do meanwhile. If 5 was deleted and the form now holds 8, the
      // form is left alone.
      onSaved: () => {
        // Clear the to-do form if it still contains the deleted to-do.
        if (isTodo && getState().todoEventState.id === id) dispatch(clearTodoEventData())
      },
      next: doNothing,
    })

  const buttonCancel = { label: translate('close'), color: colors.clearBlue }
  // An entry that is already done can't be deleted, whatever the rights say.
  return {
    isChecked,
    canComplete: isTodo || rights.canComplete,
    canDelete: status !== 'DONE' && (isTodo || rights.canDelete),
    view: () => open(true),
    update: () => open(false),
    askToComplete: () => {
      // A calendar event without an id can't be marked as done from the dialog. Open its form instead.
      if (!id) open(false)
      else {
        showDialog({
          dialogType: 'info',
          title: translate('message'),
          message: translate(isTodo ? 'complete_todo_event' : 'complete_calendar_event'),
          buttonAccept: { label: translate('confirm'), color: colors.primaryBlue, onPress: complete },
          buttonCancel,
        })
      }
    },
    // An entry with an `idRoot` isn't deleted from here. For a calendar event, useOpenEvent then
    // leads to PopupCalendar, where the user chooses between one occurrence and the series.
    askToDelete: () => {
      if (!id || idRoot) open(false)
      else {
        showDialog({
          dialogType: 'error',
          title: translate('message'),
          message: translate(isTodo ? 'delete_todo_event_description' : 'delete_calendar_confirm'),
          buttonAccept: { label: translate('delete'), color: colors.darkRed, onPress: remove },
          buttonCancel,
        })
      }
    },
  }
}

const doNothing = () => {}

/**
 * Builds the full object that the completion call expects. Missing texts become empty strings, and
 * the entry's start and end are sent as `createdAt` and `dueDate`.
 */
function toCompletedTodo(entry: TodoEntry, hrsCode = '') {
  const { id, name, description, start, end, level } = entry
  // Falls back to the current time for a null or malformed date, because toISOString throws on an
  // invalid one. The result is in UTC: 09:00 at +07:00 becomes 02:00Z.
  const instant = (date: string | null | undefined) =>
    (dayjs(date).isValid() ? dayjs(date) : dayjs()).toISOString()
  return {
    assign: [hrsCode],
    contents: [] as [],
    createdAt: instant(start),
    description: description ?? '',
    dueDate: instant(end),
    followUp: [] as [],
    level: level ?? '',
    status: 'NEW',
    id: id ?? '',
    subject: name ?? '',
    refStatus: '' as const,
  }
}
