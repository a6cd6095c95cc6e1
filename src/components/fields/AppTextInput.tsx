import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { caretToEnd } from '#/platform/input/caret'
import { COLORS, colors, sizes, spacing, type } from '#/theme/tokens'
import { AppHelperText } from './AppHelperText'
import { FieldFrame } from './FieldFrame'
import { useEditing } from './useEditing'

export type AppTextInputProps = Omit<TextInputProps, 'onBlur' | 'onEndEditing'> & {
  ref?: Ref<TextInput | null>
  /** These two come when the focus goes, and before a button is pressed. */
  onBlur?: () => void
  onEndEditing?: (event: { nativeEvent: { text: string } }) => void
  /** "outlined" lets the label rest in the field and rise onto its border; else it stands above the field. */
  mode?: 'outlined'
  label?: string
  /** Greyed and locked; `editable` false alone locks the field but leaves its look. */
  disabled?: boolean
  left?: ReactNode
  right?: ReactNode
  /** Stands in the field under its lines. */
  below?: ReactNode
  error?: boolean
  /** Shown under the field, which turns red; an empty text keeps the line free for it. */
  errorText?: string
  outlineColor?: string
  /** Taken from callers; an outlined field has no line below its text. */
  underlineColor?: string
}

export function AppTextInput(props: AppTextInputProps) {
  const { mode, label, disabled, left, right, below, errorText, outlineColor, style, ...others } = props
  const { ref, onBlur, onEndEditing, ...input } = others
  const { editable = true, multiline, numberOfLines = 1, value, defaultValue, placeholder } = input
  const [typed, setTyped] = useState(defaultValue ?? '')
  const field = useRef<TextInput>(null)
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => field.current)
  const editing = useEditing(field, () => {
    onBlur?.()
    // The browser lets a click into a locked field, too.
    if (editable && !disabled) onEndEditing?.({ nativeEvent: { text: value ?? typed } })
  })

  const { box, text, place } = sortStyle(style)
  const floating = mode === 'outlined' && !!label
  const isTall = !multiline && Number(box.height) > sizes.field
  const font = floating || isTall ? type.title : type.body
  const focused = editing.isEditing && editable && !disabled
  const filled = (value ?? typed) !== ''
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
        risen={risen}
        style={[multiline ? { minHeight: linesHeight } : styles.oneLine, !!below && styles.column, box]}
        title={floating ? label : undefined}
      >
        <TextInput
          accessibilityLabel={label ?? placeholder}
          autoComplete="off"
          placeholderTextColor={COLORS.grey500}
          textAlignVertical={multiline ? 'top' : 'center'}
          underlineColorAndroid="transparent"
          {...input}
          editable={editable && !disabled}
          focusable={editable && !disabled}
          onBlur={editing.end}
          onChangeText={newText => {
            setTyped(newText)
            input.onChangeText?.(newText)
          }}
          onFocus={event => {
            editing.begin()
            if (input.autoFocus && multiline) caretToEnd(event)
            input.onFocus?.(event)
          }}
          placeholder={floating && !risen ? undefined : placeholder}
          // A locked field is often the face of a picker, which takes the touch.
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

/** Above and below the text of a field with several lines. */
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

/** Of the caller's style, sizes go to the box, type to the text in it, and the rest places the whole field. */
function sortStyle(style: TextInputProps['style']) {
  const entries = Object.entries({ ...StyleSheet.flatten(style) })
  const pick = (isWanted: (key: string) => boolean): TextStyle =>
    Object.fromEntries(entries.filter(([key]) => isWanted(key)))
  return {
    box: pick(key => boxKeys.includes(key)),
    text: pick(key => textKeys.includes(key)),
    place: pick(key => !boxKeys.includes(key) && !textKeys.includes(key)),
  }
}

// Kept out of the style sheet to win over the page's ring: the border itself shows the focus.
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
    // Above the frame's veil.
    position: 'relative',
  },
  label: { color: COLORS.labelTextColor, marginBottom: spacing.xs },
  lines: { paddingVertical: linesPadding },
  oneLine: { height: sizes.field },
  wide: { paddingHorizontal: spacing.normal },
})
