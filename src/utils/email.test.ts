import { expect, test } from 'vitest'
import { is2ValidEmail, isValidEmail } from '#/utils/email'

test.each([
  ' an.nguyen@bank.com.vn ',
  'a_b+c@x-1.vn',
  '"an @ home"@bank.vn',
  'an@[10.0.0.12]',
  'ánh@bank.vn',
])('%j is a valid address', text => {
  expect(isValidEmail(text)).toBe(true)
})

test.each([
  undefined,
  '',
  'an',
  '@bank.vn',
  'an@',
  'an@bank',
  'an@bank.v',
  'an@-bank.vn',
  'an@bank.vn-',
  'an@bank..vn',
  '.an@bank.vn',
  'an..b@bank.vn',
  'an b@bank.vn',
  'an@b@bank.vn',
  'an@ngân.vn',
  'an@[10.0.0]',
])('%j is not a valid address', text => {
  expect(isValidEmail(text)).toBe(false)
})

test('is2ValidEmail rejects underscores and addresses that are too long', () => {
  expect(is2ValidEmail('a.b@bank.vn', 11)).toBe(true)
  expect(is2ValidEmail('a_b@bank.vn', 11)).toBe(false)
  expect(is2ValidEmail('a.b@bank.vn', 10)).toBe(false)
})

// A regular expression with catastrophic backtracking would exceed the test's time-out.
test.each(['a.', 'a.a@', '"@', 'a@a.', '-'])('a long text of %j is rejected quickly', part => {
  expect(isValidEmail(`a${part.repeat(200_000)}!`)).toBe(false)
})
