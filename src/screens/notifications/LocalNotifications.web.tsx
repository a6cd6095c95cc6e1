/*
 * Draws the web page's current notifications as a column of cards in the top right corner. The
 * list lives outside React in `pageNotifications`, and the component subscribes to it, so it keeps
 * no state of its own. Presses go back to the same object, either with the label of an action or
 * without one.
 */
import { useSyncExternalStore } from 'react'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { pageNotifications } from '#/platform/push/pageNotifications'
import type { LocalNotification } from '#/platform/push/push'
import { colors, radii, shadows, sizes, spacing } from '#/theme/tokens'

/** Shows new notifications on top of every screen. */
export function LocalNotifications() {
  // React compares snapshots by identity, so `current` has to return the same array until the
  // notifications change; a new array on each call would cause endless rendering. Both functions
  // are passed without their object, so they can't rely on `this`.
  const notifications = useSyncExternalStore(pageNotifications.subscribe, pageNotifications.current)
  return (
    <AppView style={styles.column}>
      {notifications.map(notification => (
        <NotificationCard key={notification.id} notification={notification} />
      ))}
    </AppView>
  )
}

/**
 * The message and the action buttons are siblings, not nested, so pressing a button doesn't also
 * press the message. An action is identified by its label alone, which serves as the React key
 * too, so the labels within one notification must differ.
 */
function NotificationCard({ notification }: { notification: LocalNotification }) {
  return (
    <AppView role="alert" style={styles.card}>
      <AppTouchableOpacity style={styles.message} onPress={() => pageNotifications.press(notification)}>
        <AppMaterialIcon name="bell-outline" size={sizes.iconLarge} />
        <AppView style={styles.texts}>
          <AppText boldOrLight="bold" numberOfLines={2}>
            {notification.title}
          </AppText>
          <AppText numberOfLines={3}>{notification.text}</AppText>
        </AppView>
      </AppTouchableOpacity>
      {notification.actions.length > 0 && (
        <AppView style={styles.actions}>
          {notification.actions.map(action => (
            <AppTouchableOpacity
              key={action}
              style={styles.action}
              onPress={() => pageNotifications.press(notification, action)}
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

/**
 * `box-none` lets presses in the gaps between the cards reach the screen below, while the cards
 * themselves still take them. Without it, the column would block everything it covers.
 */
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
