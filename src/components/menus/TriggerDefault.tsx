/*
 * Shows one record's text field on a single line inside `TriggerFrame`, passing the look through
 * unchanged.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { fieldOf, type Schema } from '#/components/fields/schema'
import { spacing } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { TriggerFrame, type TriggerLook } from './TriggerFrame'

/** Field that shows the selected record of a non-searchable `MenuPicker`. */
export function TriggerDefault({ item, schema, ...look }: TriggerLook & { item: object; schema: Schema }) {
  // The `--` appears when the record has no text to show, so that the field doesn't look blank.
  return (
    <TriggerFrame {...look}>
      <AppText numberOfLines={1} style={styles.text}>
        {convertString(fieldOf(item, schema.text)) || '--'}
      </AppText>
    </TriggerFrame>
  )
}

const styles = StyleSheet.create({ text: { flex: 1, marginLeft: spacing.md } })
