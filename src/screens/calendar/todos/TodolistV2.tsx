/*
 * Shows the stored to-dos and events in a side drawer, with a button that opens the creation form.
 * The component loads nothing itself: the entries come from the store, while the loading flag and
 * the error text come from the caller. Pulling to refresh and retrying after an error both publish
 * RELOAD_CALENDAR, which useWorkingCalendar answers by loading again. The rows then change through
 * the store.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppButton } from '#/components/buttons/AppButton'
import { SideDrawer } from '#/components/dialogs/SideDrawer'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { LoadingCalendar } from '#/components/feedback/LoadingCalendar'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, colors, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { publish } from '#/utils/pubSub'
import { clearTodoEventData } from '../todoEventSlice'
import { TodolistItemV2 } from './TodolistItemV2'

/** To-do panel: a drawer that lists the current to-dos and events. */
export function TodolistV2({ loading, errorString }: { loading: boolean; errorString: string }) {
  const entries = useAppSelector(state => state.calendarState.todoData)
  // The id of the to-do that the shared form state holds. It is falsy when there is none, and then
  // `create` has nothing to clear.
  const viewedTodo = useAppSelector(state => state.todoEventState.id)
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const [isOpen, setIsOpen] = useState(false)

  const create = () => {
    // Clear the form if it still contains the to-do that the user viewed last.
    if (viewedTodo) dispatch(clearTodoEventData())
    // Navigate after the dispatch. Dispatching is synchronous, so the form already finds the
    // emptied state when it opens.
    navigation.navigate('CreateTodoEvent')
  }
  // The loading indicator is a sibling after the list, so the rows stay mounted during a reload.
  // The row key matters because useTodoActions reads the status only when a row mounts: when "7
  // NEW" becomes "7 DONE", a new row mounts with a checked box.
  return (
    <SideDrawer
      action={
        <AppButton
          accessibilityLabel={translate('create_todo_event')}
          icon="plus-circle"
          onPress={create}
          style={styles.create}
        />
      }
      isOpen={isOpen}
      onToggle={() => setIsOpen(!isOpen)}
      title={translate('todo_list')}
      width={500}
    >
      <AppViewWithErrorAndLoading
        errorString={errorString}
        retryPress={reload}
        style={styles.list}
        styleError={styles.list}
      >
        <AppFlatList
          contentContainerStyle={[styles.rows, entries.length === 0 && styles.empty]}
          data={entries}
          initialNumToRender={7}
          // Remounts a row when its status changes, so that its checkbox updates.
          keyExtractor={({ idView, status }) => `${idView} ${status}`}
          ListEmptyComponent={<AppText style={styles.emptyText}>{translate('no_data')}</AppText>}
          onRefresh={reload}
          renderItem={({ item }) => <TodolistItemV2 item={item} />}
        />
        {loading && <LoadingCalendar />}
      </AppViewWithErrorAndLoading>
    </SideDrawer>
  )
}

/**
 * In useWorkingCalendar this message also empties the RM filter, unlike REFRESH_CALENDAR, which
 * only reloads.
 */
const reload = () => publish('RELOAD_CALENDAR')

/**
 * The same fixed height serves the list and the error view, so the drawer's content keeps its size
 * when one replaces the other. `empty` lets the content fill that height, which centres the "no
 * data" text.
 */
const styles = StyleSheet.create({
  create: { backgroundColor: colors.primaryBlue },
  empty: { flexGrow: 1, justifyContent: 'center' },
  emptyText: { color: COLORS.labelTextColor, textAlign: 'center' },
  list: { height: 486 },
  rows: { gap: spacing.sm, padding: spacing.normal },
})
