import type { ComponentProps } from 'react'
import { fieldOf, joinFields } from '#/components/fields/schema'
import { TriggerSearchMulti } from './TriggerSearchMulti'

type Props = Omit<ComponentProps<typeof TriggerSearchMulti>, 'listItem' | 'keyShow'> & {
  item: object
  /** Names of fields to show after the record's text. Only the first one is used. */
  keyShow?: readonly string[]
}

/** Field that shows the selected record of a searchable `MenuPicker`. */
export function TriggerSearch({ item, schema, keyShow = [], text, ...rest }: Props) {
  const own = fieldOf(item, schema.key) ? joinFields(item, [schema.text, ...keyShow.slice(0, 1)]) : ''
  const shown = text || own
  return <TriggerSearchMulti {...rest} listItem={shown ? [item] : []} schema={schema} text={shown} />
}
