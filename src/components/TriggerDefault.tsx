/*
 * Shows one field of the chosen item, picked by `schema.text`, in a frame with the drop-down
 * picture. Where the converted text is empty, it shows two dashes instead.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { convertString } from '#/utils/empty'
import { AppText } from './AppText'
import { fieldOf, type Schema } from './schema'
import { TriggerFrame } from './TriggerFrame'

type Props = { item: object; schema: Schema; label?: string; styleTrigger?: StyleProp<ViewStyle> }

export function TriggerDefault({ item, schema, label, styleTrigger }: Props) {
  return (
    <TriggerFrame label={label} picture="DROP_DOWN" style={styleTrigger}>
      <AppText numberOfLines={1}>{convertString(fieldOf(item, schema.text)) || '--'}</AppText>
    </TriggerFrame>
  )
}
