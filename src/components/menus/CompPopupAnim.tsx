import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppHelperText } from '#/components/fields/AppHelperText'
import { PickerFrame } from '#/components/fields/PickerFrame'
import { COLORS, colors, spacing } from '#/theme/tokens'
import { isSameText } from '#/utils/empty'
import { AppPopupMenuWithCheckSearch } from './AppPopupMenuWithCheckSearch'
import { CompPopupAnimStyles } from './CompPopupAnimStyles'
import type { MenuItem } from './menuItems'

type Props<T> = {
  /** Rests in the empty field and rises onto its border. */
  title?: string
  /** What the field is called where it has no title. */
  accessibilityLabel?: string
  /** The text shown; without one it is that of the chosen option. */
  value?: string | null
  /** Asks for a choice while there is neither. */
  prompt?: string
  listOption?: readonly T[]
  /** Key of the chosen option, compared as text; "" marks none. */
  selectedIndex: number | string
  /** Gets another option than the chosen one. */
  onPress?: (option: T) => void
  /** Also the chosen option is reported, where choosing it again does something. */
  reportsSame?: boolean
  onPressMenuTrigger?: () => void
  isHaveSearch?: boolean
  /** Makes an option of a typed text that no option holds, if it will do. */
  createItem?: (typed: string) => T | undefined
  disabled?: boolean
  /** Turns the empty field red and shows `textError`. */
  hasError?: boolean
  textError?: string
  /** Turns the field red while `value` is empty. */
  err?: boolean
  /** A darker border for the empty field. */
  blackBold?: boolean
  imageName?: ImageSourcePropType
  containerStyle?: StyleProp<ViewStyle>
  styleTriggerElement?: StyleProp<ViewStyle>
  styleTriggerText?: StyleProp<TextStyle>
  dropdownImageStyle?: StyleProp<ImageStyle>
  styleProps?: StyleProp<ViewStyle>
  popupMenuStyle?: StyleProp<ViewStyle>
  flatListStyle?: StyleProp<ViewStyle>
  flatListContentContainerStyle?: StyleProp<ViewStyle>
}

/** A form field to choose one value from a list; the owner holds the choice. */
export function CompPopupAnim<T extends MenuItem>(props: Props<T>) {
  const { title, value, listOption = [], selectedIndex, hasError, textError, disabled } = props
  const position = listOption.findIndex(option => isSameText(option.key, selectedIndex))
  const chosen = listOption[position]
  const text = value || chosen?.text
  const shown = text || props.prompt
  const filled = selectedIndex !== '' || !!value
  const error = (props.err && !value) || (hasError && !filled)
  const outlineColor = filled ? COLORS.primaryColorDark75 : props.blackBold ? '#8291AB' : colors.fieldBorder

  const choose = (option: T) => {
    const isSame = isSameText(option.key, selectedIndex) && (selectedIndex !== '' || option.text === text)
    if (!isSame || props.reportsSame) props.onPress?.(option)
  }

  const field = (open: boolean) => (
    <PickerFrame
      disabled={disabled}
      error={error}
      filled={filled}
      open={open}
      outlineColor={StyleSheet.flatten(props.styleTriggerElement)?.borderColor ?? outlineColor}
      picture={props.imageName}
      pictureStyle={[error && styles.red, props.dropdownImageStyle]}
      risen={!!text}
      style={[props.containerStyle ?? CompPopupAnimStyles.container, props.styleTriggerElement]}
      title={title}
    >
      {chosen?.icon && (
        <AppImage resizeMode="contain" source={chosen.icon} style={CompPopupAnimStyles.icon} />
      )}
      <AppText
        numberOfLines={1}
        size="title"
        style={[
          CompPopupAnimStyles.styleTrigger,
          (disabled || !text) && styles.greyed,
          props.styleTriggerText,
        ]}
      >
        {shown}
      </AppText>
    </PickerFrame>
  )

  return (
    <AppView style={[styles.place, props.styleProps]}>
      <AppPopupMenuWithCheckSearch
        accessibilityLabel={[props.accessibilityLabel ?? title, shown].filter(Boolean).join(' ')}
        createItem={props.createItem}
        data={listOption}
        disable={disabled}
        flatListContentContainerStyle={props.flatListContentContainerStyle}
        flatListStyle={props.flatListStyle}
        isHaveSearch={props.isHaveSearch}
        onPress={choose}
        onPressMenuTrigger={props.onPressMenuTrigger}
        optionsContainerStyle={[styles.menu, props.popupMenuStyle]}
        // An option with the key "" is the one for "all": the field shows it, the menu leaves it unmarked.
        selectedIndex={selectedIndex === '' || position < 0 ? '' : position}
        triggerElement={field}
      />
      {hasError && textError && <AppHelperText type="error">{textError}</AppHelperText>}
    </AppView>
  )
}

const styles = StyleSheet.create({
  greyed: { color: COLORS.labelTextColor },
  menu: { width: 400 },
  place: { marginRight: spacing.normal },
  red: { tintColor: COLORS.primaryRed100 },
})
