/*
 * Shows a side drawer with type filters, an optional field for a new note, and the list of log
 * entries. `useActivityLog` does the loading and saving and holds the filter, the errors and the
 * rejected texts, while the panel itself keeps just the open state and the unsaved new note. Text
 * fields report focus and blur to the hook, which delays automatic reloads while the user types.
 * Each row gets its rejected text back by entry id, so a failed change can be tried again.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { SideDrawer } from '#/components/dialogs/SideDrawer'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { translate } from '#/i18n/translate'
import { useConfirmUnload } from '#/platform/runtime/unload'
import { COLORS, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { ActivityKindFilter } from './ActivityKindFilter'
import type { ActivityOwner } from './activityTypes'
import { ItemActivity } from './ItemActivity'
import { NoteField } from './NoteField'
import { useActivityLog } from './useActivityLog'

/** Drawer with the activity log of a customer or a lead. */
export function ActivityPanel({ owner }: { owner: ActivityOwner }) {
  // The hook also needs this state: a failed save appears as an error inside the open drawer, but
  // as a toast once it is closed.
  const [isOpen, setIsOpen] = useState(false)
  const log = useActivityLog(owner, isOpen)
  // Undefined means that the field is hidden, and an empty string that it is open but blank. The
  // note button switches between the two, so tapping it while the field is open discards the
  // draft.
  const [newNote, setNewNote] = useState<string>()
  // After a failed save, or when the drawer is closed, the texts are kept, but their text fields are unmounted.
  useConfirmUnload([newNote, ...Object.values(log.rejectedTexts)].some(text => text?.trim()))

  const toggle = () => {
    // The list stays disabled until the first `reload`, so nothing is requested before the drawer
    // is opened. Later openings fetch the log again, and closing doesn't.
    if (!isOpen) log.reload()
    setIsOpen(!isOpen)
  }
  const saveNew = () => {
    // A note of spaces alone trims to an empty string and isn't sent.
    const text = newNote?.trim()
    // The draft is cleared only in the success callback. After a failed save it is still here and
    // fills the field again through `defaultValue`.
    if (text) log.addNote(text, () => setNewNote(undefined))
  }

  return (
    <SideDrawer
      action={
        <AppTouchableOpacity
          accessibilityLabel={translate('Note')}
          aria-expanded={newNote !== undefined}
          onPress={() => setNewNote(newNote === undefined ? '' : undefined)}
          style={SharedFormStyles.button}
        >
          <AppImage source={AppImages.NODE_BOOK} style={styles.noteIcon} />
        </AppTouchableOpacity>
      }
      isOpen={isOpen}
      onToggle={toggle}
      title="Lịch sử hoạt động"
      width={512}
    >
      <ActivityKindFilter chosen={log.kind} disabled={log.loading} onChoose={log.chooseKind} />
      <AppViewWithErrorAndLoading
        errorString={log.errorString}
        loading={log.loading}
        retryPress={log.reload}
        style={styles.list}
        styleError={styles.list}
        styleLoading={styles.list}
      >
        {newNote !== undefined && (
          <NoteField
            defaultValue={newNote}
            onBlur={() => log.setIsTyping(false)}
            onChangeText={setNewNote}
            onFocus={() => log.setIsTyping(true)}
            onSubmitEditing={saveNew}
          />
        )}
        <AppFlatList
          contentContainerStyle={log.rows.length === 0 && styles.empty}
          data={log.rows}
          ItemSeparatorComponent={() => <AppView style={styles.gap} />}
          keyExtractor={(_, index) => String(index)}
          ListEmptyComponent={<AppText style={styles.emptyText}>{translate('no_data')}</AppText>}
          more={log.more}
          onRefresh={'leadCode' in owner ? log.reload : undefined}
          renderItem={({ item }) => (
            <ItemActivity
              item={item}
              onSave={text => log.changeText(item, text)}
              onTyping={isTyping => log.setIsTyping(isTyping, item)}
              rejectedText={log.rejectedTexts[item.id]}
            />
          )}
        />
      </AppViewWithErrorAndLoading>
    </SideDrawer>
  )
}

/**
 * Content, error and loading views share `list`, so its height keeps the drawer from jumping
 * between them.
 */
const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center' },
  emptyText: { color: COLORS.labelTextColor, textAlign: 'center' },
  gap: { height: spacing.sm },
  list: { flexShrink: 1, gap: spacing.sm, height: 440, marginHorizontal: spacing.normal },
  noteIcon: { height: sizes.iconLarge, width: sizes.iconLarge },
})
