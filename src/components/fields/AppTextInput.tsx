import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { emailKeyboard, keepCaretInPlace, moveCaretToEnd, useCompositionEnd } from '#/platform/input/caret'
import { type PasteReader, usePasteReader } from '#/platform/input/paste'
import { COLORS, colors, sizes, spacing, type } from '#/theme/tokens'
import { errorMessageMaxLength, removeInvisible } from '#/utils/text'
import { AppHelperText } from './AppHelperText'
import { FieldFrame } from './FieldFrame'
import { useEditing } from './useEditing'
import { useLengthLimit } from './useLengthLimit'
import { useUnsavedText } from './useUnsavedText'

export type AppTextInputProps = Omit<TextInputProps, 'onBlur' | 'onEndEditing'> & {
  ref?: Ref<TextInput | null>
  /**
   * `onBlur` and `onEndEditing` are called when the field loses the focus. If a button is pressed, they are
   * called before the button's `onPress`.
   */
  onBlur?: () => void
  onEndEditing?: (event: { nativeEvent: { text: string } }) => void
  /** Set to "outlined" for a floating label. By default, the label is above the field. */
  mode?: 'outlined'
  label?: string
  /** Removes or replaces invalid characters in the typed or pasted text, before `maxLength` applies. */
  filter?: (text: string) => string
  /**
   * Returns the field's text after a paste in the browser. If omitted, `filter` and `maxLength` apply to the
   * pasted text.
   */
  readPaste?: PasteReader
  /** Set this for search fields. The browser then closes the page without asking about unsaved text. */
  isSearch?: boolean
  /** Makes the field read-only and greys it out. */
  disabled?: boolean
  left?: ReactNode
  right?: ReactNode
  /** Element inside the field, below the text. */
  below?: ReactNode
  error?: boolean
  /** Error message below the field. Pass "" to leave space for a later message. */
  errorText?: string
  outlineColor?: string
  /** Has no effect, because the field has no underline. */
  underlineColor?: string
}

