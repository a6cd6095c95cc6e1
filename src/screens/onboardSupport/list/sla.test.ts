/*
 * Tests `deadlineOf` and `timeLeft` together against a fixed `now`.
 */
import { expect, test } from 'vitest'
import { deadlineOf, timeLeft } from './sla'

const now = Date.UTC(2026, 11, 24, 8)
const ago = (seconds: number) => now - seconds * 1000

// Received 19:58 ago, 601.999 seconds are left, which round down to 601 and aren't urgent. One
// second later, it is 600, which is.
test.each([
  [ago(0), '29 : 59', false],
  [ago(-600), '29 : 59', false],
  [new Date(ago(25 * 60)).toISOString(), '04 : 59', true],
  [ago(19 * 60 + 58), '10 : 01', false],
  [ago(19 * 60 + 59), '10 : 00', true],
  [ago(30 * 60), '00 : 00', true],
  [null, '---', false],
])('a request received at %s has "%s" left, urgent: %s', (sla, text, isUrgent) => {
  expect(timeLeft(deadlineOf(sla, now), now)).toEqual({ text, isUrgent })
})
