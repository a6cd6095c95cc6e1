/*
 * Renders one upload card: a tile that opens the file chooser, followed by the files that the
 * store holds for the card's kind. `choose` pushes accepted files into the store and uploads them.
 * The selector then feeds them back here as `ItemFile` entries, so this component keeps no file
 * list of its own.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { CollapsibleCard } from '#/components/cards/CollapsibleCard'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { ModalChooseFile } from '#/components/files/ModalChooseFile'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors, radii, spacing } from '#/theme/tokens'
import { listOfKind } from '../saleUploadFileSlice'
import type { DocumentCard } from './documentCards'
import { ItemFile } from './ItemFile'
import { useUploadDocuments } from './useUploadDocuments'

/** Collapsible card with the documents of one kind and an upload button. */
export function CardChooseFile({ card }: { card: DocumentCard }) {
  // `listOfKind` translates the numeric kind into the name of a list in the upload slice. A kind
  // without an entry gives undefined, and the card then shows just the upload tile, without a
  // badge.
  const files = useAppSelector(({ saleUploadFileState }) => {
    const list = listOfKind.get(card.kind)
    return list && saleUploadFileState[list]
  })
  // `isUploading` covers compressing, uploading and the pause after a successful upload, so the
  // spinner outlasts the transfer itself.
  const { isUploading, choose } = useUploadDocuments(card)
  // The chooser is mounted only while this is true, so each opening starts with fresh dialog
  // state.
  const [isChoosing, setIsChoosing] = useState(false)
  return (
    <AppViewWithFullScreenLoading isLoading={isUploading}>
      <CollapsibleCard
        badge={!!files?.length && <AppMaterialIcon color={COLORS.primaryGreen} name="check-circle" />}
        startsCollapsed
        title={translate(card.title)}
      >
        <HorizontalScroll contentContainerStyle={styles.files}>
          <AppTouchableOpacity onPress={() => setIsChoosing(true)} style={styles.add}>
            <AppMaterialIcon color={colors.primary} name="upload" />
            <AppText boldOrLight="bold" style={styles.addText}>
              {translate('upload_document')}
            </AppText>
          </AppTouchableOpacity>
          {files?.map(file => (
            <ItemFile item={file} key={file.id} profileType={card.kind} />
          ))}
        </HorizontalScroll>
      </CollapsibleCard>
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
