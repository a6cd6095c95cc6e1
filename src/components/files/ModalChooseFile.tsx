/*
 * Renders the choice of file sources without state of its own: a button reports its source to the
 * parent, while a press outside or a close request only calls `onClose`.
 */
import { AppButton } from '#/components/buttons/AppButton'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { translate } from '#/i18n/translate'
import type { FileChoice } from '#/platform/files/chooseFiles'

type Props = {
  hasCamera?: boolean
  onChoose: (source: FileChoice['source']) => void
  onClose: () => void
}

/** Asks the user whether to select files or take a photo. */
export function ModalChooseFile({ hasCamera = true, onChoose, onClose }: Props) {
  // Returns a press handler bound to one source. `onClose` runs before `onChoose`, so the parent
  // is told to close the sheet before it starts handling the choice.
  const choose = (source: FileChoice['source']) => () => {
    onClose()
    onChoose(source)
  }
  return (
    <ModalSheet
      accessibilityLabel={translate('choose_file')}
      contentStyle={{ flexDirection: 'row' }}
      onPressOutside={onClose}
      onRequestClose={onClose}
    >
      <AppButton icon="file-document-outline" mode="quiet" onPress={choose('documents')}>
        {translate('choose_file')}
      </AppButton>
      {hasCamera && (
        <AppButton icon="camera-outline" mode="quiet" onPress={choose('camera')}>
          {translate('take_photo')}
        </AppButton>
      )}
    </ModalSheet>
  )
}
