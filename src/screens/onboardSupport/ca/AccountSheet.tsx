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
  /** Saves the input. If the input is invalid, returns an error message and the dialog stays open. */
  save: () => string | undefined
  onClose: () => void
  children: ReactNode
}

/** Dialog for editing settings of a bank account, such as its phone numbers. */
export function AccountSheet({ title, accountNumber, save, onClose, children }: Props) {
  const { showDialog } = useDialog()
  const submit = () => {
    const error = save()
    if (!error) return onClose()
    showDialog({
      dialogType: 'error',
      title: error,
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
