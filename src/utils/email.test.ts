import { expect, test } from 'vitest'
import { is2ValidEmail, isValidEmail } from '#/utils/email'

test.each([
  ' an.nguyen@bank.com.vn ',
  'a_b+c@x-1.vn',
  '"an @ home"@bank.vn',
  'an@[10.0.0.12]',
  'ánh@bank.vn',
])('%j is an address', text => {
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
])('%j is none', text => {
  expect(isValidEmail(text)).toBe(false)
})

test('is2ValidEmail takes no underscore', () => {
  expect([is2ValidEmail('a.b@bank.vn'), is2ValidEmail('a_b@bank.vn'), is2ValidEmail('')]).toEqual([
    true,
    false,
    false,
  ])
})

// Bad backtracking would run into the time-out.
test.each(['a.', 'a.a@', '"@', 'a@a.', '-'])('a long text of %j is refused', part => {
  expect(isValidEmail(`a${part.repeat(200_000)}!`)).toBe(false)
})
