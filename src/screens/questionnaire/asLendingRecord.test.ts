/*
 * Tests how saved answers are converted to the app's record, and that a converted record works
 * with `withImpliedReason`.
 */
import { expect, test } from 'vitest'
import { asLendingRecord } from './asLendingRecord'
import { withImpliedReason } from './conclusion'

const partner = { partner: 'An Phát', merchandise: 'Bao bì', year: 2019, method: 'Tiền mặt', position: 0 }

// Known questions that are null disappear, while unknown entries stay as they are. In the last
// case, the null partner is dropped, the next one gets position 1, and its stored `validate` is
// recalculated to false.
test.each([
  [
    { noteBy: null, fileIDs: [7], question4: null, conclude: null },
    { noteBy: null, fileIDs: [7] },
  ],
  [
    { question4: { answer: [0, '3'], answer4Text: null, by: { id: 1 } } },
    { question4: { answer: ['0', '3'], by: { id: 1 } } },
  ],
  [{ question8: { answer: null } }, { question8: { answer: [] } }],
  [
    { question15: [7], question5Child3: { answer: 7 } },
    { question15: [7], question5Child3: { answer: 7 } },
  ],
  [
    { question8: { answer: [partner, null, { position: 0, validate: true }] } },
    {
      question8: {
        answer: [
          { ...partner, year: '2019', validate: true },
          { partner: '', merchandise: '', year: '', method: '', position: 1, validate: false },
        ],
      },
    },
  ],
])('reads %j as %j', (stored, record) => {
  // `toEqual` ignores undefined properties, so a null that became undefined matches a missing
  // field.
  expect(asLendingRecord(stored)).toEqual(record)
})

// Question 14 has the answer "1", so that reason is added after any existing ones, but only to a
// rejection, which is the answer "1" of the conclusion.
test.each([
  [{ answer: '1' }, ['1']],
  [{ answer: '1', reason: ['0'] }, ['0', '1']],
  [{ answer: '0' }, []],
])('if the customer needs no other products, %j gets the reasons %j', (conclude, reasons) => {
  const record = asLendingRecord({ question14: { answer: '1' }, conclude })
  expect(withImpliedReason(record).conclude?.reason).toEqual(reasons)
})
