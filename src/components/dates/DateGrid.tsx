/*
 * Draws one page of cells from `dateCells` as a group of radio buttons and scrolls to the selected
 * one on layout. It keeps no selection of its own: `date` determines both the page and the
 * selected cell. Arrow keys report a new date through `onMove` and presses through `onPick`, and
 * the grid changes when the parent passes the new `date` back.
 */
import { useRef } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { gridKeys } from '#/platform/input/gridKeys'
import { borders, COLORS, colors, radii, sizes } from '#/theme/tokens'
import { widthInWrappingRow } from '#/theme/widthInWrappingRow'
import { dayjs } from '#/utils/dates'
import { type DateLimits, type DateUnit, dateCells, isAllowed } from './dateCells'

type Props = {
  unit: DateUnit
  date: dayjs.Dayjs
  /**
   * Used only to disable cells. Arrow keys can step past the limits, so `onMove` has to clamp the
   * date.
   */
  limits: DateLimits
  /** `onMove` is called when an arrow key changes the selection, `onPick` when a cell is pressed. */
  onMove: (date: dayjs.Dayjs) => void
  onPick: (date: dayjs.Dayjs) => void
}

/**
 * `height` is the height of a row and also enters the scroll position. The three calendar pages
 * are equally tall: 5 rows of 48, 4 of 60 and 6 of 40 each make 240. Days are spoken as full
 * dates, because a number such as 30 can appear twice on a page.
 */
const looks = {
  year: { name: 'Năm', columns: 4, height: 48, label: 'YYYY', spoken: 'YYYY' },
  month: { name: 'Tháng', columns: 3, height: 60, label: '[Tháng] M', spoken: '[Tháng] M' },
  day: { name: 'Ngày', columns: 7, height: 40, label: 'D', spoken: 'DD/MM/YYYY' },
  hour: { name: 'Giờ', columns: 1, height: 40, label: 'HH', spoken: 'H [giờ]' },
  minute: { name: 'Phút', columns: 1, height: 40, label: 'mm', spoken: 'm [phút]' },
} as const

/** Grid of years, months, days, hours or minutes to select from. */
export function DateGrid({ unit, date, limits, onMove, onPick }: Props) {
  const { name, columns, height, label, spoken } = looks[unit]
  const list = useRef<ScrollView>(null)
  const cells = dateCells(unit, date)
  // Compares only down to `unit`, so the time of day doesn't matter in the day grid. The scroll
  // position leaves two and a half rows above the selection: for hour 14 it is (14 - 2.5) * 40 =
  // 460.
  const pickedAt = cells.findIndex(cell => cell.isSame(date, unit))
  return (
    <AppScrollView
      {...gridKeys(columns, steps => onMove(date.add(steps, unit)))}
      accessibilityLabel={name}
      contentContainerStyle={styles.cells}
      onLayout={() => list.current?.scrollTo({ animated: false, y: (pickedAt / columns - 2.5) * height })}
      ref={list}
      role="radiogroup"
      style={[styles.grid, { width: columns === 1 ? 56 : 7 * sizes.touch }]}
    >
      {cells.map((cell, index) => {
        const isPicked = index === pickedAt
        // Only the day grid marks today, not the current year, month, hour or minute.
        const isToday = unit === 'day' && cell.isSame(dayjs(), 'day')
        // The 42 cells include days of the neighbouring months. They are grey but can be pressed,
        // which turns to the page of that month.
        const isOtherMonth = unit === 'day' && !cell.isSame(date, 'month')
        // A cell is locked only if its whole unit lies outside the limits, so the day of a 09:30
        // minimum stays selectable.
        const isLocked = !isAllowed(unit, cell, limits)
        // Only the selected cell is a tab stop, so Tab enters the grid once and the arrow keys
        // move within it. Later text styles win, so the selected colour overrides the grey ones.
        return (
          <AppTouchableOpacity
            accessibilityLabel={cell.format(spoken)}
            aria-checked={isPicked}
            disabled={isLocked}
            key={index}
            onPress={() => onPick(cell)}
            role="radio"
            style={[
              styles.cell,
              { height, width: widthInWrappingRow(1 / columns) },
              isToday && styles.today,
              isPicked && styles.picked,
            ]}
            tabIndex={isPicked ? 0 : -1}
          >
            <AppText
              boldOrLight={isPicked || isToday ? 'bold' : undefined}
              style={[isOtherMonth && styles.aside, isLocked && styles.locked, isPicked && styles.pickedText]}
            >
              {cell.format(label)}
            </AppText>
          </AppTouchableOpacity>
        )
      })}
    </AppScrollView>
  )
}

/**
 * `grid` has a fixed height, so the 24 hours and 60 minutes scroll instead of stretching the
 * sheet.
 */
const styles = StyleSheet.create({
  aside: { color: COLORS.grey500 },
  cell: { alignItems: 'center', borderRadius: radii.control, justifyContent: 'center' },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  grid: { flexGrow: 0, height: 6 * sizes.touch },
  locked: { color: colors.greyBorder },
  picked: { backgroundColor: colors.primary },
  pickedText: { color: colors.white },
  today: { borderColor: colors.primary, borderWidth: borders.thin },
})
