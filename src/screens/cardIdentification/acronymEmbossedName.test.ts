/*
 * Checks that names lose their accents and that long names are shortened word by word to at most
 * 26 characters.
 */
import { expect, test } from 'vitest'
import { acronymEmbossedName } from './acronymEmbossedName'

// With 25 single letters, 24 initials, a space and "a" make exactly 26 characters. With 26
// letters, even the shortest form has 27, so the result is empty.
test.each([
  ['Nguyễn Thị Đặng', 'Nguyen Thi Dang'],
  ['ALPHA BRAVO CHARLIE DELTA ECHO FOXTROT', 'ABC DELTA ECHO FOXTROT'],
  [' ABCDEFGHIJKLMNOPQRSTUVWX ', ' ABCDEFGHIJKLMNOPQRSTUVWX '],
  ['ABCDEFGHIJKLMNOPQRSTUVWXYZABCD', 'A '],
  [Array(25).fill('a').join(' '), `${'a'.repeat(24)} a`],
  [Array(26).fill('a').join(' '), ''],
  [undefined, ''],
])('shortens the name "%s" to "%s"', (name, embossed) => {
  expect(acronymEmbossedName(name)).toBe(embossed)
})
