import type { ReactNode } from 'react'
import { type ColorValue, StyleSheet, type ViewProps } from 'react-native'
import { AppAnimatedText } from '#/components/basics/AppAnimatedText'
import { AppAnimatedView } from '#/components/basics/AppAnimatedView'
import { AppView } from '#/components/basics/AppView'
import { useAnimatedNumber } from '#/theme/animation'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'

type Props = ViewProps & {
  /** Floating label. Placed on the field's border if `isLabelRaised` is true, otherwise inside the field. */
  title?: string
  isLabelRaised?: boolean
  filled?: boolean
  focused?: boolean
  error?: boolean
  disabled?: boolean
  /** Border colour while the field has neither the focus nor an error. */
  outlineColor?: ColorValue
  left?: ReactNode
  right?: ReactNode
  /** If true, `left` and `right` are aligned with the first line of text. */
  multiline?: boolean
}

/** Frame of a form field, with a border and an optional floating label. */
export function FieldFrame(props: Props) {
  const {
    title,
    isLabelRaised = false,
    filled,
    focused,
    error,
    disabled,
    outlineColor,
    left,
    right,
    ...rest
  } = props
  const { multiline, style, children, ...box } = rest
  const { borderRadius = radii.control, height } = StyleSheet.flatten(style) ?? {}
  const restingColor = outlineColor ?? (filled ? COLORS.primaryColorDark75 : colors.fieldBorder)
  const borderColor = error ? COLORS.primaryRed100 : focused ? colors.primary : restingColor
  return (
    <AppView {...box} style={[styles.frame, style]}>
      {disabled && <AppView style={[StyleSheet.absoluteFill, styles.veil, { borderRadius }]} />}
      {left && <AppView style={[styles.aside, styles.left, multiline && styles.firstLine]}>{left}</AppView>}
      {children}
      {right && (
        <AppView style={[styles.aside, styles.right, multiline && styles.firstLine]}>{right}</AppView>
      )}
      <AppView
        style={[
          StyleSheet.absoluteFill,
          styles.border,
          { borderColor, borderRadius, borderWidth: focused || error ? borders.strong : borders.thin },
        ]}
      />
      {!!title && (
        <FloatingTitle
          error={error}
          restingTop={titleTop(height)}
          right={right && !isLabelRaised ? spacing.xl : spacing.md}
          risen={isLabelRaised}
          text={title}
        />
      )}
    </AppView>
  )
}

/** Returns the distance from the top of the field to the label inside it. */
const titleTop = (height: unknown) => 9 + (typeof height === 'number' ? (height - sizes.field) / 2 : 0)

type TitleProps = { text: string; risen: boolean; error?: boolean; restingTop: number; right: number }

function FloatingTitle({ text, risen, error, restingTop, right }: TitleProps) {
  const level = useAnimatedNumber(risen ? 1 : 0)
  const between = (...outputRange: string[] | number[]) =>
    level.interpolate({ inputRange: [0, 1], outputRange })
  return (
    <AppView style={[styles.titlePlace, { right }]}>
      <AppAnimatedView style={[styles.title, { top: between(restingTop, -9) }]}>
        {risen && <AppView style={styles.gap} />}
        <AppAnimatedText
          numberOfLines={1}
          style={{
            color: error ? COLORS.primaryRed100 : between(colors.placeholder, colors.grey),
            fontSize: between(16, 12),
            lineHeight: between(22, 16),
          }}
        >
          {text}
        </AppAnimatedText>
      </AppAnimatedView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  aside: { alignItems: 'center', justifyContent: 'center' },
  // The border overlays the content, so that a thicker border doesn't shift the layout.
  border: { pointerEvents: 'none' },
  firstLine: { height: sizes.field },
  frame: {
    backgroundColor: colors.white,
    borderRadius: radii.control,
    flexDirection: 'row',
  },
  // Interrupts the border behind the floating label.
  gap: {
    backgroundColor: colors.white,
    height: borders.strong,
    left: 0,
    position: 'absolute',
    right: 0,
    top: 9,
  },
  left: { paddingLeft: spacing.md, paddingRight: spacing.sm },
  right: { marginRight: spacing.xs, minWidth: spacing.xl },
  title: { flexShrink: 1, paddingHorizontal: 5 },
  titlePlace: { flexDirection: 'row', left: spacing.md, pointerEvents: 'none', position: 'absolute', top: 0 },
  // Greys out a disabled field. Rendered behind the text, so that the text stays legible.
  veil: { backgroundColor: colors.disabledVeil },
})
