import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { SidewaysScroll } from '#/components/scrolling/HorizontalScroll'
import { spacing } from '#/theme/tokens'
import { AppButton } from './AppButton'
import { Chip } from './Chip'

type Props = {
  label: string
  /** Of the button's ground. */
  color?: string
  /** Of the dialog. */
  title: string
  emptyText: string
  maxLength: number
  /** Texts to take over whole. */
  suggestions?: string[]
  onConfirm: (note: string) => void
}

/** A button that asks for a note first. The note stays for another try, unless its dialog is closed. */
export function NoteButton(props: Props) {
  const { label, color, title, emptyText, maxLength, suggestions = [], onConfirm } = props
  const [isOpen, setIsOpen] = useState(false)
  const [note, setNote] = useState('')
  const [error, setError] = useState<string>()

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
    if (!text) return setError(emptyText)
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
            <SidewaysScroll contentContainerStyle={styles.chips} roomy>
              {suggestions.map(text => (
                <Chip key={text} onPress={() => write(text)}>
                  {text}
                </Chip>
              ))}
            </SidewaysScroll>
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
