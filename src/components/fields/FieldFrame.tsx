import type { ReactNode } from 'react'
import { type ColorValue, StyleSheet, type ViewProps } from 'react-native'
import { AppAnimatedText } from '#/components/basics/AppAnimatedText'
import { AppAnimatedView } from '#/components/basics/AppAnimatedView'
import { AppView } from '#/components/basics/AppView'
import { useMoving } from '#/theme/animation'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'

type Props = ViewProps & {
  /** Rests in the empty field and rises onto its border. */
  title?: string
  risen?: boolean
  filled?: boolean
  focused?: boolean
  error?: boolean
  disabled?: boolean
  /** The border's colour while the field has neither focus nor error. */
  outlineColor?: ColorValue
  left?: ReactNode
  right?: ReactNode
  /** Keeps `left` and `right` beside the first line. */
  multiline?: boolean
}

/** The box that every field of a form is drawn in. */
export function FieldFrame(props: Props) {
  const { title, risen = false, filled, focused, error, disabled, outlineColor, left, right, ...rest } = props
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
          right={right && !risen ? spacing.xl : spacing.md}
          risen={risen}
          text={title}
        />
      )}
    </AppView>
  )
}

/** A field taller than usual holds its resting title in the middle, too. */
const titleTop = (height: unknown) => 9 + (typeof height === 'number' ? (height - sizes.field) / 2 : 0)

type TitleProps = { text: string; risen: boolean; error?: boolean; restingTop: number; right: number }

function FloatingTitle({ text, risen, error, restingTop, right }: TitleProps) {
  const level = useMoving(risen ? 1 : 0)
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
  // Drawn over the content, so that a thicker line moves nothing.
  border: { pointerEvents: 'none' },
  firstLine: { height: sizes.field },
  frame: {
    backgroundColor: colors.white,
    borderRadius: radii.control,
    flexDirection: 'row',
  },
  // Opens the border behind the risen title.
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
  // Under the text, which stays legible.
  veil: { backgroundColor: colors.disabledVeil },
})
