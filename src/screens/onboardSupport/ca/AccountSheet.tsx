import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'
import { TextField } from './TextField'

type Props = {
  title: string
  accountNumber?: string | null
  /** Answers with what is still wrong; without that the sheet closes. */
  save: () => string | undefined
  onClose: () => void
  children: ReactNode
}

/** Edits what is kept for an account, all at once. */
export function AccountSheet({ title, accountNumber, save, onClose, children }: Props) {
  const { showDialog } = useDialog()
  const submit = () => {
    const fault = save()
    if (!fault) return onClose()
    showDialog({
      dialogType: 'error',
      title: fault,
      message: 'Vui lòng thử lại!',
      buttonAccept: { label: translate('retry'), color: colors.primaryBlue },
    })
  }
  return (
    <ModalSheet
      footer={
        <>
          <AppButton mode="quiet" onPress={onClose}>
            {translate('close')}
          </AppButton>
          <AppButton onPress={submit}>Lưu</AppButton>
        </>
      }
      onClose={onClose}
      onRequestClose={onClose}
      style={styles.sheet}
      title={title}
    >
      <TextField disabled label="Tài khoản" value={accountNumber} />
      {children}
    </ModalSheet>
  )
}

const styles = StyleSheet.create({ sheet: { width: 640 } })
