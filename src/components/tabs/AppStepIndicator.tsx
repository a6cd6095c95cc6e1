/*
 * Draws a row of numbered circles joined by a progress bar, with an optional label under each. The
 * position is used twice: as a fraction that drives the bar's animated width, and compared with
 * each index to choose a circle's size and colour. The component keeps no selection of its own, so
 * after a tap the parent must pass a new `currentPosition` to move the mark.
 */
import { StyleSheet } from 'react-native'
import { AppAnimatedView } from '#/components/basics/AppAnimatedView'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { useAnimatedNumber } from '#/theme/animation'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'

/**
 * The `as string` casts let `customStyles`, whose type derives from this object, take any colour
 * string.
 */
const defaults = {
  finishedColor: COLORS.primaryGreen as string,
  currentColor: colors.primary as string,
  unfinishedColor: colors.lightGrey as string,
  stepSize: 24,
  currentStepSize: 32,
}

type Props = {
  stepCount?: number
  /** Index of the current step, starting at 0. */
  currentPosition?: number
  /**
   * Matched to the steps by index. The list may be shorter than `stepCount`; steps without a label
   * show only their circle.
   */
  labels?: string[]
  customStyles?: Partial<typeof defaults>
  /** Shows a tick instead of the number for finished steps. */
  ticksFinished?: boolean
  /** Called when a step is tapped. If omitted, the steps can't be tapped. */
  onPress?: (index: number) => void
}

export function AppStepIndicator(props: Props) {
  const { stepCount = 5, currentPosition = 0, labels = [], customStyles, ticksFinished, onPress } = props
  // Later keys win, so a caller overrides single values. Leave a key out to keep its default, as
  // an explicit undefined would replace it.
  const look = { ...defaults, ...customStyles }
  // Five steps have four gaps, so position 2 gives 2 / 4 = 0.5. A single step has no gap, and the
  // check avoids dividing by zero.
  const done = useAnimatedNumber(stepCount > 1 ? currentPosition / (stepCount - 1) : 0)
  // The percentage refers to the grey bar, not the whole row. With five steps the bar is inset by
  // 10% on both sides, so 50% ends at the centre of the third circle.
  const width = done.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] })
  // The progress bar starts at the centre of the first step and ends at the centre of the last one.
  const inset = `${50 / stepCount}%` as const

  return (
    <AppView role={onPress ? 'tablist' : 'list'} style={styles.steps}>
      <AppView style={[styles.bar, { backgroundColor: look.unfinishedColor, left: inset, right: inset }]}>
        <AppAnimatedView style={[styles.done, { backgroundColor: look.finishedColor, width }]} />
      </AppView>
      {Array.from({ length: stepCount }, (_, index) => {
        const isCurrent = index === currentPosition
        const isFinished = index < currentPosition
        const size = isCurrent ? look.currentStepSize : look.stepSize
        const backgroundColor = isCurrent
          ? look.currentColor
          : isFinished
            ? look.finishedColor
            : look.unfinishedColor
        // The circle sits in a box of fixed height, so circles of different sizes share one centre
        // line with the bar and all labels start at the same height.
        const step = (
          <>
            <AppView style={styles.place}>
              <AppView style={[styles.circle, { backgroundColor, height: size, width: size }]}>
                {ticksFinished && isFinished ? (
                  <AppMaterialIcon color={colors.white} name="check" size={sizes.iconSmall} />
                ) : (
                  <AppText
                    boldOrLight="bold"
                    size="note"
                    style={{ color: isCurrent || isFinished ? colors.white : colors.black }}
                  >
                    {index + 1}
                  </AppText>
                )}
              </AppView>
            </AppView>
            {labels[index] && (
              <AppText
                boldOrLight={isCurrent ? 'bold' : undefined}
                numberOfLines={2}
                size="note"
                style={[styles.label, !isCurrent && styles.quietLabel]}
              >
                {labels[index]}
              </AppText>
            )}
          </>
        )
        return onPress ? (
          <AppTouchableOpacity
            aria-selected={isCurrent}
            key={index}
            onPress={() => onPress(index)}
            role="tab"
            style={styles.step}
          >
            {step}
          </AppTouchableOpacity>
        ) : (
          <AppView key={index} role="listitem" style={styles.step}>
            {step}
          </AppView>
        )
      })}
    </AppView>
  )
}

/**
 * The bar's `top` subtracts half its height of 4 to centre it on the circles. Being absolute, it
 * takes no share of the row, which the steps divide equally.
 */
const styles = StyleSheet.create({
  bar: { height: 4, position: 'absolute', top: sizes.touch / 2 - 2 },
  circle: { alignItems: 'center', borderRadius: radii.round, justifyContent: 'center' },
  done: { height: 4 },
  label: { textAlign: 'center' },
  place: { height: sizes.touch, justifyContent: 'center' },
  quietLabel: { color: COLORS.labelTextColor },
  step: { alignItems: 'center', borderRadius: radii.control, flex: 1, paddingHorizontal: spacing.xs },
  steps: { flexDirection: 'row' },
})
