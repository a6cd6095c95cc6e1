import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { AppTextInput } from '#/components/AppTextInput'
import { Chip } from '#/components/Chip'
import { ModalSheet } from '#/components/ModalSheet'
import { SidewaysScroll } from '#/components/SidewaysScroll'
import { COLORS, spacing } from '#/theme/tokens'

const kinds = {
  complete: {
    label: 'Hoàn thành',
    color: undefined,
    title: 'Ghi chú hoàn thành',
    emptyText: 'Ghi chú không được để trống!',
    suggestions: [],
  },
  reject: {
    label: 'Từ chối',
    color: COLORS.primaryRed,
    title: 'Lý do từ chối',
    emptyText: 'Lý do không được để trống!',
    suggestions: ['Hồ sơ không hợp lệ', 'RM nhập sai thông tin'],
  },
}

type Props = {
  kind: keyof typeof kinds
  /** Texts to take over whole. */
  suggestions?: string[]
  onConfirm: (reason: string) => void
}

/** A button that asks for a note first. The note stays for another try, unless its dialog is closed. */
export function NoteAction({ kind, onConfirm, ...props }: Props) {
  const { label, color, title, emptyText, suggestions } = { ...kinds[kind], ...props }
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
    const reason = note.trim()
    if (!reason) return setError(emptyText)
    setIsOpen(false)
    onConfirm(reason)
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
            maxLength={1000}
            multiline
            numberOfLines={4}
            onChangeText={write}
            onFocus={() => setError(undefined)}
            placeholder="Nhập ghi chú..."
            value={note}
          />
          {suggestions.length > 0 && (
            <SidewaysScroll contentContainerStyle={styles.chips}>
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
