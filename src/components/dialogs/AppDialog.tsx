import { useRef } from 'react'
import { StyleSheet, type View } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { Countdown } from './Countdown'
import { DialogButton } from './DialogButton'
import { ModalSheet } from './ModalSheet'

type Button = { label: string; color?: string; onPress?: () => unknown }

export type DialogDescriptor = {
  dialogType?: 'error' | 'info' | 'warning' | 'loading'
  title?: string
  message?: string
  /** Unused. The dialog doesn't show a description. */
  description?: string
  buttonAccept?: Button & { keepDialogOnAccept?: boolean }
  buttonCancel?: Button
  /** Additional button. Pressing it doesn't close the dialog. */
  buttonNext?: Button
  /** Seconds after which the dialog closes automatically. */
  timeout?: number
  showButtonClose?: boolean
}

/** Dialog with a message or a question. The `onPress` of a button runs before the dialog closes. */
export function AppDialog({ descriptor, onClose }: { descriptor: DialogDescriptor; onClose: () => void }) {
  const { dialogType, buttonCancel, buttonNext, timeout = 0, showButtonClose } = descriptor
  const title = dialogType === 'warning' ? undefined : descriptor.title
  const message = descriptor.message === 'Network Error' ? translate('network_error') : descriptor.message
  const hasWayOut = buttonCancel || buttonNext || showButtonClose || dialogType === 'loading'
  const buttonAccept = descriptor.buttonAccept ?? (hasWayOut ? undefined : { label: translate('close') })
  const firstButton = useRef<View>(null)

  const cancel = () => {
    buttonCancel?.onPress?.()
    onClose()
  }
  const accept = () => {
    buttonAccept?.onPress?.()
    if (!buttonAccept?.keepDialogOnAccept) onClose()
  }
  const buttons = [
    buttonCancel && {
      ...buttonCancel,
      color: buttonCancel.color ?? colors.backgroundButton,
      onPress: cancel,
    },
    buttonNext && { ...buttonNext, onPress: () => buttonNext.onPress?.() },
    buttonAccept && { ...buttonAccept, onPress: accept },
  ].filter(button => button !== undefined)

  return (
    <ModalSheet
      accessibilityLabel={descriptor.title || message}
      contentStyle={styles.content}
      footer={
        buttons.length > 0 &&
        buttons.map((button, index) => (
          <DialogButton
            color={button.color}
            key={index}
            label={button.label}
            onPress={button.onPress}
            ref={index === 0 ? firstButton : undefined}
          />
        ))
      }
      onClose={showButtonClose ? cancel : undefined}
      onRequestClose={() => {}}
      onShow={() => firstButton.current?.focus()}
      style={styles.sheet}
      title={title}
    >
      {dialogType === 'warning' && <AppImage source={AppImages.IC_ERROR} style={styles.picture} />}
      <AppText accessibilityLiveRegion="assertive" size="title" style={!title && styles.centred}>
        {message}
      </AppText>
      {dialogType === 'loading' && <AppLoadingIndicator size="large" />}
      {timeout > 0 && <Countdown onEnd={onClose} seconds={timeout} />}
    </ModalSheet>
  )
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  content: { paddingVertical: spacing.lg },
  picture: { alignSelf: 'center', height: 70, width: 70 },
  sheet: { width: 480 },
})
