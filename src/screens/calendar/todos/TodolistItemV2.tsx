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
import type { TodoEntry } from '../calendarTypes'
import { useTodoActions } from './useTodoActions'

/** A to-do or an event of the panel; what has started can no longer be changed from here. */
export function TodolistItemV2({ item }: { item: TodoEntry }) {
  const { description, start, end, level } = item
  const name = item.name ?? ''
  const actions = useTodoActions(item)
  const { isTicked } = actions
  const hasStarted = dayjs(start).isBefore(dayjs())
  const look = looks[level ?? '']
  const times = [start, end].map(date => formatDateTime(date, AppConstants.FORMAT_DATE_TIME.HH_MM_DD_MM_YYYY))

  const update = { icon: 'pencil' as const, color: colors.primaryBlue, text: 'update', run: actions.update }
  const remove = { icon: 'delete' as const, color: colors.darkRed, text: 'delete', run: actions.askToDelete }
  return (
    <AppView style={[styles.row, look && { backgroundColor: hasStarted ? colors.lightGrey : look.ground }]}>
      <AppCheckBox
        accessibilityLabel={`${translate('completed')} ${name}`}
        color={look?.mark}
        disabled={!isTicked && !actions.canComplete}
        onPress={isTicked ? undefined : actions.askToComplete}
        status={isTicked ? 'checked' : 'unchecked'}
        uncheckedColor={look?.mark}
      />
      <AppTouchableOpacity onPress={actions.view} style={styles.texts}>
        <AppText boldOrLight="bold" numberOfLines={2} style={isTicked && styles.done}>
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

const looks: Record<string, { ground: string; mark: string }> = {
  HIGH: { ground: colors.lightRed, mark: colors.darkRed },
  MEDIUM: { ground: colors.lightYellow, mark: colors.darkYellow },
  LOW: { ground: colors.lightGreen, mark: colors.darkGreen },
}

const styles = StyleSheet.create({
  done: { textDecorationLine: 'line-through' },
  row: { alignItems: 'center', borderRadius: radii.card, flexDirection: 'row', paddingVertical: spacing.xs },
  texts: { borderRadius: radii.control, flex: 1, gap: spacing.xs, padding: spacing.sm },
  times: { color: COLORS.labelTextColor },
})
