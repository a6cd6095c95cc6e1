/*
 * Puts an icon in a narrow column on the left and gives the remaining width to the children.
 */
import type { ReactNode } from 'react'
import { type ImageSourcePropType, StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppView } from '#/components/basics/AppView'
import { sizes, spacing } from '#/theme/tokens'

/** A form row with an icon in front of its fields. */
export function PictureRow({ picture, children }: { picture: ImageSourcePropType; children: ReactNode }) {
  return (
    <AppView style={styles.row}>
      <AppView style={styles.aside}>
        <AppImage source={picture} style={styles.picture} />
      </AppView>
      <AppView style={styles.content}>{children}</AppView>
    </AppView>
  )
}

/**
 * The icon column is as high as one touch target, not as the row, so the icon stays level with the
 * first field when the content grows taller.
 */
const styles = StyleSheet.create({
  aside: { height: sizes.touch, justifyContent: 'center' },
  content: { flex: 1 },
  picture: { height: sizes.iconLarge, width: sizes.iconLarge },
  row: { flexDirection: 'row', gap: spacing.normal },
})
