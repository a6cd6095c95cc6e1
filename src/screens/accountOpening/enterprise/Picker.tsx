import { CompPopupAnim } from '#/components/menus/CompPopupAnim'

type Props<Key> = {
  title: string
  options: readonly { key: Key; text: string }[]
  selected: string | number
  onPress: (key: Key) => void
  isHaveSearch?: boolean
  disabled?: boolean
}

/** Picker for one option. A selected value that isn't among the options is kept, but not shown. */
export function Picker<Key extends string | number>({ options, selected, onPress, ...field }: Props<Key>) {
  return (
    <CompPopupAnim
      isHaveSearch={false}
      {...field}
      listOption={options}
      onPress={({ key }) => onPress(key)}
      selectedIndex={options.some(({ key }) => key === selected) ? selected : ''}
      styleProps={{ marginRight: 0 }}
    />
  )
}
