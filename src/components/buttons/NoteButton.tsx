/*
 * Keeps a note while the user types it in a dialog or picks a ready-made one, and hands it to the
 * parent on confirmation. Typing and picking go through the same function, which also clears the
 * error. Cancelling discards the note, whereas confirming leaves it in the state, so it is there
 * again when the dialog is reopened.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { spacing } from '#/theme/tokens'
import { AppButton } from './AppButton'
import { Chip } from './Chip'

type Props = {
  label: string
  /** Background colour of the button that opens the dialog. */
  color?: string
  /** Title of the dialog. */
  title: string
  emptyText: string
  maxLength: number
  /** Ready-made notes. Tapping one replaces the typed note. */
  suggestions?: string[]
  /**
   * Gets the trimmed note, which is never empty.
   */
  onConfirm: (note: string) => void
}

/**
 * Button that opens a dialog for a note. If sending the note fails, the user doesn't have to type it again.
 */
export function NoteButton(props: Props) {
  const { label, color, title, emptyText, maxLength, suggestions = [], onConfirm } = props
  const [isOpen, setIsOpen] = useState(false)
  // Kept here and not inside the dialog, because the dialog is unmounted while it is closed and
  // would lose the note.
  const [note, setNote] = useState('')
  const [error, setError] = useState<string>()

  // Any change of the note makes an earlier error outdated, so both are set together.
  const write = (text: string) => {
    setNote(text)
    setError(undefined)
  }
  const close = () => {
    setIsOpen(false)
    write('')
  }
  const confirm = () => {
    const text = note.trim()
    // A note of only spaces counts as empty. The dialog then stays open and shows the error at the
    // field.
    if (!text) return setError(emptyText)
    // Doesn't call `close`, because that would erase the note before it is known whether sending
    // it worked.
    setIsOpen(false)
    onConfirm(text)
  }
  return (
    <>
      <AppButton onPress={() => setIsOpen(true)} style={color && { backgroundColor: color }}>
        {label}
      </AppButton>
      {isOpen && (
        <ModalSheet
          footer={<AppButton onPress={confirm}>Xác nhận</AppButton>}
          onClose={close}
          onRequestClose={close}
          style={styles.sheet}
          title={title}
        >
          <AppTextInput
            accessibilityLabel={title}
            errorText={error}
            maxLength={maxLength}
            multiline
            numberOfLines={4}
            onChangeText={write}
            onFocus={() => setError(undefined)}
            placeholder="Nhập ghi chú..."
            value={note}
          />
          {suggestions.length > 0 && (
            <HorizontalScroll contentContainerStyle={styles.chips} hasRoomForFocusRing>
              {suggestions.map(text => (
                <Chip key={text} onPress={() => write(text)}>
                  {text}
                </Chip>
              ))}
            </HorizontalScroll>
          )}
        </ModalSheet>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  chips: { gap: spacing.sm },
  sheet: { width: 640 },
})
