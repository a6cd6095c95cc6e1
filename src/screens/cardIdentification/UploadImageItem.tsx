import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { StoredFileView } from '#/components/files/StoredFileView'
import { borders, colors, radii } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { upgradeCardApi } from './upgradeCardApi'
import type { CardDocumentEntry } from './upgradeCardTypes'

/** The address of a stored document, which is drawn as a PNG whatever it is. */
export async function loadDocument(id: string) {
  const { fileBase64 } = await upgradeCardApi.getFile(id)
  return fileBase64 ? `data:image/png;base64,${fileBase64}` : undefined
}

type Props = { item: CardDocumentEntry; index: number; onPress?: (index: number) => void }

/** One document of a request, in small. */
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

/** The width and height of a document in small. */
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
