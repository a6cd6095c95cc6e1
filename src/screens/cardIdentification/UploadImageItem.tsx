import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { StoredFileView } from '#/components/files/StoredFileView'
import { borders, colors, radii } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { upgradeCardApi } from './upgradeCardApi'
import type { CardDocumentEntry } from './upgradeCardTypes'

/** Loads a stored document as a data URI. The URI's MIME type is always PNG, even for other file types. */
export async function loadDocument(id: string) {
  const { fileBase64 } = await upgradeCardApi.getFile(id)
  return fileBase64 ? `data:image/png;base64,${fileBase64}` : undefined
}

type Props = { item: CardDocumentEntry; index: number; onPress?: (index: number) => void }

/** Thumbnail of a document that belongs to a card-linking request. */
export function UploadImageItem({ item, index, onPress }: Props) {
  const picture = <StoredFileView id={convertString(item.ecmFileId)} load={loadDocument} uri={item.uri} />
  if (!onPress) return <AppView style={styles.tile}>{picture}</AppView>
  return (
    <AppTouchableOpacity
      accessibilityLabel={`Xem ảnh ${index + 1}`}
      onPress={() => onPress(index)}
      style={styles.tile}
    >
      {picture}
    </AppTouchableOpacity>
  )
}

/** Width and height of a document thumbnail. */
export const tileSize = 180

const styles = StyleSheet.create({
  tile: {
    borderColor: colors.greyBorder,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    height: tileSize,
    overflow: 'hidden',
    width: tileSize,
  },
})
