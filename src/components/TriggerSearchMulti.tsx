/*
 * Draws a row of texts in a frame with a search picture, one for each chosen entry, scrolling
 * sideways if they don't fit. Every entry is read through the field names in the schema, so
 * records of different shapes can be shown. An empty list is replaced by a single placeholder.
 */
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { AppText } from './AppText'
import { fieldOf, type Schema } from './schema'
import { TriggerFrame } from './TriggerFrame'

type Props = {
  listItem: readonly object[]
  schema: Schema
  /** Adds its key to every text. */
  keyShow?: boolean
  /** Shown for every item in place of its own text. */
  text?: string
  placeholder?: string
  label?: string
  styleTrigger?: StyleProp<ViewStyle>
}

/** Shows the chosen entries side by side. */
export function TriggerSearchMulti({
  listItem,
  schema,
  keyShow,
  text,
  placeholder = 'Chọn RM',
  ...frame
}: Props) {
  const textOf = (item: object) => {
    const key = convertString(fieldOf(item, schema.key))
    // A given text wins even if the entry has no key. Without a key and without such a text, the
    // entry shows as "--".
    if (text || !key) return text || '--'
    const own = convertString(fieldOf(item, schema.text))
    return keyShow ? `${own} - ${key}` : own
  }
  // The default above replaces only an undefined placeholder, so an empty string ends up as "--"
  // here.
  const texts = listItem.length > 0 ? listItem.map(textOf) : [placeholder || '--']
  return (
    <TriggerFrame label={frame.label} picture="SEARCH_V2" style={[styles.frame, frame.styleTrigger]}>
      <ScrollView contentContainerStyle={styles.texts} horizontal showsHorizontalScrollIndicator={false}>
        {texts.map((shown, index) => (
          <AppText key={index}>{shown}</AppText>
        ))}
      </ScrollView>
    </TriggerFrame>
  )
}

const styles = StyleSheet.create({ frame: { borderRadius: 5 }, texts: { gap: spacing.normal } })
