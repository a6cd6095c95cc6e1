/*
 * Checks how the readers treat missing, convertible and malformed values. A row of the table names
 * an entry of `readers`, the raw value to read and the expected result, or `refused` if the reader
 * must throw. A new row therefore needs its reader registered under that name.
 */
import { expect, test } from 'vitest'
import {
  asCount,
  asDictionary,
  asList,
  asPage,
  asRecord,
  asRecordIfReadable,
  asText,
  asTextOrNumber,
  maybe,
  maybeDateTime,
  maybeFlag,
  maybeNumber,
  maybeText,
  type Reader,
} from './readers'

const asLead = asRecord({ id: asTextOrNumber, name: maybeText, capital: maybeNumber, isOwn: maybeFlag })
const asCompany = asRecord({ owner: maybe(asLead), leads: asList(asLead) })
/**
 * A unique symbol can't be confused with a value that a reader returns, such as `null`.
 */
const refused = Symbol('refused')
const noPage = { content: [], totalPages: 0, totalElements: 0 }

const readers: Record<string, Reader<unknown>> = {
  text: asText,
  count: asCount,
  record: asLead,
  nested: asCompany,
  reply: asRecordIfReadable({ name: maybeText, leads: maybe(asList(asLead)) }),
  moment: maybeDateTime,
  list: asList(asLead),
  figures: asList(maybeNumber),
  page: asPage(asLead),
  dictionary: asDictionary(maybeText),
}

// Absent fields must stay absent, while `null` fields stay `null`. In "list", the `null` entry is
// dropped because `asLead` comes from `asRecord`. In "figures" it is kept, because `maybeNumber`
// accepts `null`.
test.each<[string, unknown, unknown]>([
  ['text', undefined, ''],
  ['text', 10412, '10412'],
  ['text', {}, refused],
  ['count', null, 0],
  ['count', '12', 12],
  ['count', [], refused],
  ['record', undefined, refused],
  ['record', [], refused],
  ['record', 'OK', refused],
  ['record', {}, {}],
  ['record', { id: null, name: null, capital: null }, { id: null, name: null, capital: null }],
  [
    'record',
    { id: 7, name: 7, capital: '1,250.5', isOwn: 'true' },
    { id: 7, name: '7', capital: 1250.5, isOwn: true },
  ],
  ['record', { id: '07', capital: 'n/a', unknown: [null] }, { id: '07', capital: null, unknown: [null] }],
  ['nested', { owner: null, leads: null }, { owner: null, leads: [] }],
  ['nested', { leads: {} }, refused],
  ['reply', 'OK', {}],
  ['reply', { name: 1, leads: {} }, { name: '1' }],
  ['moment', '1798296000000', 1798296000000],
  ['moment', '2026-12-26', '2026-12-26'],
  ['list', undefined, []],
  ['list', null, []],
  ['list', {}, refused],
  ['list', [null, { name: 1 }], [{ name: '1' }]],
  ['figures', [null, '2'], [null, 2]],
  ['page', null, noPage],
  ['page', {}, noPage],
  ['page', [], refused],
  ['page', { content: [{}], totalPages: '3' }, { ...noPage, content: [{}], totalPages: 3 }],
  ['dictionary', { a: 1, b: null }, { a: '1', b: null }],
])('the reader "%s" reads %j', async (reader, answer, expected) => {
  // Reading inside `then` turns a thrown error into a rejection, so both outcomes can be awaited.
  // `toStrictEqual` also tells a missing key from one that is undefined.
  const read = Promise.resolve(answer).then(readers[reader])
  if (expected !== refused) expect(await read).toStrictEqual(expected)
  else
    await expect(read).rejects.toEqual({
      code: 500,
      message: 'Có lỗi trong quá trình xử lý, vui lòng thử lại',
    })
})
