/*
 * Draws one notification as a row with an icon for its kind, an optional title, the text and the
 * time it was sent. The raw item is parsed first; the parsed result supplies the displayed text
 * and also goes to the hook that provides the press handlers. Pressing the row opens the
 * notification, while pressing a customer code inside the text opens the linked customer. The text
 * measures itself after layout to decide whether it needs a button to expand it. Unread rows
 * differ in background and carry a mark.
 */
import { useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { borders, COLORS, colors, radii, sizes, spacing, type } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { formatDateTime } from '#/utils/dates'
import { AppImages } from '#/utils/images'
import type { NotificationItem } from './notificationApi'
import { notificationKinds } from './notificationKinds'
import { parseNotification } from './parseNotification'
import { useOpenNotification } from './useOpenNotification'

/**
 * `onRead` isn't called in this component; it is handed on to `useOpenNotification`.
 */
type Props = { item: NotificationItem; onRead: () => void }

/** One row in the list of notifications. */
export function Item({ item, onRead }: Props) {
  // The initializer runs only on the first render, so later renders parse the notification against
  // the same moment and the time passing can't change its text.
  const [shownAt] = useState(() => new Date())
  const parsed = parseNotification(item, shownAt)
  const { open, openLinkedCustomer } = useOpenNotification(item, parsed, onRead)
  return (
    <AppTouchableOpacity
      role="listitem"
      onPress={open}
      style={[styles.row, !item.read && styles.unread, innerFocusRing]}
    >
      <KindIcon item={item} text={parsed.text} />
      <AppView style={styles.texts}>
        {!!item.title && (
          <AppText boldOrLight="bold" numberOfLines={2}>
            {item.title}
          </AppText>
        )}
        <Content onPressCode={openLinkedCustomer} text={parsed.text} />
        <AppText numberOfLines={1} size="note" style={styles.time}>
          {formatDateTime(item.sendDate, AppConstants.FORMAT_DATE_TIME.HH_MM_DD_MM_YYYY)}
        </AppText>
      </AppView>
      {!item.read && <AppView accessibilityLabel="Chưa đọc" role="img" style={styles.mark} />}
    </AppTouchableOpacity>
  )
}

/**
 * The type decides the icon. Automatic loan notifications use an image that depends on `read`; the
 * others are looked up in `notificationKinds`.
 */
function KindIcon({ item, text }: { item: NotificationItem; text: string }) {
  const { notificationType, read } = item
  if (notificationType === 'NOTIFICATION_AUTO_LOANS') {
    // The unread image fills the tile of 30, and the read one leaves a margin of 3 on each side.
    const size = read ? 24 : 30
    return (
      <AppView style={styles.tile}>
        <AppImage
          source={read ? AppImages.VTD : AppImages.VTD_ACTIVE}
          style={{ height: size, width: size }}
        />
      </AppView>
    )
  }
  // A type without an entry gets no tile at all, so its texts start at the left padding of the
  // row.
  const kind = notificationKinds.get(notificationType)
  if (!kind) return null
  // Appending `1A` sets the alpha channel to 26 of 255, about 10 percent, so `#1FB266` would
  // become `#1FB2661A`. This only works when `color` is written with six hex digits.
  const background = kind.backgroundColor ?? `${kind.color}1A`
  const isReply = notificationType.startsWith('NOTIFICATION_CALENDAR_ASSIGN_REPLY')
  // For replies the colour depends on the displayed text: red if it contains this exact Vietnamese
  // phrase for "has declined", green otherwise. Changing the wording of the parsed text therefore
  // affects the icon too.
  const replyColor = text.includes('đã từ chối') ? '#FF1A12' : '#1FB266'
  return (
    <AppView style={[styles.tile, { backgroundColor: background }]}>
      <AppMaterialIcon color={isReply ? replyColor : kind.color} name={kind.icon} size={15} />
    </AppView>
  )
}

/** Matches a link to a customer, written as "https://" and the customer code. */
const customerLink = /https:\/\/(\w+)(?![./:]?\w)/

/**
 * Number of lines a long text keeps while it is collapsed.
 */
const LINES = 3

/** Text of a notification. A long text is shortened until the user expands it. */
function Content({ text, onPressCode }: { text: string; onPressCode: (code: string) => void }) {
  // `isLong` only ever changes to true. Once the text is cut to three lines it measures as three,
  // so setting the state back from a measurement would make the row switch to and fro.
  const [isLong, setIsLong] = useState(false)
  const [isOpen, setIsOpen] = useState(false)
  // The measured height includes the user's font scaling, so the line height must be scaled as
  // well before the two are compared.
  const lineHeight = type.body.lineHeight * useWindowDimensions().fontScale
  // At first, allow one extra line, to find out whether the text is longer than `LINES`.
  const collapsedLines = isLong ? LINES : LINES + 1
  // Splitting by a pattern with one capture group puts the captured codes at the odd indexes. "A
  // ", a link to KH01 and " B" give `['A ', 'KH01', ' B']`, so only KH01 becomes pressable, shown
  // without its prefix. The lookahead in the pattern leaves ordinary web addresses, where a dot
  // and more characters follow, as plain text.
  return (
    <>
      <AppText
        numberOfLines={isOpen ? undefined : collapsedLines}
        onLayout={({ nativeEvent }) => {
          // Rounding absorbs fractions in the layout. If a line is 20 high, a height of 80 gives 4
          // and marks the text as long, while 60 gives 3 and doesn't.
          if (Math.round(nativeEvent.layout.height / lineHeight) > LINES) setIsLong(true)
        }}
      >
        {text.split(customerLink).map((part, index) =>
          index % 2 === 0 ? (
            part
          ) : (
            <AppText key={index} onPress={() => onPressCode(part)} role="link" style={styles.link}>
              {part}
            </AppText>
          ),
        )}
      </AppText>
      {isLong && (
        <AppTouchableOpacity aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.toggle}>
          <AppText boldOrLight="bold" style={styles.toggleText}>
            {isOpen ? 'thu lại' : 'xem thêm'}
          </AppText>
        </AppTouchableOpacity>
      )}
    </>
  )
}

/**
 * `toggle` keeps the full touch height, and its negative vertical margin takes back some of the
 * space this would add between text and time.
 */
const styles = StyleSheet.create({
  link: { color: colors.codeLink, textDecorationLine: 'underline' },
  mark: {
    backgroundColor: colors.primary,
    borderRadius: radii.round,
    height: spacing.sm,
    position: 'absolute',
    // Places the unread mark in the margin, so that the text doesn't rewrap when the mark disappears.
    right: spacing.xs,
    top: spacing.normal + spacing.xs,
    width: spacing.sm,
  },
  row: {
    backgroundColor: colors.white,
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.md,
    padding: spacing.normal,
  },
  texts: { flex: 1, gap: spacing.xs },
  tile: { alignItems: 'center', borderRadius: radii.card, height: 30, justifyContent: 'center', width: 30 },
  time: { color: COLORS.labelTextColor },
  toggle: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    marginVertical: -spacing.sm,
    minHeight: sizes.touch,
  },
  toggleText: { color: colors.primary },
  unread: { backgroundColor: colors.clearBlue },
})
