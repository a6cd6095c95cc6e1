/*
 * Checks which address each link function opens for loosely written text, and that its result
 * tells whether something was opened. A stubbed `window.open` records the addresses.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { callPhone, openWebsite, sendMail, sendSms } from './links'

const opened = vi.fn<(address: string, target: string) => null>()

beforeEach(() => {
  // Clears the recorded calls, so that each case sees only its own.
  opened.mockReset()
  vi.stubGlobal('window', { open: opened })
})

// "(024) - 3826 1234 - 35" splits into 024, 38261234 and 35. The first two are joined to
// 02438261234, which counts as complete, so 35 is dropped. In "0 / 0912 345 678" the second part
// is complete by itself and replaces the 0.
test.each([
  [callPhone, '0912 345.678', 'tel:0912345678'],
  [callPhone, '(+84) 24-3826 1234', 'tel:+842438261234'],
  [callPhone, '024 3221 7746 / 0912 345 678', 'tel:02432217746'],
  [callPhone, '(024) - 3826 1234 - 35', 'tel:02438261234'],
  [callPhone, '+84 24 3826 - 1234', 'tel:+842438261234'],
  [callPhone, '3826 1234 - 35', 'tel:38261234'],
  [callPhone, '0 / 0912 345 678', 'tel:0912345678'],
  [callPhone, '*#06#', undefined],
  [callPhone, '', undefined],
  [callPhone, null, undefined],
  [sendSms, '+84912345678', 'sms:+84912345678'],
  [sendSms, '0912345678?body=x', undefined],
  [sendMail, ' thu.ha@velquin.vn ', 'mailto:thu.ha@velquin.vn'],
  [sendMail, 'thu.ha@velquin.vn; ha@velquin.vn', 'mailto:thu.ha@velquin.vn'],
  [sendMail, 'a+b&c?d@velquin.vn', 'mailto:a%2Bb%26c%3Fd@velquin.vn'],
  [sendMail, 'a@velquin.vn?bcc=b@velquin.vn', undefined],
  [sendMail, 'velquin.vn', undefined],
  [openWebsite, 'velquin.vn/gioi-thieu', 'https://velquin.vn/gioi-thieu'],
  [openWebsite, 'velquin.vn:8080', 'https://velquin.vn:8080/'],
  [openWebsite, 'http://velquin.vn', 'http://velquin.vn/'],
  [openWebsite, 'javascript:alert(1)', undefined],
  [openWebsite, 'file://velquin.vn/etc', undefined],
  [openWebsite, 'mailto:a@velquin.vn', undefined],
  [openWebsite, 'không có', undefined],
])('%o of "%s" opens %s', async (open, text, address) => {
  expect(await open(text)).toBe(address !== undefined)
  // For rejected text the list must be empty, so `window.open` wasn't even tried.
  expect(opened.mock.calls.map(([url]) => url)).toEqual(address === undefined ? [] : [address])
})

test('returns false if the device refuses to open the link', async () => {
  opened.mockImplementation(() => {
    throw new Error('refused')
  })
  expect(await callPhone('0912345678')).toBe(false)
})
