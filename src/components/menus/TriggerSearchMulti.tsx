import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { fieldOf, type Schema } from '#/components/fields/schema'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { COLORS, sizes, spacing } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { AppImages } from '#/utils/images'
import { TriggerFrame, type TriggerLook } from './TriggerFrame'

type Props = TriggerLook & {
  listItem: readonly object[]
  schema: Schema
  /** Shows each item's key after its text. */
  keyShow?: boolean
  /**
   * Text to show instead of the selected item's text. Don't use this if the user can select several items.
   */
  text?: string
  placeholder?: string
}

/** Field that opens a searchable picker. Shows all selected items on one line. */
export function TriggerSearchMulti({
  listItem,
  schema,
  keyShow,
  text,
  placeholder = 'Chọn RM',
  ...look
}: Props) {
  const textOf = (item: object) => {
    if (text) return text
    const key = convertString(fieldOf(item, schema.key))
    const own = convertString(fieldOf(item, schema.text))
    return key && keyShow ? `${own} - ${key}` : key && own
  }
  const texts = listItem.length > 0 ? listItem.map(textOf) : [placeholder]
  return (
    <TriggerFrame {...look} picture={AppImages.SEARCH_V2} pictureStyle={styles.picture}>
      <AppScrollView
        contentContainerStyle={styles.texts}
        horizontal
        keyboardShouldPersistTaps="always"
        showsHorizontalScrollIndicator={false}
      >
        {texts.map((shown, index) => (
          <AppText key={index} style={listItem.length === 0 && styles.placeholder}>
            {shown || '--'}
          </AppText>
        ))}
      </AppScrollView>
    </TriggerFrame>
  )
}

const styles = StyleSheet.create({
  picture: { height: sizes.icon, width: sizes.icon },
  placeholder: { color: COLORS.labelTextColor },
  texts: { gap: spacing.normal, paddingHorizontal: spacing.md },
})
