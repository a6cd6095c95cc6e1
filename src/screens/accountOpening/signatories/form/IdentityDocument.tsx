import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { FileView } from '#/components/files/FileView'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { HolderChoice } from './HolderFields'
import { useHolder } from './useHolder'
import { useIdentityDocumentCapture } from './useIdentityDocumentCapture'

/** Takes and shows the photos of a signatory's identity document. */
export function IdentityDocument({ role }: { role: number }) {
  const { holder, change } = useHolder(role)
  const { busy, start, chooseKind } = useIdentityDocumentCapture(role)
  const { isOcr, idFront, idBack, attachmentOutputs } = holder
  const sides = [idFront ?? attachmentOutputs?.[0], idBack ?? attachmentOutputs?.[1]]
  return (
    <AppViewWithFullScreenLoading isLoading={busy}>
      <CompWrapper title="Giấy tờ tùy thân">
        <AppView style={styles.rows}>
          <AppView style={styles.choices}>
            <AppView style={styles.kind}>
              <HolderChoice
                chosen={holder.identityPaperType}
                onChange={chooseKind}
                options={AppConstants.TYPES_IDENTIFICATION}
                notifiesOnReselect
                title="Chọn loại giấy tờ"
              />
            </AppView>
            <AppCheckBox
              onPress={() => change({ isOcr: !isOcr })}
              status={isOcr ? 'checked' : 'unchecked'}
              style={styles.ocr}
            >
              Ứng dụng sử dụng công nghệ OCR để tự động điền vào form
            </AppCheckBox>
            <AppButton icon="camera-outline" onPress={start}>
              Chụp ảnh giấy tờ tùy thân
            </AppButton>
          </AppView>
          {sides.some(Boolean) && (
            <AppView style={styles.sides}>
              {sides.map(
                (side, index) => side && <FileView file={side} key={index} style={styles.picture} />,
              )}
            </AppView>
          )}
        </AppView>
      </CompWrapper>
    </AppViewWithFullScreenLoading>
  )
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: spacing.normal },
  kind: { width: 300 },
  ocr: { flex: 1 },
  rows: { gap: spacing.normal },
  picture: { height: 151, width: 200 },
  sides: { flexDirection: 'row', gap: spacing.normal },
})
