import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { NoteButton } from '#/components/NoteButton'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { cardStatusText } from './cardStatus'

type WizardProps = {
  status?: number | null
  /** The step, from 0 to 3. */
  tabIndex: number
  isDisable?: boolean
  nextTab?: (step: number) => void
  backTab?: (step: number) => void
  onSave?: () => void
  onSend?: () => void
}

/** How far the request has come, and the way through the wizard. */
export function StatusAction({ status, tabIndex, isDisable, ...actions }: WizardProps) {
  const { nextTab, backTab, onSave, onSend } = actions
  return (
    <Bar status={status}>
      {tabIndex < 2 && (
        <AppButton disabled={isDisable} mode="quiet" onPress={onSave}>
          Lưu
        </AppButton>
      )}
      {tabIndex > 0 && (
        <AppButton mode="quiet" onPress={() => backTab?.(tabIndex - 1)}>
          Quay lại
        </AppButton>
      )}
      {tabIndex < 3 ? (
        <AppButton disabled={isDisable} onPress={() => nextTab?.(tabIndex + 1)}>
          Tiếp theo
        </AppButton>
      ) : (
        <AppButton onPress={onSend}>Gửi duyệt</AppButton>
      )}
    </Bar>
  )
}
