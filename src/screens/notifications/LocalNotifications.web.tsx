import { useSyncExternalStore } from 'react'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { pushNotices } from '#/platform/push/pageNotifications'
import type { LocalNotice } from '#/platform/push/push'
import { colors, radii, shadows, sizes, spacing } from '#/theme/tokens'

/** The notifications that the application raises, drawn over its screens. */
export function LocalNotices() {
  const notices = useSyncExternalStore(pushNotices.subscribe, pushNotices.current)
  return (
    <AppView style={styles.column}>
      {notices.map(notice => (
        <Notice key={notice.id} notice={notice} />
      ))}
    </AppView>
  )
}

function Notice({ notice }: { notice: LocalNotice }) {
  return (
    <AppView role="alert" style={styles.card}>
      <AppTouchableOpacity style={styles.message} onPress={() => pushNotices.press(notice)}>
        <AppMaterialIcon name="bell-outline" size={sizes.iconLarge} />
        <AppView style={styles.texts}>
          <AppText boldOrLight="bold" numberOfLines={2}>
            {notice.title}
          </AppText>
          <AppText numberOfLines={3}>{notice.text}</AppText>
        </AppView>
      </AppTouchableOpacity>
      {notice.actions.length > 0 && (
        <AppView style={styles.actions}>
          {notice.actions.map(action => (
            <AppTouchableOpacity
              key={action}
              style={styles.action}
              onPress={() => pushNotices.press(notice, action)}
            >
              <AppText boldOrLight="bold" style={styles.actionText}>
                {action}
              </AppText>
            </AppTouchableOpacity>
          ))}
        </AppView>
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  column: {
    gap: spacing.sm,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: spacing.normal,
    top: spacing.normal,
    width: 360,
  },
  card: { backgroundColor: colors.white, borderRadius: radii.card, ...shadows.float },
  message: { flexDirection: 'row', gap: spacing.md, padding: spacing.normal },
  texts: { flex: 1, gap: spacing.xs },
  actions: {
    flexDirection: 'row',
    gap: spacing.sm,
    justifyContent: 'flex-end',
    paddingBottom: spacing.sm,
    paddingHorizontal: spacing.sm,
  },
  action: { justifyContent: 'center', minHeight: sizes.touch, paddingHorizontal: spacing.sm },
  actionText: { color: colors.primary },
})
