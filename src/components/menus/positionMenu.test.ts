/*
 * Checks `positionMenu` with fixed sizes, giving the menu's top edge as the field's bottom edge
 * plus a gap. The expected numbers include a window margin of 8.
 */
import { expect, test } from 'vitest'
import { positionMenu } from './positionMenu'

const window = { width: 1280, height: 800 }
const menu = { width: 400, height: 300 }

// With the field at y 600, the menu would start at 644, but 492 is the lowest top that fits (800 -
// 8 - 300). It flips to 600 - 4 - 300 = 296. A negative gap rules out flipping, so there the menu
// is only moved up to 492.
test.each([
  ['below its field', { x: 100, y: 100 }, 4, { left: 100, top: 144 }],
  ['above its field if there is no room below', { x: 100, y: 600 }, 4, { left: 100, top: 296 }],
  [
    'along the right edge of its field if it would leave the window',
    { x: 1000, y: 100 },
    4,
    { left: 800, top: 144 },
  ],
  ['inside the window if its field is cut off', { x: 1150, y: 100 }, 4, { left: 872, top: 144 }],
  [
    'over its field with a negative gap, moved up as far as needed',
    { x: 100, y: 600 },
    -40,
    { left: 100, top: 492 },
  ],
  ['never above the window', { x: 100, y: 50 }, -190, { left: 100, top: 8 }],
])('a menu lies %s', (_, at, gap, place) => {
  const field = { ...at, width: 200, height: 40 }
  expect(positionMenu(field, menu, window, field.y + field.height + gap)).toEqual(place)
})

// At y 350, the room below is 792 - 394 = 398 and above it is 338, so a scrolling menu stays
// below. At y 450, it is 298 below and 438 above, so the menu flips and starts at the margin.
test.each([
  ['covers its field', false, 350, { left: 100, top: 292 }],
  ['shrinks to the room below if it can scroll', true, 350, { left: 100, top: 394, maxHeight: 398 }],
  ['shrinks to the room above if there is more', true, 450, { left: 100, top: 8, maxHeight: 438 }],
])('a menu that fits on neither side %s', (_, scrolls, y, place) => {
  const field = { x: 100, y, width: 200, height: 40 }
  expect(positionMenu(field, { width: 400, height: 500 }, window, y + 44, scrolls)).toEqual(place)
})

// The reduced window height of 376 stands for the space above the keyboard. The menu's bottom edge
// is capped at 376 - 8 = 368, which leaves 360 below the top margin.
test('a menu stays above the soft keyboard, even if the keyboard covers its field', () => {
  const field = { x: 100, y: 600, width: 200, height: 40 }
  const place = positionMenu(field, { width: 400, height: 500 }, { width: 1280, height: 376 }, 644, true)
  expect(place).toEqual({ left: 100, top: 8, maxHeight: 360 })
})
