import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { FieldFrame } from '#/components/fields/FieldFrame'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { colors, sizes, spacing } from '#/theme/tokens'

type Props = { label: string; value?: string | null; style?: StyleProp<ViewStyle> }

/** A value to read, under the label on its border; one that is too long can be pushed along. */
export function FieldLabel({ label, value, style }: Props) {
  return (
    <FieldFrame filled outlineColor={colors.borderGrey} risen style={[styles.frame, style]} title={label}>
      <AppScrollView contentContainerStyle={styles.value} horizontal showsHorizontalScrollIndicator={false}>
        <AppText numberOfLines={1} selectable>
          {value}
        </AppText>
      </AppScrollView>
    </FieldFrame>
  )
}

const styles = StyleSheet.create({
  frame: { height: sizes.field },
  value: { alignItems: 'center', paddingHorizontal: spacing.md },
})
