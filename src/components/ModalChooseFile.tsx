import { translate } from '#/i18n/translate'
import { AppButton } from './AppButton'
import { ModalSheet } from './ModalSheet'

type Props = {
  visible: boolean
  setVisible: (visible: boolean) => void
  onPressChooseFile: () => void
  /** Without it there is no camera to choose. */
  onPressTakePhoto?: () => void
}

/** Asks where a file is to come from. What a button calls also closes the question. */
export function ModalChooseFile({ visible, setVisible, onPressChooseFile, onPressTakePhoto }: Props) {
  if (!visible) return null
  const close = () => setVisible(false)
  return (
    <ModalSheet
      accessibilityLabel={translate('choose_file')}
      contentStyle={{ flexDirection: 'row' }}
      onPressOutside={close}
      onRequestClose={close}
    >
      <AppButton icon="file-document-outline" mode="quiet" onPress={onPressChooseFile}>
        {translate('choose_file')}
      </AppButton>
      {onPressTakePhoto && (
        <AppButton icon="camera-outline" mode="quiet" onPress={onPressTakePhoto}>
          {translate('take_photo')}
        </AppButton>
      )}
    </ModalSheet>
  )
}
