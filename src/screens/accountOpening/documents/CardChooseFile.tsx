import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { FoldingCard } from '#/components/cards/CollapsibleCard'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { ModalChooseFile } from '#/components/files/ModalChooseFile'
import { SidewaysScroll } from '#/components/scrolling/HorizontalScroll'
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors, radii, spacing } from '#/theme/tokens'
import { listOfKind } from '../saleUploadFileSlice'
import type { PaperCard } from './documentCards'
import { ItemFile } from './ItemFile'
import { useUploadPapers } from './useUploadDocuments'

/** The papers of one kind, and the way to add further ones. */
export function CardChooseFile({ card }: { card: PaperCard }) {
  const files = useAppSelector(({ saleUploadFileState }) => {
    const list = listOfKind.get(card.kind)
    return list && saleUploadFileState[list]
  })
  const { isUploading, choose } = useUploadPapers(card)
  const [isChoosing, setIsChoosing] = useState(false)
  return (
    <AppViewWithFullScreenLoading isLoading={isUploading}>
      <FoldingCard
        badge={!!files?.length && <AppMaterialIcon color={COLORS.primaryGreen} name="check-circle" />}
        startsFolded
        title={translate(card.title)}
      >
        <SidewaysScroll contentContainerStyle={styles.files}>
          <AppTouchableOpacity onPress={() => setIsChoosing(true)} style={styles.add}>
            <AppMaterialIcon color={colors.primary} name="upload" />
            <AppText boldOrLight="bold" style={styles.addText}>
              {translate('upload_document')}
            </AppText>
          </AppTouchableOpacity>
          {files?.map(file => (
            <ItemFile item={file} key={file.id} profileType={card.kind} />
          ))}
        </SidewaysScroll>
      </FoldingCard>
      {isChoosing && (
        <ModalChooseFile hasCamera={card.hasCamera} onChoose={choose} onClose={() => setIsChoosing(false)} />
      )}
    </AppViewWithFullScreenLoading>
  )
}

const styles = StyleSheet.create({
  add: {
    alignItems: 'center',
    borderColor: colors.primary,
    borderRadius: radii.card,
    borderStyle: 'dashed',
    borderWidth: borders.thin,
    gap: spacing.sm,
    height: 150,
    justifyContent: 'center',
    width: 168,
  },
  addText: { color: colors.primary },
  files: { gap: spacing.normal, padding: spacing.normal },
})
