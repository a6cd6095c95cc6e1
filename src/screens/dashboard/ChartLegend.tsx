/*
 * Draws a wrapping, centred row of entries, each with a coloured symbol and its text.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { borders, colors, radii, spacing } from '#/theme/tokens'

/**
 * The colours come from the caller, so they have to be the same ones that the chart uses.
 */
type Props = {
  /** Symbol before each text: a square, a line, or a line with a point. */
  mark: 'area' | 'line' | 'points'
  /**
   * The texts must be unique within a legend, because they are also the React keys.
   */
  entries: readonly { color: string; text: string }[]
}

/** Legend of a chart. Shows what each colour means. */
export function ChartLegend({ mark, entries }: Props) {
  // Both "line" and "points" draw the thin bar. "points" also puts a ring in its middle, a white
  // circle with a border in the entry's colour, while "area" uses the square alone.
  return (
    <AppView style={styles.legend}>
      {entries.map(({ color, text }) => (
        <AppView key={text} style={styles.entry}>
          <AppView style={[styles[mark === 'area' ? 'area' : 'line'], { backgroundColor: color }]}>
            {mark === 'points' && <AppView style={[styles.point, { borderColor: color }]} />}
          </AppView>
          <AppText size="note">{text}</AppText>
        </AppView>
      ))}
    </AppView>
  )
}

/**
 * The square and the bar are both 20 wide, so texts start at the same distance whichever symbol is
 * used. The bar centres its child on both axes, which places the ring in the middle of the line.
 */
const styles = StyleSheet.create({
  area: { borderRadius: radii.badge, height: 20, width: 20 },
  entry: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  legend: {
    columnGap: spacing.normal,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: spacing.xs,
  },
  line: { alignItems: 'center', height: borders.strong, justifyContent: 'center', width: 20 },
  point: {
    backgroundColor: colors.white,
    borderRadius: radii.round,
    borderWidth: borders.strong,
    height: 10,
    width: 10,
  },
})
