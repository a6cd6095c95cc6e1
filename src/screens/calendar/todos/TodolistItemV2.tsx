/*
 * Draws one entry of the to-do list as a checkbox, a pressable block of text and a popup menu.
 * Their behaviour comes from a single useTodoActions call per row, so the three controls act on
 * the same entry and share one checked state. The row itself decides only the looks and which
 * controls to offer, from the entry's level, its start time and the rights that the hook returns.
 * Completing and deleting go through a confirmation dialog or a form, so a press here doesn't
 * change data directly.
 */
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { dayjs, formatDateTime } from '#/utils/dates'
import { useNow } from '#/utils/useNow'
import type { TodoEntry } from '../calendarTypes'
import { useTodoActions } from './useTodoActions'

/**
 * Row of the to-do panel, for a to-do or an event. The row's menu is hidden once the to-do or event has
 * started.
 */
export function TodolistItemV2({ item }: { item: TodoEntry }) {
  const { description, start, end, level } = item
  const name = item.name ?? ''
  const actions = useTodoActions(item)
  const { isChecked } = actions
  // The comparison is strict, and a null start gives an invalid date that is never before now, so
  // such an entry counts as not started. The flag affects only the background and the menu. The
  // checkbox and the text keep working after the start.
  const hasStarted = dayjs(start).isBefore(useNow())
  // Undefined when the level is missing or isn't a key of the table, although the Record type
  // doesn't say so. That is why the uses below test `priority` first. For example, HIGH gives a
  // light red row with a dark red checkbox, while a null level gives no background at all, even
  // after the start.
  const priority = priorityColors[level ?? '']
  // Empty texts are filtered out before the join, so an entry with only one formatted time shows
  // it without a stray dash.
  const times = [start, end].map(date => formatDateTime(date, AppConstants.FORMAT_DATE_TIME.HH_MM_DD_MM_YYYY))

  // Each menu entry carries its own `run`, so the menu's onPress needs no switch on the chosen
  // entry. `text` is a translation key that is translated when the menu draws it, and `as const`
  // keeps the icon name a literal type.
  const update = { icon: 'pencil' as const, color: colors.primaryBlue, text: 'update', run: actions.update }
  const remove = { icon: 'delete' as const, color: colors.darkRed, text: 'delete', run: actions.askToDelete }
  return (
    <AppView
      style={[
        styles.row,
        priority && { backgroundColor: hasStarted ? colors.lightGrey : priority.background },
      ]}
    >
      <AppCheckBox
        accessibilityLabel={`${translate('completed')} ${name}`}
        color={priority?.mark}
        disabled={!isChecked && !actions.canComplete}
        onPress={isChecked ? undefined : actions.askToComplete}
        status={isChecked ? 'checked' : 'unchecked'}
        uncheckedColor={priority?.mark}
      />
      <AppTouchableOpacity onPress={actions.view} style={styles.texts}>
        <AppText boldOrLight="bold" numberOfLines={2} style={isChecked && styles.done}>
          {name}
        </AppText>
        {!!description && <AppText numberOfLines={2}>{description}</AppText>}
        <AppText size="note" style={styles.times}>
          {times.filter(Boolean).join('-')}
        </AppText>
      </AppTouchableOpacity>
      {!hasStarted && (
        <AppPopupMenu
          accessibilityLabel={`Thao tác ${name}`}
          customElementMenu={({ icon, color, text }) => (
            <>
              <AppMaterialIcon color={color} name={icon} />
              <AppText>{translate(text)}</AppText>
            </>
          )}
          data={actions.canDelete ? [update, remove] : [update]}
          onPress={({ run }) => run()}
          showItemSeparator
          triggerElement={
            <AppView style={SharedFormStyles.button}>
              <AppMaterialIcon color={COLORS.labelTextColor} name="dots-vertical" size={sizes.iconLarge} />
            </AppView>
          }
        />
      )}
    </AppView>
  )
}

/**
 * The keys must match the level strings of the entries exactly, including case.
 */
const priorityColors: Record<string, { background: string; mark: string }> = {
  HIGH: { background: colors.lightRed, mark: colors.darkRed },
  MEDIUM: { background: colors.lightYellow, mark: colors.darkYellow },
  LOW: { background: colors.lightGreen, mark: colors.darkGreen },
}

const styles = StyleSheet.create({
  done: { textDecorationLine: 'line-through' },
  row: { alignItems: 'center', borderRadius: radii.card, flexDirection: 'row', paddingVertical: spacing.xs },
  texts: { borderRadius: radii.control, flex: 1, gap: spacing.xs, padding: spacing.sm },
  times: { color: COLORS.labelTextColor },
})
