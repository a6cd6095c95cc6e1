import { CompPopupAnim } from '#/components/menus/CompPopupAnim'

type Props<Key> = {
  title: string
  options: readonly { key: Key; text: string }[]
  chosen: string | number
  onPress: (key: Key) => void
  isHaveSearch?: boolean
  disabled?: boolean
}

/** One choice of a list; a value that is not in it stays, unseen. */
export function Picker<Key extends string | number>({ options, chosen, onPress, ...field }: Props<Key>) {
  return (
    <CompPopupAnim
      isHaveSearch={false}
      {...field}
      listOption={options}
      onPress={({ key }) => onPress(key)}
      selectedIndex={options.some(({ key }) => key === chosen) ? chosen : ''}
      styleProps={{ marginRight: 0 }}
    />
  )
}
