/*
 * Draws one evidence tile and reports its index when tapped. A PDF that already has a `uri` gets a
 * fixed icon, as an image view can't render it. Other entries, including a PDF without a `uri`, go
 * to `StoredFileView`, together with a loader that fetches the content by id and turns it into an
 * address.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { StoredFileView } from '#/components/files/StoredFileView'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import type { EvidenceEntry } from './questionnaireTypes'
import { evidenceUri, useEvidenceContent } from './useEvidenceContent'

/**
 * `index` is zero-based and is passed back unchanged to `onPress`. Only the accessibility label
 * adds 1, so index 0 is read out as file 1.
 */
type Props = { item: EvidenceEntry; index: number; onPress: (index: number) => void }

/** Thumbnail of a photo or document. A marker shows that the photo's location is known. */
export function ImageUploadItem({ item, index, onPress }: Props) {
  const getContent = useEvidenceContent()
  return (
    <AppTouchableOpacity
      accessibilityLabel={`Xem file ${index + 1}`}
      onPress={() => onPress(index)}
      style={styles.tile}
    >
      {item.uri && item.fileType === 'application/pdf' ? (
        <AppImage resizeMode="contain" source={AppImages.IC_PDF} style={styles.icon} />
      ) : (
        <StoredFileView
          id={item.ecmFileId}
          load={async id => evidenceUri(await getContent(id))}
          uri={item.uri}
        />
      )}
      {!!item.location && (
        <AppView style={styles.marker}>
          <AppMaterialIcon color={COLORS.primaryRed} name="map-marker" size={sizes.iconLarge} />
        </AppView>
      )}
    </AppTouchableOpacity>
  )
}

/**
 * Shared with the add button of the evidence row, so a change here resizes both. It must stay
 * above `styles`, which spreads it while the module loads.
 */
export const evidenceTile = { height: 150, width: 200 }

const styles = StyleSheet.create({
  icon: { height: 70, width: 70 },
  marker: { bottom: spacing.xs, position: 'absolute', right: spacing.xs },
  tile: {
    ...evidenceTile,
    alignItems: 'center',
    borderColor: colors.fieldBorder,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    justifyContent: 'center',
    overflow: 'hidden',
  },
})
