import type { ComponentProps } from 'react'
import { fieldOf, joinFields } from '#/components/fields/schema'
import { TriggerSearchMulti } from './TriggerSearchMulti'

type Props = Omit<ComponentProps<typeof TriggerSearchMulti>, 'listItem' | 'keyShow'> & {
  item: object
  /** Fields that the menu shows after a record's text. `TriggerSearch` shows only the first of them. */
  keyShow?: readonly string[]
}

/** Field of a picker with a search box. Shows the selected record. */
export function TriggerSearch({ item, schema, keyShow = [], text, ...rest }: Props) {
  const own = fieldOf(item, schema.key) ? joinFields(item, [schema.text, ...keyShow.slice(0, 1)]) : ''
  const shown = text || own
  return <TriggerSearchMulti {...rest} listItem={shown ? [item] : []} schema={schema} text={shown} />
}
