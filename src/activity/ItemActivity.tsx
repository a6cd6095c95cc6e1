/*
 * Shows one log entry as a row with icon, time, text, author and branch, and opens a text field
 * below it on a tap. The row keeps its own copy of the text, so an edit is visible before the log
 * reloads. Both submitting and ending the edit run `save`, which passes on real changes only.
 * Focus and blur go to `onTyping`, which lets the parent hold back reloads. An entry with an empty
 * id can't be opened.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon, type MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { formatMoment } from '#/utils/dates'
import { AppImages } from '#/utils/images'
import type { CustomerActivityLog } from './activityTypes'
import { NoteField } from './NoteField'

type Props = {
  item: CustomerActivityLog
  /**
   * Changed text that couldn't be saved. If set, the text field opens with this text, so that the user can
   * try again.
   */
  rejectedText?: string
  /**
   * Receives trimmed text that is never empty.
   */
  onSave: (text: string) => void
  /** Called when the text field gets or loses the focus. */
  onTyping: (isTyping: boolean) => void
}

/** Entry of the activity log. Tapping it opens its text for editing. */
export function ItemActivity({ item, rejectedText, onSave, onTyping }: Props) {
  // The initial value counts only when the row mounts; later changes of `rejectedText` don't open
  // or close the field.
  const [isOpen, setIsOpen] = useState(rejectedText !== undefined)
  // Shows the user's change immediately, before the activity log has reloaded.
  const [content, setContent] = useState(item.content)

  const save = ({ nativeEvent }: { nativeEvent: { text: string } }) => {
    const text = nativeEvent.text.trim()
    // After a failed save, `content` can already hold the rejected text, and comparing with it
    // would block a retry. Example: "Call back" was changed to "Call Monday" and refused.
    // `item.content` is still "Call back", so submitting "Call Monday" again goes through.
    const known = rejectedText === undefined ? content : item.content
    // Emptying the field doesn't erase the entry: the old text stays. The comparison also stops a
    // second call with the same text once `content` has been updated.
    if (text === '' || text === known) return
    setContent(text)
    onSave(text)
  }
  return (
    <AppView style={styles.box}>
      <AppTouchableOpacity
        aria-expanded={isOpen}
        disabled={item.id === ''}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.entry}
      >
        <KindIcon kind={item.type} />
        <AppView style={styles.text}>
          <AppText boldOrLight="bold">{timeOf(item)}</AppText>
          {!isOpen && content !== '' && <AppText>{content}</AppText>}
        </AppView>
        <AppView>
          <AppText size="note" style={styles.author}>
            {item.createdBy}
          </AppText>
          <AppText size="note" style={styles.author}>
            {item.rmBranchName}
          </AppText>
        </AppView>
      </AppTouchableOpacity>
      {isOpen && (
        <NoteField
          defaultValue={rejectedText ?? content}
          onBlur={() => onTyping(false)}
          onEndEditing={save}
          onFocus={() => onTyping(true)}
          onSubmitEditing={save}
          style={styles.field}
        />
      )}
    </AppView>
  )
}

/**
 * Keys are the activity types from the server. NOTE is absent because `KindIcon` draws it from an
 * image.
 */
const icons: Record<string, { name: MaterialIconName; color: string }> = {
  CALL: { name: 'phone', color: colors.activityCall },
  SMS: { name: 'message-text', color: colors.activityCall },
  EMAIL: { name: 'email', color: colors.primaryBlue },
  CALENDAR: { name: 'calendar', color: colors.primaryBlue },
}

function KindIcon({ kind }: { kind: string }) {
  if (kind === 'NOTE') {
    return <AppImage source={AppImages.NODE_BOOK} style={styles.picture} tintColor={COLORS.labelTextColor} />
  }
  // An unknown type gets an empty box of the picture's size, so its text still lines up with the
  // other rows.
  return icons[kind] ? <AppMaterialIcon {...icons[kind]} /> : <AppView style={styles.picture} />
}

function timeOf({ type, createdDate, calStartDate, calEndDate }: CustomerActivityLog) {
  // These types happen at one moment, so they show when the entry was created.
  if (type === 'NOTE' || type === 'CALL' || type === 'SMS' || type === 'EMAIL') {
    return formatMoment(createdDate, 'HH:mm - DD/MM/YYYY')
  }
  // An activity type that the app doesn't know has no time line.
  if (type !== 'CALENDAR') return ''
  // Start and end are formatted alike. Either one is enough for the two-line range, with the start
  // above the end.
  const [start, end] = [calStartDate, calEndDate].map(date => formatMoment(date, 'HH:mm : DD/MM/YYYY'))
  // If an appointment has neither start nor end, show its creation date.
  return start || end ? `${start} -\n${end}` : formatMoment(createdDate, 'HH:mm - DD/MM/YYYY')
}

const styles = StyleSheet.create({
  author: { color: COLORS.labelTextColor, textAlign: 'right' },
  box: {
    backgroundColor: colors.activityRow,
    borderColor: colors.lightGrey,
    borderRadius: radii.card,
    borderWidth: borders.thin,
  },
  entry: { flexDirection: 'row', gap: spacing.md, padding: spacing.md },
  field: { marginBottom: spacing.md, marginHorizontal: spacing.md },
  picture: { height: sizes.icon, width: sizes.icon },
  text: { flex: 1 },
})
