/*
 * Follows files through the simulated tablet: a drawn signature and a chosen document on their way
 * to the server, downloaded documents on their way to a viewer, and photos that must not outlive
 * the session. Each test starts its own tablet and logs in, then checks what the network, the disk
 * or the list of intents has recorded.
 */
import { expect, test } from 'vitest'
import { CACHE } from './modules/disk'
import { centreOf } from './system/display'
import { startTablet, type Tablet } from './tablet'

const paper = { name: 'Hợp đồng.pdf', type: 'application/pdf', content: Buffer.from('%PDF-1.4 hợp đồng') }

/**
 * Looks only at the latest "/upload" request, so call it after the upload. It throws if no part of
 * the form is a `File`, so callers never get `false` or `undefined`.
 */
function uploadedFile({ network }: Tablet) {
  const { body, status } = network.last('/upload')
  expect(status).toBe(200)
  const file = body instanceof FormData && [...body.values()].find(part => part instanceof File)
  if (!file) throw new Error('The request holds no file')
  return file
}

test('a signature can be drawn and is uploaded', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  await tablet.open('SaleFlow', { taxCode: '0109000014' })
  await tablet.tap('Chữ ký Người đại diện hợp pháp')
  const { x, y } = centreOf({ x: 0, y: 0, ...tablet.screen.size })
  await tablet.finger.stroke([
    { x, y },
    { x: x + 30, y: y + 10 },
    { x: x + 60, y: y - 10 },
  ])
  const strokes = tablet.views().filter(view => view.name === 'RNSVGPath')
  // The three points must give a single path: "M" with the start, "l0 0", then one "L" for each of
  // the other two points. The pattern accepts only whole coordinates without a minus sign.
  expect(strokes.map(({ props }) => props.d)).toEqual([expect.stringMatching(/^M\d+ \d+l0 0(L\d+ \d+){2}$/)])

  await tablet.tap('Lưu')
  expect(uploadedFile(tablet).type).toBe('image/jpeg')
  expect(tablet.route()).toBe('SaleFlow')
})

test('a selected document is uploaded and its name is shown', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  await tablet.open('SaleFlow', { taxCode: '0109000012' })
  tablet.choices.push(paper)
  for (const name of [/^1\. ĐKKD/, 'Upload tài liệu', 'CHỌN FILE']) await tablet.tap(name)
  // The app shows a loading spinner for five seconds after an upload.
  await tablet.rest(5000)
  expect(await uploadedFile(tablet).text()).toBe(paper.content.toString())
  expect(tablet.texts()).toContain(paper.name)
})

test.each([
  ['Phí quản lý tài khoản.pdf', '%PDF'],
  ['[CRM] Phí quản lý tài khoản.docx', 'PK'],
])('%s is downloaded once and opened', async (name, start) => {
  const tablet = await startTablet()
  await tablet.logIn()
  await tablet.open('Tariff')
  await tablet.tap(name)
  // The second tap must not download again: `toMatchObject` also compares the array's length, so a
  // second entry in `downloads` would fail.
  await tablet.tap(name)

  expect(tablet.downloads).toMatchObject([{ name }])
  const uri = tablet.downloads[0]?.uri ?? ''
  // In latin1 each byte becomes one character, so `start.length` is also the number of bytes to
  // compare. A .docx file is a ZIP archive, which begins with "PK".
  expect(Buffer.from(tablet.disk.read(uri)).toString('latin1', 0, start.length)).toBe(start)
  expect(tablet.intents[0]).toMatchObject({ action: 'android.intent.action.VIEW', data: uri })
})

test('when the session expires, all copies of documents are deleted', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  await tablet.open('SaleFlow', { taxCode: '0109000014' })
  await tablet.open('CameraDetectPaper', { role: 1 })
  await tablet.tap('CHỤP ẢNH')
  // Without this check, the test would also pass if the photo had never been written to the cache.
  expect(tablet.disk.list(CACHE)).not.toEqual([])

  await tablet.rest(15 * 60_000)
  expect(tablet.route()).toBe('Login')
  expect(tablet.disk.list(CACHE)).toEqual([])
})