export function AppTextInput(props: AppTextInputProps) {
  const { mode, label, disabled, left, right, below, outlineColor, style, ...others } = props
  const { ref, filter, readPaste, isSearch, defaultValue = '', onBlur, onEndEditing, ...input } = others
  const { editable = true, multiline, numberOfLines = 1, placeholder } = input
  const [typed, setTyped] = useState(defaultValue)
  const value = input.value ?? typed
  // Don't shorten an e-mail address, because the result could be somebody else's.
  const isEmail = input.keyboardType === 'email-address'
  const limit = useLengthLimit(value, isEmail ? undefined : input.maxLength)
  const isTooLong = isEmail ? value.length > Number(input.maxLength) : limit.isExceeded
  const errorText = isTooLong
    ? errorMessageMaxLength(label ?? input.accessibilityLabel ?? 'này', Number(input.maxLength))
    : props.errorText
  const markUnsaved = useUnsavedText(value)
  const field = useRef<TextInput>(null)
  /** Whether an input method is composing a word. Only browsers report this. */
  const isComposing = useRef(false)
  // While an input method is composing a word, the field shows the typed text unchanged. Otherwise, browsers
  // would repeat or lose characters.
  const [composed, setComposed] = useState<string>()
  useCompositionEnd(field, () => setComposed(undefined))
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => field.current)
  const clean = (newText: string, isComposing = false) => {
    const visible = isEmail ? removeInvisible(newText).trim() : removeInvisible(newText)
    return limit.apply(filter ? filter(visible) : visible, isComposing)
  }
  usePasteReader(field, readPaste ?? (newText => clean(newText)))
  const editing = useEditing(field, () => {
    onBlur?.()
    // In the browser, a read-only field can also lose the focus. That isn't the end of an edit.
    if (editable && !disabled) onEndEditing?.({ nativeEvent: { text: value } })
  })

  const { box, text, place } = splitStyle(style)
  const floating = mode === 'outlined' && !!label
  const isTall = !multiline && Number(box.height) > sizes.field
  const font = floating || isTall ? type.title : type.body
  const focused = editing.isEditing && editable && !disabled
  const filled = value !== ''
  const risen = focused || filled || !!left
  const linesHeight = numberOfLines * font.lineHeight + 2 * linesPadding

  return (
    <AppView style={place}>
      {label && !floating && <AppText style={styles.label}>{label}</AppText>}
      <FieldFrame
        disabled={disabled}
        error={input.error || !!errorText}
        filled={filled}
        focused={focused}
        left={left}
        multiline={multiline}
        outlineColor={outlineColor}
        right={right}
        isLabelRaised={risen}
        style={[multiline ? { minHeight: linesHeight } : styles.oneLine, !!below && styles.column, box]}
        title={floating ? label : undefined}
      >
        <TextInput
          accessibilityLabel={label ?? placeholder}
          autoCapitalize={isEmail ? 'none' : undefined}
          autoComplete="off"
          placeholderTextColor={COLORS.grey500}
          textAlignVertical={multiline ? 'top' : 'center'}
          underlineColorAndroid="transparent"
          {...input}
          editable={editable && !disabled}
          focusable={editable && !disabled}
          keyboardType={isEmail ? emailKeyboard : input.keyboardType}
          maxLength={limit.maxLength}
          onBlur={editing.end}
          onChange={event => {
            isComposing.current = 'isComposing' in event.nativeEvent && event.nativeEvent.isComposing === true
            keepCaretInPlace(event)
            input.onChange?.(event)
          }}
          onChangeText={newText => {
            const text = clean(newText, isComposing.current)
            setComposed(isComposing.current ? newText : undefined)
            setTyped(text)
            if (!isSearch) markUnsaved()
            input.onChangeText?.(text)
          }}
          onFocus={event => {
            editing.begin()
            if (input.autoFocus && multiline) moveCaretToEnd(event)
            input.onFocus?.(event)
          }}
          onSelectionChange={event => {
            const { start, end } = event.nativeEvent.selection
            limit.setHasSelection(start !== end)
            input.onSelectionChange?.(event)
          }}
          placeholder={floating && !risen ? undefined : placeholder}
          // A read-only field can be part of a button, so taps must reach the button.
          pointerEvents={editable ? 'auto' : 'none'}
          ref={field}
          style={[
            font,
            styles.input,
            multiline && styles.lines,
            !!below && { flexBasis: linesHeight },
            disabled && styles.disabled,
            floating && styles.wide,
            left !== undefined && styles.besideLeft,
            right !== undefined && styles.besideRight,
            text,
            withoutRing,
          ]}
          value={composed ?? value}
        />
        {below}
      </FieldFrame>
      {errorText !== undefined && (
        <AppHelperText type="error" visible={errorText !== ''}>
          {errorText}
        </AppHelperText>
      )}
    </AppView>
  )
}

/** Padding above and below the text of a multiline field. */
const linesPadding = 10

const boxKeys = ['backgroundColor', 'borderRadius', 'height', 'maxHeight', 'minHeight']
const textKeys = [
  'color',
  'fontFamily',
  'fontSize',
  'fontWeight',
  'lineHeight',
  'textAlign',
  'textAlignVertical',
]

/** Splits the style into styles for the field's frame, its text and the whole component. */
function splitStyle(style: TextInputProps['style']) {
  const entries = Object.entries({ ...StyleSheet.flatten(style) })
  const pick = (isWanted: (key: string) => boolean): TextStyle =>
    Object.fromEntries(entries.filter(([key]) => isWanted(key)))
  return {
    box: pick(key => boxKeys.includes(key)),
    text: pick(key => textKeys.includes(key)),
    place: pick(key => !boxKeys.includes(key) && !textKeys.includes(key)),
  }
}

// Removes the focus ring, because the border already shows the focus. In the browser, only an inline style
// overrides the ring defined in `index.html`.
const withoutRing = { outlineWidth: 0 }

const styles = StyleSheet.create({
  besideLeft: { paddingLeft: 0 },
  besideRight: { paddingRight: 0 },
  column: { flexDirection: 'column' },
  disabled: { color: COLORS.labelTextColor },
  input: {
    alignSelf: 'stretch',
    color: colors.black,
    flex: 1,
    minWidth: 0,
    paddingHorizontal: spacing.md,
    paddingVertical: 0,
    // Shows the text in front of the grey overlay of a disabled field.
    position: 'relative',
  },
  label: { color: COLORS.labelTextColor, marginBottom: spacing.xs },
  lines: { paddingVertical: linesPadding },
  oneLine: { height: sizes.field },
  wide: { paddingHorizontal: spacing.normal },
})
