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
  /** Label inside the empty field. It moves onto the border when the field has a text. */
  title?: string
  /** Defaults to `title`. */
  accessibilityLabel?: string
  /** Text in the field. Defaults to the text of the selected option. */
  value?: string | null
  /** Placeholder, shown while the field has no text. */
  prompt?: string
  listOption?: readonly T[]
  /** Key (not index) of the selected option, or "" if none is selected. */
  selectedIndex: number | string
  /** Called when the user selects another option. */
  onPress?: (option: T) => void
  /** If true, `onPress` is also called when the selected option is tapped again. */
  notifiesOnReselect?: boolean
  onPressMenuTrigger?: () => void
  isHaveSearch?: boolean
  /**
   * Creates an option from the typed text if the search finds nothing. Returns undefined for invalid text.
   */
  createItem?: (typed: string) => T | undefined
  disabled?: boolean
  /** If true, `textError` is shown below the field. */
  hasError?: boolean
  textError?: string
  /** If true, the field gets a red border while `value` is empty. */
  err?: boolean
  /** Uses a darker border while the field is empty. */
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

/** Form field with a drop-down list for selecting one option. The parent component controls the selection. */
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
    if (!isSame || props.notifiesOnReselect) props.onPress?.(option)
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
      isLabelRaised={!!text}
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
        // Don't mark an option with the key "" as selected.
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
