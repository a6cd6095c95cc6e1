/*
 * Runs the layout check on each tab at two sizes, as separate tests.
 */
import { describe, test } from 'vitest'
import { checkLayout } from './checkLayout'
import { tabs } from './places'

describe.each([
  { width: 1280, height: 800 },
  { width: 1024, height: 768 },
])('at $width × $height', size => {
  test.each(tabs)('$route can be used', place => checkLayout(place, size))
})
