import type { ComponentProps } from 'react'
import { convertString } from '#/utils/empty'
import { fieldOf } from './schema'
import { TriggerSearchMulti } from './TriggerSearchMulti'

type Props = Omit<ComponentProps<typeof TriggerSearchMulti>, 'listItem' | 'keyShow'> & {
  item: object
  /** Names of further fields; the first one follows the text. */
  keyShow?: readonly string[]
}

/** Shows the chosen record of a searched list. */
export function TriggerSearch({ item, schema, keyShow = [], text, ...rest }: Props) {
  const [extra] = keyShow
  const own = [fieldOf(item, schema.text), extra && fieldOf(item, extra)].map(convertString).filter(Boolean)
  const shown = text || (fieldOf(item, schema.key) ? own.join(' - ') : '')
  return <TriggerSearchMulti {...rest} listItem={shown ? [item] : []} schema={schema} text={shown} />
}
