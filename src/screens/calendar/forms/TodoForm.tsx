import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { AppHelperText } from '#/components/fields/AppHelperText'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useIsMounted } from '#/utils/useIsMounted'
import { useNow } from '#/utils/useNow'
import { setSentTodo, undoSentTodo } from '../calendarSlice'
import { type TodoBody, todoEventApi } from '../todoEventApi'
import {
  clearCreatedTodo,
  clearTodoEventData,
  setCreatedAt,
  setDescription,
  setDueDate,
  setLevel,
  setSubject,
} from '../todoEventSlice'
import { useCalendarSave } from '../useCalendarSave'
import { DateTimeField } from './DateTimeField'
import { PriorityButtons } from './PriorityButtons'

/** Form for a new to-do. The close button discards the draft, the back key keeps it. */
export function TodoListEvent() {
  return <TodoForm isNew />
}

/** Form for an existing to-do. It is read-only if the to-do was opened for viewing or has already started. */
export function TodoUpdate() {
  return <TodoForm isNew={false} />
}

/**
 * True marks a field as wrong. A missing key and false both mean that no error is shown.
 */
type Errors = { subject?: boolean; start?: boolean; description?: boolean }

/**
 * With `isNew`, the form refreshes old dates, offers a reset instead of deletion, creates the
 * to-do and is never read-only.
 */
