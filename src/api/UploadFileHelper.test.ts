/*
 * Checks which uploads of a file lead to a request and which files pass the size and type limits.
 * The `send` function is passed in by each test, so no request leaves the process. Each test
 * builds its own helper, because the upload queue lives in the instance.
 */
import { expect, test, vi } from 'vitest'
import type { ChosenFile } from '#/platform/files/chooseFiles'
import { UploadFileHelper } from './UploadFileHelper'

/**
 * Each call creates a new object URL, and the queue key contains the `uri`, so two calls give two
 * different files despite the equal `id`.
 */
const file = (size?: number, type = 'image/png'): ChosenFile => ({
  id: '1',
  uri: URL.createObjectURL(new Blob(['content'])),
  name: 'a.png',
  type,
  size,
})

const helperOf = (send: (form: FormData) => Promise<string>) =>
  new UploadFileHelper(send, (file, requestId: number) => ({ requestId, file }))

test('concurrent uploads of the same file send it once', async () => {
  const send = vi.fn(async (_: FormData) => 'ECM-1')
  const helper = helperOf(send)
  const chosen = file()
  // The first call queues its promise before it awaits anything, so the second call finds it.
  expect(await Promise.all([helper.uploadFile(chosen, 7), helper.uploadFile(chosen, 7)])).toEqual([
    'ECM-1',
    'ECM-1',
  ])
  expect(send).toHaveBeenCalledOnce()

  const form = send.mock.lastCall?.[0]
  expect([...(form?.keys() ?? [])]).toEqual(['requestId', 'file'])
  // The 7 is the byte length of "content"; `chosen.size` is undefined.
  expect(form?.get('file')).toMatchObject({ name: 'a.png', size: 7, type: 'image/png' })

  expect(helper.isActiveQueue(chosen)).toBe(false)
  await helper.uploadFile(chosen, 7)
  expect(send).toHaveBeenCalledTimes(2)
})

test('uploading a file again after an error returns the same error without a request', async () => {
  const send = vi.fn(async () => {
    throw new Error('no')
  })
  const helper = helperOf(send)
  const chosen = file()
  await expect(helper.uploadFile(chosen, 7)).rejects.toThrow('no')
  // A failure skips the `delete` after `await`, so the rejected promise stays queued.
  expect(helper.isActiveQueue(chosen)).toBe(true)
  await expect(helper.uploadFile(chosen, 7)).rejects.toThrow('no')
  expect(send).toHaveBeenCalledOnce()
})

test('the total size must be below the limit, a single file may reach it', () => {
  const helper = helperOf(async () => '')
  // The sum 7,999,999 is below 8 × 1,000,000; the 8,000,000 in the next line isn't.
  expect(helper.checkFilesSize([file(3_000_000), file(4_999_999)])).toBe(true)
  expect(helper.checkFilesSize([file(3_000_000), file(5_000_000)])).toBe(false)
  expect(helper.checkFilesSize([file(3_000_000), file(5_000_000)], 10)).toBe(true)
  expect(helper.checkFilesSize([file(undefined)])).toBe(false)

  const large = file(5_000_001)
  // An unknown size counts as 0 here, but as NaN in `checkFilesSize`, where it makes the
  // comparison false.
  expect(helper.checkLimitFilesSize([file(5_000_000), large, file(undefined)])).toEqual([large])
})

test.each([
  ['application/pdf', true],
  ['image/heic', true],
  ['application/msword', false],
  ['', false],
])('a file of the type "%s" is accepted: %s', (type, isTaken) => {
  expect(helperOf(async () => '').checkFileFormat(file(1, type))).toBe(isTaken)
})
