import type { ComponentProps } from 'react'
import { fieldOf, joinFields } from '#/components/fields/schema'
import { TriggerSearchMulti } from './TriggerSearchMulti'

type Props = Omit<ComponentProps<typeof TriggerSearchMulti>, 'listItem' | 'keyShow'> & {
  item: object
  /** Names of further fields; the first one follows the text. */
  keyShow?: readonly string[]
}

/** Shows the chosen record of a searched list. */
export function TriggerSearch({ item, schema, keyShow = [], text, ...rest }: Props) {
  const own = fieldOf(item, schema.key) ? joinFields(item, [schema.text, ...keyShow.slice(0, 1)]) : ''
  const shown = text || own
  return <TriggerSearchMulti {...rest} listItem={shown ? [item] : []} schema={schema} text={shown} />
}
