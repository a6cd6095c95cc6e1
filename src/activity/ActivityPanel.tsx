import { useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppAnimatedView } from '#/components/AppAnimatedView'
import { AppFlatList } from '#/components/AppFlatList'
import { AppImage } from '#/components/AppImage'
import { AppLoadingIndicator } from '#/components/AppLoadingIndicator'
import { AppMaterialIcon } from '#/components/AppMaterialIcon'
import { AppText } from '#/components/AppText'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { AppView } from '#/components/AppView'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { translate } from '#/i18n/translate'
import { useMoving } from '#/theme/move'
import { borders, COLORS, colors, radii, shadows, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import type { ActivityOwner } from './activityTypes'
import { ItemActivity } from './ItemActivity'
import { KindChips } from './KindChips'
import { NoteField } from './NoteField'
import { useActivityLog } from './useActivityLog'

const title = 'Lịch sử hoạt động'

type Props = {
  owner: ActivityOwner
  /** Places the panel in its host; it fills the host and hangs on the right edge. */
  style?: StyleProp<ViewStyle>
}

/** The activity log of a customer or a lead, in a drawer over its host's content. */
export function ActivityPanel({ owner, style }: Props) {
  const log = useActivityLog(owner)
  const [isOpen, setIsOpen] = useState(false)
  const shift = useMoving(isOpen ? 0 : panelWidth)
  const [newNote, setNewNote] = useState<string>()
  const [edited, setEdited] = useState<{ id: string; text: string }>()

  const toggle = () => {
    if (!isOpen) log.reload()
    setIsOpen(!isOpen)
  }
  const saveNew = () => {
    const text = newNote?.trim()
    if (text) log.saveNote(text, () => setNewNote(undefined))
  }
  const saveEdited = (content: string | null | undefined) => {
    if (!edited) return
    const { id, text } = edited
    const isChanged = text.trim() !== '' && text.trim() !== content
    // By the time of the answer another entry may be open.
    if (isChanged) log.saveNote(text.trim(), () => setEdited(now => (now?.id === id ? undefined : now)), id)
  }

  return (
    <AppView style={[styles.host, style]}>
      {isOpen && <AppView style={[styles.fade, fade]} />}
      <AppAnimatedView style={[styles.drawer, isOpen && { transform: [{ translateX: shift }] }]}>
        <AppTouchableOpacity
          accessibilityLabel={title}
          aria-expanded={isOpen}
          hitSlop={{ left: sizes.touch - tabWidth }}
          onPress={toggle}
          style={[styles.tab, !isOpen && styles.closed]}
        >
          <AppMaterialIcon color={colors.black} name={isOpen ? 'chevron-right' : 'chevron-left'} size={25} />
        </AppTouchableOpacity>
        {isOpen && (
          <AppView style={styles.panel}>
            <AppView style={styles.header}>
              <AppText accessibilityRole="header" boldOrLight="bold" size="heading">
                {title}
              </AppText>
              <AppTouchableOpacity
                accessibilityLabel={translate('Note')}
                aria-expanded={newNote !== undefined}
                onPress={() => setNewNote(newNote === undefined ? '' : undefined)}
                style={styles.noteButton}
              >
                <AppImage source={AppImages.NODE_BOOK} style={styles.noteIcon} />
              </AppTouchableOpacity>
            </AppView>
            <KindChips chosen={log.kind} disabled={log.loading} onChoose={log.chooseKind} />
            <AppViewWithErrorAndLoading
              errorString={log.errorString}
              loading={log.loading || (log.isSaving && newNote !== undefined)}
              retryPress={log.reload}
              style={styles.list}
              styleError={styles.list}
              styleLoading={styles.list}
            >
              {newNote !== undefined && (
                <NoteField defaultValue={newNote} onChangeText={setNewNote} onSubmitEditing={saveNew} />
              )}
              <AppFlatList
                contentContainerStyle={log.rows.length === 0 && styles.empty}
                data={log.rows}
                ItemSeparatorComponent={() => <AppView style={styles.gap} />}
                keyExtractor={(_, index) => String(index)}
                ListEmptyComponent={<AppText style={styles.emptyText}>{translate('no_data')}</AppText>}
                // Always there: a footer that comes and goes would report the end of the list again.
                ListFooterComponent={
                  <AppView style={styles.footer}>
                    {log.loadingMore && <AppLoadingIndicator size={20} />}
                  </AppView>
                }
                onEndReached={log.onEndReached}
                onEndReachedThreshold={0.5}
                onRefresh={'leadCode' in owner ? log.reload : undefined}
                renderItem={({ item }) => {
                  const isEdited = item.id === edited?.id
                  return (
                    <ItemActivity
                      edited={isEdited ? edited.text : undefined}
                      item={item}
                      onChange={text => setEdited({ id: item.id, text })}
                      onEnd={() => saveEdited(item.content)}
                      onPress={() =>
                        setEdited(isEdited ? undefined : { id: item.id, text: item.content ?? '' })
                      }
                    />
                  )
                }}
              />
            </AppViewWithErrorAndLoading>
          </AppView>
        )}
      </AppAnimatedView>
    </AppView>
  )
}

const tabWidth = 26
const panelWidth = 512
const fadeWidth = 88

const gradient = `linear-gradient(to right, ${colors.clearBlue}00, ${colors.clearBlue} ${fadeWidth}px)`
// Each platform reads the name that it knows.
const fade = { experimental_backgroundImage: gradient, backgroundImage: gradient }

const styles = StyleSheet.create({
  // On the screen's very edge, clear of the amounts at the end of the tables below.
  closed: { marginRight: -spacing.normal, marginTop: 200 },
  drawer: { alignItems: 'flex-start', flexDirection: 'row', maxHeight: '100%' },
  empty: { flexGrow: 1, justifyContent: 'center' },
  emptyText: { color: COLORS.labelTextColor, textAlign: 'center' },
  fade: {
    bottom: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
    top: 0,
    width: panelWidth + tabWidth + fadeWidth,
  },
  footer: { height: 40, justifyContent: 'center' },
  gap: { height: spacing.sm },
  header: {
    alignItems: 'center',
    borderBottomColor: colors.activityRule,
    borderBottomWidth: borders.hairline,
    flexDirection: 'row',
    height: 50,
    justifyContent: 'space-between',
    paddingHorizontal: spacing.normal,
  },
  host: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    paddingBottom: spacing.normal,
    pointerEvents: 'box-none',
  },
  list: { flexShrink: 1, gap: spacing.sm, height: 440, marginHorizontal: spacing.normal },
  noteButton: { alignItems: 'center', height: sizes.touch, justifyContent: 'center', width: sizes.touch },
  noteIcon: { height: sizes.iconLarge, width: sizes.iconLarge },
  panel: {
    ...shadows.float,
    backgroundColor: colors.white,
    borderBottomLeftRadius: radii.card,
    borderBottomRightRadius: radii.card,
    borderTopRightRadius: radii.card,
    maxHeight: '100%',
    paddingBottom: spacing.normal,
    width: panelWidth,
  },
  tab: {
    ...shadows.float,
    alignItems: 'center',
    backgroundColor: colors.white,
    borderBottomLeftRadius: radii.card,
    borderTopLeftRadius: radii.card,
    height: 104,
    justifyContent: 'center',
    width: tabWidth,
  },
})
