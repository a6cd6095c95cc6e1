/*
 * Tests the order, the card ids and the retries of `RequestEdits`, with a spy in place of the API
 * call that sends an edit.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { RequestEdits } from './RequestEdits'
import { upgradeCardApi } from './upgradeCardApi'

const send = vi.spyOn(upgradeCardApi, 'editIdentification')

// Drops recorded calls and queued responses, so that leftovers of one test can't answer the next.
beforeEach(() => send.mockReset())

test('sends one edit after the other, with the card ids from earlier responses', async () => {
  // Replaced by the promise's `resolve` once the first edit is sent, which lets the test hold that
  // response back.
  let respondToFirst = (_: { accounts: { cardSerial: string; id: number }[] }) => {}
  send.mockImplementationOnce(
    () =>
      new Promise(resolve => {
        respondToFirst = resolve
      }),
  )
  send.mockResolvedValue({})
  const edits = new RequestEdits()
  const cards = [{ position: 10, cardSerial: 'A' }]
  // Not awaited, because it stays pending until `respondToFirst` is called.
  edits.save({ code: 'HS1', accountDTOS: cards })
  const second = edits.save({
    code: 'HS1',
    accountDTOS: [
      { position: 10, cardSerial: 'B' },
      { position: 11, cardSerial: 'C' },
    ],
  })
  // Both edits have been requested by now, so a single call shows that the second one waits.
  await vi.waitFor(() => expect(send).toHaveBeenCalledOnce())

  respondToFirst({ accounts: [{ cardSerial: 'A', id: 7 }] })
  await second
  // Position 10 keeps id 7 although its serial changed from A to B, because ids are remembered by
  // position. Position 11 wasn't in the first response, so it has no id.
  expect(send.mock.lastCall?.[0].accountDTOS).toEqual([
    { position: 10, cardSerial: 'B', id: 7 },
    { position: 11, cardSerial: 'C' },
  ])
})

test('sends a failed edit again until the server has saved it', async () => {
  send
    .mockResolvedValueOnce({})
    .mockRejectedValueOnce(new Error('no'))
    .mockRejectedValueOnce(new Error('still no'))
    .mockResolvedValue({})
  const edits = new RequestEdits()
  edits.save({ campaign: 'old' })
  await expect(edits.save({ campaign: 'new' })).rejects.toThrow('no')
  await expect(edits.waitUntilSaved()).rejects.toThrow('still no')
  await edits.waitUntilSaved()
  await edits.waitUntilSaved()
  // "old" is saved, then "new" fails in `save`, fails again in the first wait and succeeds in the
  // second. The third wait finds nothing unsaved and sends nothing, which leaves four calls.
  expect(send.mock.calls.map(([request]) => request.campaign)).toEqual(['old', 'new', 'new', 'new'])
})