function TodoForm({ isNew }: { isNew: boolean }) {
  const todo = useAppSelector(state => state.todoEventState)
  const { id, subject, description, createdAt, dueDate, level } = todo
  const dispatch = useAppDispatch()
  const { goBack } = useAppNavigation()
  const { showDialog } = useDialog()
  const ask = useScreenDialog()
  const hrsCode = useAppUser().getBasiclUserLoginInfo()?.hrsCode ?? ''
  const { busy, save } = useCalendarSave()
  const isOpen = useIsMounted()
  const now = useNow()
  const [errors, setErrors] = useState<Errors>({})
  // Once set, a start in the past no longer makes the form read-only. Instead, `validateStart`
  // checks the start when the user sends.
  const [isStartEdited, setIsStartEdited] = useState(false)
  // The body of the last save, kept for the case that the form closes before the save has ended.
  // An error resets it.
  const [sent, setSent] = useState<TodoBody>()
  // Compares exact times, unlike `isPast`. At 10:00:40, a start of 10:00:00 has begun here but
  // isn't past there.
  const hasBegun = new Date(createdAt) < now && !isStartEdited
  const isReadOnly = !isNew && (todo.isViewDetail || hasBegun)
  // Lock the fields during a save. Changes made meanwhile would be lost.
  const isLocked = isReadOnly || busy

  useEffectOnce(() => {
    // An existing to-do keeps its dates, since a start in the past is what makes it read-only.
    if (!isNew) return
    // An old draft can contain times in the past. Replace them with the current time.
    if (isPast(createdAt)) dispatch(setCreatedAt(new Date().toISOString()))
    // Each date is checked separately: if a draft started yesterday and is due tomorrow, only the
    // start changes.
    if (isPast(dueDate)) dispatch(setDueDate(new Date().toISOString()))
  })

  // If the user closes the form during a save, show the sent changes in the to-do list, so that opening the
  // to-do again doesn't fill the form with the old values.
  const showSentChanges = useEffectEvent(() => {
    // Both conditions are needed: a deletion also sets `busy`, but it has no sent changes to show.
    if (busy && sent) dispatch(setSentTodo(sent))
  })
  // The empty dependency list makes the cleanup run only on unmount. The effect event still reads
  // the latest `busy` and `sent`, where a plain closure would see those of the first render.
  useEffect(() => () => showSentChanges(), [])

  // Builds on the previous state, so that several calls before the next render don't overwrite
  // each other. Fields that aren't in `changes` keep their errors.
  const mergeErrors = (changes: Errors) => setErrors(previous => ({ ...previous, ...changes }))
  // Shows the results and returns whether all of them passed. It looks at `changes` because
  // `errors` still holds the old values until the next render.
  const isValid = (changes: Errors) => {
    mergeErrors(changes)
    return !Object.values(changes).includes(true)
  }
  // A start that the user didn't touch isn't checked. A new form opened at 10:00 can therefore be
  // sent at 10:05 with its original start.
  const validateStart = () => ({ start: isStartEdited && isPast(createdAt) })
  const validateSubject = () => ({ subject: !subject.trim() })
  const validateDescription = () => ({ description: !description.trim() })

  const moveStart = (start: string) => {
    setIsStartEdited(true)
    dispatch(setCreatedAt(start))
    // Keeps the end from lying before the start: with an end of 14:00, moving the start to 15:00
    // moves the end to 15:00 as well.
    if (new Date(start) > new Date(dueDate)) dispatch(setDueDate(start))
  }
  const moveEnd = (end: string) => {
    dispatch(setDueDate(end))
    // The same rule in the other direction: an end before the start pulls the start back to the
    // same time.
    if (new Date(end) < new Date(createdAt)) dispatch(setCreatedAt(end))
    // If the end is the current minute, the to-do already counts as past. Keep the form editable anyway.
    if (new Date(end) < new Date()) setIsStartEdited(true)
  }

  const clearDraft = () => dispatch(clearTodoEventData())
  // The draft is in the store, but errors and `isStartEdited` are local. Without resetting them,
  // the emptied form would still show the old messages and treat its start as edited.
  const startOver = () => {
    clearDraft()
    setErrors({})
    setIsStartEdited(false)
  }
  const close = () => {
    goBack()
    clearDraft()
  }
  // Close the form. If the user already closed it during the save, only clear the draft of this to-do.
  const leave = () => (isOpen() ? close() : dispatch(clearCreatedTodo(todo)))

  const send = () => {
    // The results are merged first and checked together, so that one press marks every wrong
    // field.
    if (!isValid({ ...validateStart(), ...validateSubject(), ...validateDescription() })) return
    const body: TodoBody = {
      assign: [hrsCode],
      contents: [],
      createdAt,
      description,
      dueDate,
      followUp: [],
      id,
      level,
      subject,
      status: '',
      refStatus: '',
    }
    // Has to be set for the unmount effect, which passes it to the to-do list if the user leaves
    // before the save ends.
    setSent(body)
    save({
      // A new to-do is sent with an empty id, whatever the draft contains. An update sends the id
      // from the store.
      call: () => (isNew ? todoEventApi.createTodo({ ...body, id: '' }) : todoEventApi.updateTodo(body)),
      toast: translate(isNew ? 'create_todo_success' : 'update_todo_success'),
      onError: message => {
        // If the user has closed the form, the to-do list already shows the changes. Undo them there.
        setSent(undefined)
        dispatch(undoSentTodo(id))
        showDialog(errorDialog(message))
      },
      next: leave,
    })
  }
  const remove = () => {
    // The description isn't checked, so a blank one doesn't prevent deletion.
    if (!isValid({ ...validateStart(), ...validateSubject() })) return
    save({
      call: () => todoEventApi.deleteTodo(id),
      toast: translate('delete_todo_success'),
      next: leave,
    })
  }
  const askToRemove = () =>
    ask({
      dialogType: 'error',
      title: translate('delete_todo_event_message'),
      message: translate('delete_todo_event_description'),
      buttonAccept: { label: translate('delete'), color: colors.darkRed, onPress: remove },
      buttonCancel: { label: translate('close'), color: colors.clearBlue },
    })

  // Also used as the label of the send button. That button is missing in a read-only form, so it
  // doesn't show the title for viewing.
  const title = isNew ? 'create_todo_event' : isReadOnly ? 'view_todo_detail' : 'update_todo_event'
  // Shared by both date fields. Neither is limited by the other, because `moveStart` and `moveEnd`
  // adjust the second date when the order would be wrong.
  const dateField = {
    disabled: isLocked,
    limits: (earliest: Date) => ({ minimumDate: earliest }),
    // Opening either picker hides the start error, since a new end can move the start too.
    onOpen: () => mergeErrors({ start: false }),
    style: styles.date,
  }
  return (
    <DialogCard
      footer={
        !isReadOnly && (
          <>
            {isNew ? (
              <AppButton color={colors.black} disabled={busy} mode="quiet" onPress={startOver}>
                {translate('reinput')}
              </AppButton>
            ) : (
              <AppButton color={colors.red} disabled={busy} mode="quiet" onPress={askToRemove}>
                {translate('delete_todo_event')}
              </AppButton>
            )}
            <AppButton loading={busy} onPress={send}>
              {translate(title)}
            </AppButton>
          </>
        )
      }
      onClose={close}
      style={styles.card}
      title={translate(title)}
    >
      <AppTextInput
        disabled={isLocked}
        errorText={errors.subject ? translate('calendar_title_empty') : ''}
        maxLength={200}
        onBlur={() => mergeErrors(validateSubject())}
        onChangeText={text => dispatch(setSubject(text))}
        onFocus={() => mergeErrors({ subject: false })}
        placeholder={translate('todo_event_title')}
        value={subject}
      />
      <AppView>
        <AppView style={styles.row}>
          <DateTimeField {...dateField} onChange={moveStart} title="Ngày bắt đầu" value={createdAt} />
          <AppText>{translate('create_calendar_end_date')}</AppText>
          <DateTimeField {...dateField} onChange={moveEnd} title="Ngày kết thúc" value={dueDate} />
          <AppText boldOrLight="bold" style={styles.priority}>
            {translate('priority')}
          </AppText>
          <PriorityButtons
            disabled={isLocked}
            level={level}
            onChange={chosen => dispatch(setLevel(chosen))}
          />
        </AppView>
        <AppHelperText type="error" visible={!!errors.start}>
          {translate('invalid_start_time')}
        </AppHelperText>
      </AppView>
      <AppTextInput
        disabled={isLocked}
        errorText={errors.description ? translate('description_empty_error') : ''}
        maxLength={300}
        multiline
        numberOfLines={5}
        onBlur={() => mergeErrors(validateDescription())}
        onChangeText={text => dispatch(setDescription(text))}
        onFocus={() => mergeErrors({ description: false })}
        placeholder={translate('todo_event_description')}
        value={description}
      />
    </DialogCard>
  )
}

/** Compares whole minutes, because dates are shown and selected without seconds. */
const isPast = (date: string) => dayjs(date).isBefore(dayjs(), 'minute')

const styles = StyleSheet.create({
  card: { maxHeight: '75%', width: 780 },
  date: { flex: 1 },
  priority: { marginLeft: spacing.sm },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
})
