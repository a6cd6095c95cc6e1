/*
 * Tests `resultCallback` by feeding it OCR responses built from a sample card and comparing the
 * dialog text and signatory that come back. `read` wraps the card values in the nested JSON that
 * the parser expects, and `before` is the signatory as it was before the photo. The cases cover
 * reliable and unreliable fields, rejected documents, warnings, forgeries and broken responses.
 */
import { expect, test } from 'vitest'
import { dayjs } from '#/utils/dates'
import type { RoleHolder } from '../roleHolder'
import { resultCallback } from './identityDocumentResult'

/**
 * Dates are relative to today and written day first, as on the card, so the expiry cases hold on
 * whatever day they run.
 */
const day = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY')

/**
 * The confidences sit close to the limits: 0.5 is enough for the place of issue, while 0.49 is too
 * low for the address. Gender and nationality have no confidence here and are still accepted.
 */
const card = {
  card_type: 'CĂN CƯỚC CÔNG DÂN',
  id: '001185012345',
  name: 'TRẦN THỊ HẠNH',
  name_prob: 0.933,
  gender: 'NỮ',
  nationality: 'Việt Nam',
  birth_day: '05/03/1985',
  birth_day_prob: 0.9,
  issue_date: '12/06/2021',
  issue_date_prob: 0.9,
  issue_place: 'Cục Cảnh sát quản lý hành chính về trật tự xã hội',
  issue_place_prob: 0.5,
  recent_location: '18 Láng Hạ, Đống Đa, Hà Nội',
  recent_location_prob: 0.49,
  valid_date: 'Không thời hạn',
}
/**
 * The id and email don't come from the document, so they show that unrelated fields survive.
 */
const before: RoleHolder = {
  id: 7,
  identityPaperType: 'CCCD',
  fullName: 'CŨ',
  email: 'hanh@songxanh.example',
  idFront: { uri: 'old', type: 'image/jpeg', name: 'old' },
}
const { idFront: _, ...withoutPictures } = before

/**
 * `result` is spread last and can replace `strDataInfo` itself, while `reading` changes only the
 * status code or errors inside it.
 */
const read = (object: object, holder = before, result: object = {}, reading: object = { statusCode: 200 }) =>
  resultCallback(
    JSON.stringify({
      strDataInfo: JSON.stringify({ ...reading, object }),
      imageFront: 'cache/front.jpg',
      ...result,
    }),
    holder,
  )

// Dates go in day first and come out month first. The card has no time limit, so its expiry date
// is the birth date plus 110 years: 1985 becomes 2095.
test('fills the fields that were read reliably and clears the others', () => {
  expect(read(card)).toEqual({
    dialogText: undefined,
    holder: {
      ...withoutPictures,
      idFront: { uri: 'cache/front.jpg', type: 'image/jpeg', name: 'front.jpg' },
      fullName: 'TRẦN THỊ HẠNH',
      gender: 0,
      nationality: 'Việt Nam',
      dateOfBirth: '03/05/1985',
      address: '',
      issuedDate: '06/12/2021',
      issuedAddress: 'Cục Cảnh sát quản lý hành chính về trật tự xã hội',
      identityPaperNumber: '001185012345',
      expiryDate: '03/05/2095',
    },
  })
})

// An unsure issue date also clears the expiry date. A birthday on 29 February 1988 gives 28
// February 2098, because 2098 is not a leap year. A card whose last day is today is still
// accepted.
test.each([
  [{ name_prob: 0.93 }, { fullName: '' }],
  [{ gender: 'Nam' }, { gender: 1 }],
  [{ gender: 'Khác' }, { gender: '' }],
  [{ nationality_prob: 0.7 }, { nationality: '' }],
  [{ nationality: '-' }, { nationality: '' }],
  [{ issue_date_prob: undefined }, { issuedDate: '', expiryDate: '' }],
  [{ birth_day_prob: 0.5 }, { dateOfBirth: '', expiryDate: '' }],
  [{ birth_day: '29/02/1988' }, { dateOfBirth: '02/29/1988', expiryDate: '02/28/2098' }],
  [{ issue_date: 'mờ' }, { issuedDate: '' }],
  [{ valid_date: day(0) }, { expiryDate: dayjs().format('MM/DD/YYYY') }],
])('reads %o as %o', (values, fields) => {
  expect(read({ ...card, ...values })).toMatchObject({ dialogText: undefined, holder: fields })
})

const again = 'Vui lòng thử lại.'
const wrong = 'Loại giấy tờ tùy thân không hợp lệ. Vui lòng chụp lại'
const expired = 'Giấy tờ tùy thân đã hết hiệu lực'
/**
 * This kind of card is valid for 15 years from its issue date, so one issued in 2005 ran out in
 * 2020.
 */
const oldCard = { card_type: 'GIẤY CHỨNG MINH NHÂN DÂN', issue_date: '01/02/2005' }

// The rows "of another type" and "too old" use the same card. Only the signatory's chosen document
// type differs, which shows that the type is checked before the expiry date.
test.each<
  [is: string, values: object, dialogText: string, holder?: RoleHolder, result?: object, reading?: object]
>([
  ['cut off', { warning: ['anh_mat_goc'] }, `Giấy tờ tùy thân bị mất góc\n${again}`],
  ['expired yesterday', { valid_date: day(-1) }, expired],
  ['of another type', oldCard, wrong],
  ['too old', oldCard, expired, { ...before, identityPaperType: 'TCC' }],
  ['unreadable', {}, 'Lấy thông tin OCR thất bại', before, {}, { statusCode: 500 }],
  ['unknown', {}, wrong, before, {}, { statusCode: 400, errors: ['Loại giấy tờ không hợp lệ'] }],
  ['server not reached', {}, 'Lỗi kết nối mạng', before, { strDataInfo: '', networkProblem: true }],
])(
  'a rejected document (%s) removes the old photo and changes nothing else',
  (_, values, dialogText, holder = before, ...rest) => {
    const { idFront: __, ...left } = holder
    expect(read({ ...card, ...values }, holder, ...rest)).toEqual({ dialogText, holder: left })
  },
)

// The repeated "loa" gives one line of text. The card has also expired, but warnings are handled
// first, so no expiry message appears.
test('a blurred document is read with a warning, and unknown warnings are ignored', () => {
  const blurred = read({ ...card, warning: ['loa', 'mo_nhoe', 'loa'], valid_date: day(-1) })
  expect(blurred.dialogText).toBe(`Giấy tờ tùy thân tờ bị lóa\nGiấy tờ tùy thân tờ bị mờ/nhoè\n${again}`)
  expect(blurred.holder).toMatchObject({ fullName: 'TRẦN THỊ HẠNH', idFront: { name: 'front.jpg' } })
  expect(read({ ...card, warning: ['nghieng'] })).toMatchObject({
    dialogText: undefined,
    holder: { gender: 0 },
  })
})

// The outcome has no `holder` at all here, in contrast to a rejected document, which returns one
// without photos.
test('a forged document or an unreadable response changes nothing', () => {
  const livenessCardRear = JSON.stringify({ object: { fake_liveness: true } })
  expect(read(card, before, { livenessCardRear })).toEqual({
    dialogText: 'Không phải giấy tờ thật. Vui lòng chụp lại!',
  })
  expect(resultCallback('<html>', before)).toEqual({
    dialogText: expect.stringMatching(/^Có lỗi trong quá trình xử lý/),
  })
})
