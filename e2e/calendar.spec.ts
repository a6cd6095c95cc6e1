/*
 * Drives the calendar, the grid of RMs and the to-do panel in a browser, and checks both the
 * screen and the requests that the app sends. Server answers are often replaced by Playwright
 * routes, and a route or a wait is set up before the step that triggers the request, which would
 * otherwise slip past. Requests are also held back or made to fail, to show how the app handles
 * late, overlapping and failed answers. Steps within a test build on the state left by earlier
 * steps, so they can't be reordered freely.
 */
import { expect, type Page, type Route } from '@playwright/test'
import {
  button,
  failRequests,
  field,
  holdRequests,
  jsonBody,
  logIn,
  rsIdOfPermission,
  test,
  waitUntilRendered,
} from './app'

const LIST = '**/events/findAll/cbql'

/**
 * Without `exact`, Playwright accepts any option whose name contains the text, ignoring case.
 */
const periodOption = (page: Page, name: string) => page.getByRole('option', { name, exact: true })

/**
 * The index signature lets a test add fields such as `idRoot` or `status` that affect how the app
 * treats an event.
 */
type ListedEvent = { start: string; end: string; description: string; [field: string]: unknown }
/**
 * Puts the given events in the row of a single RM and reports one page, so that the answer is
 * complete in itself.
 */
const respondWithEvents = (route: Route, ...listEvent: ListedEvent[]) =>
  route.fulfill({
    json: { content: [{ id: '1', rmName: 'Nguyễn Thu Hà', rmCode: 'RM00412', listEvent }], totalPages: 1 },
  })

test('An RM sees the events of the current week and opens an assigned and a recurring one', async ({
  page,
}) => {
  const event = { createdBy: 'ha.nt', code: 'MEETING', name: 'Gặp khách hàng', status: 'NEW' }
  const day = { start: '2026-12-24T01:00:00Z', end: '2026-12-24T01:15:00Z' }
  await page.route(LIST, route =>
    respondWithEvents(
      route,
      {
        ...event,
        id: '1',
        start: '2026-12-22T15:00:00Z',
        end: '2026-12-24T19:00:00Z',
        description: 'Hội thảo',
      },
      { ...event, id: '2', ...day, status: 'WAIT', description: 'Việc được giao' },
      { ...event, idRoot: '3', ...day, description: 'Họp hằng ngày' },
    ),
  )
  // The list is requested during login, so the wait has to start before it.
  const loaded = page.waitForRequest(LIST)
  await logIn(page)
  // The week runs from Monday 21 December 00:00 to Sunday 27 December 23:59:59.999 in Vietnam
  // (UTC+7). In UTC, both limits are seven hours earlier, so the start falls on 20 December.
  expect((await loaded).postDataJSON()).toEqual({
    rsId: rsIdOfPermission('Quản lý KH 360'),
    scope: 'VIEW',
    hrsCode: ['1041237'],
    pageNumber: 0,
    pageSize: 3,
    status: 0,
    startDate: '2026-12-20T17:00:00.000Z',
    endDate: '2026-12-27T16:59:59.999Z',
  })
  // The seminar lasts from 22 December 22:00 to 25 December 02:00 Vietnamese time. It touches four
  // days and is shown once on each; the part on the first day is cut off at 23:59.
  await expect(page.getByText('Hội thảo')).toHaveCount(4)
  await expect(page.getByText('22:00 - 23:59')).toBeVisible()

  const job = { ...event, id: '2', ...day, status: 'WAIT' }
  await page.route('**/events/findById/2*', route => route.fulfill({ json: job }))
  await page.getByText('Việc được giao').click()
  await expect(button(page, 'Từ chối')).toBeVisible()
  await page.keyboard.press('Escape')

  await page.getByText('Họp hằng ngày').click()
  // The first click on a recurring event only brings up a choice. The request follows when the
  // user picks the single day, so waiting from here is early enough.
  const opened = page.waitForRequest('**/events/findByIdEventLoop')
  await button(page, 'Chỉ một lịch').click()
  expect((await opened).postDataJSON()).toMatchObject({ idRoot: '3', startDate: day.start, endDate: day.end })
})

test('The calendar never shows late responses for another week or filter', async ({ page }) => {
  const held: Route[] = []
  await page.route(LIST, route => {
    const { startDate, status } = route.request().postDataJSON()
    // Places the event inside the requested period: a start of 17:00Z gives an event from 20:00Z
    // to 21:00Z, which is 03:00 to 04:00 the next day in Vietnam. The description carries the UTC
    // date of the request, so the text on screen tells which request was answered.
    const start = startDate.replace('T17', 'T20')
    const end = startDate.replace('T17', 'T21')
    // A route that is stored without an answer leaves its request pending until the test fulfils
    // it.
    if (status === 3) held.push(route)
    else respondWithEvents(route, { id: '1', start, end, description: `Từ ${startDate.slice(0, 10)}` })
  })
  await logIn(page)
  await expect(page.getByText('Từ 2026-12-20')).toBeVisible()
  await page.getByRole('radio', { name: 'Quá hạn' }).click()
  // The overdue request must have arrived before the filter changes again. Otherwise there might
  // be no late response to test.
  await expect.poll(() => held.length).toBe(1)
  await page.getByRole('radio', { name: 'Tất cả' }).click()
  await button(page, 'Tuần sau').click()
  await expect(page.getByText('28/12/2026 - 03/01/2027')).toBeVisible()
  await expect(page.getByText('Từ 2026-12-27')).toBeVisible()

  // This event lies in the week now on screen, although the held request was for the week before.
  // If the app accepted the late response, the text would be visible.
  const late = {
    id: '2',
    start: '2026-12-28T02:00:00Z',
    end: '2026-12-28T03:00:00Z',
    description: 'Quá muộn',
  }
  // The app loads the to-dos after the calendar events, and only then shows the events.
  const responded = page.waitForResponse('**/assignsTask*')
  await Promise.all(held.map(route => respondWithEvents(route, late)))
  // `toBeHidden` passes as soon as the text is absent, so checking before the app has handled the
  // late response would prove nothing.
  await responded
  await button(page, /^Kỳ/).click()
  await periodOption(page, 'Ngày').hover()
  await expect(page.getByText('Quá muộn')).toBeHidden()
  await periodOption(page, 'Ngày').click()
  // The day view requests 23 December, which starts at 17:00Z on 22 December, even though the week
  // shown before began on 28 December.
  await expect(page.getByText('Từ 2026-12-22')).toBeVisible()

  // Removes the test's own answers, so that the retry after the failure isn't served by them.
  await page.unroute(LIST)
  await failRequests(page, LIST, 'Đang bảo trì', 1)
  await button(page, /^Kỳ/).click()
  await periodOption(page, 'Tháng').click()
  await expect(page.getByText('Đang bảo trì')).toBeVisible()
  await button(page, 'Thử lại').click()
  // `exact` matters because a full date such as 28/12/2026 also contains this text.
  await expect(page.getByText('12/2026', { exact: true })).toBeVisible()
})

test('A manager scrolls through the weeks of all RMs, or selects some of them', async ({ page }) => {
  await logIn(page, { user: 'lan.pt' })
  await page.getByRole('tab', { name: 'Lịch RM' }).click()
  const grid = page.getByRole('table')
  await expect(grid.getByText('Nguyễn Thu Hà - RM00412')).toBeVisible()
  const nextPage = page.waitForRequest(LIST)
  // Wheel events go to whatever is under the mouse, so the pointer must be over the grid before
  // scrolling.
  await grid.getByText('Nguyễn Thu Hà - RM00412').hover()
  await page.mouse.wheel(0, 20_000)
  expect((await nextPage).postDataJSON()).toMatchObject({ hrsCode: [], pageNumber: 1, pageSize: 10 })

  await button(page, 'Chọn RM').click()
  await page.getByRole('checkbox', { name: 'Trần Đức Mạnh - RM00956' }).click()
  // The search text is in lower case while the code is in upper case. The RM ticked before the
  // search must stay selected.
  await page.getByPlaceholder('--').fill('rm00412')
  await page.keyboard.press('Enter')
  await page.getByRole('checkbox', { name: 'Nguyễn Thu Hà - RM00412' }).click()
  const searched = page.waitForRequest(LIST)
  await button(page, 'Xác nhận').click()
  // The codes keep the order in which the RMs were ticked, and paging starts again at 0 after the
  // earlier scroll to page 1.
  expect((await searched).postDataJSON()).toMatchObject({ hrsCode: ['1041240', '1041237'], pageNumber: 0 })
  await expect(grid.getByRole('row')).toHaveCount(3)
})

test('To-dos are completed, changed and deleted in the side panel', async ({ page }) => {
  await logIn(page)
  await button(page, 'Việc cần làm').click()
  const todo = page.getByRole('checkbox', { name: 'Đã hoàn thành Gửi biểu phí chuyển tiền quốc tế' })
  const complete = async () => {
    await todo.click()
    await expect(page.getByText('Hoàn thành việc cần làm này ?')).toBeVisible()
    await button(page, 'Đồng ý').click()
  }
  // The response has status 200 and reports the failure only in its body, so the app has to look
  // at `error`. `times: 1` leaves the second attempt unaffected.
  await page.route('**/to-do/complete', route => route.fulfill({ json: { error: 'Không lưu được' } }), {
    times: 1,
  })
  await complete()
  await expect(page.getByText('Không lưu được')).toBeVisible()
  await button(page, 'Đóng').click()
  await expect(todo).not.toBeChecked()

  const completed = page.waitForRequest('**/to-do/complete')
  await complete()
  expect((await completed).postDataJSON()).toEqual({
    assign: ['1041237'],
    contents: [],
    createdAt: '2026-12-20T02:00:00.000Z',
    description: '',
    dueDate: '2026-12-22T10:00:00.000Z',
    followUp: [],
    level: 'MEDIUM',
    status: 'NEW',
    id: expect.stringMatching(/./),
    subject: 'Gửi biểu phí chuyển tiền quốc tế',
    refStatus: '',
  })
  await expect(page.getByText('Cập nhật việc cần làm thành công')).toBeVisible()
  // Passes whether the completed to-do is shown as ticked or disappears from the list. Only an
  // unticked one fails.
  await expect(todo.and(page.getByRole('checkbox', { checked: false }))).toBeHidden()

  // The user edits a to-do again while the first change is still being saved.
  const change = async (name: string) => {
    // Finds the to-do by the subject the list shows at that moment. Calling this with a new
    // subject therefore also checks that the list was updated while the save is pending.
    await button(page, `Thao tác ${name}`).click()
    await page.getByRole('menuitem', { name: 'Cập nhật' }).click()
  }
  await change('Chuẩn bị tài liệu họp giao ban')
  await field(page, 'Tiêu đề').fill('Chuẩn bị phòng họp')
  await field(page, 'Nội dung').fill('Tầng 3')
  const releaseUpdate = await holdRequests(page, '**/to-do', 1)
  await button(page, 'Cập nhật việc cần làm').click()
  await button(page, 'Đóng').click()
  await change('Chuẩn bị phòng họp')
  await expect(field(page, 'Nội dung')).toHaveValue('Tầng 3')
  await field(page, 'Nội dung').fill('Tầng 4')
  // The first save is still held here, so the next response should belong to it. The body with
  // "Tầng 3" shows that the second save, with "Tầng 4", did not overtake it.
  const responded = page.waitForResponse('**/to-do')
  await button(page, 'Cập nhật việc cần làm').click()
  releaseUpdate()
  expect(jsonBody((await responded).request())).toMatchObject({ description: 'Tầng 3' })
  await expect(field(page, 'Nội dung')).toBeHidden()
  await expect(page.getByText('Tầng 4')).toBeVisible()

  // If saving fails after the form is closed, the list shows the previous text again, even if it can't reload.
  await page.route(LIST, route => route.abort())
  await change('Chuẩn bị phòng họp')
  await field(page, 'Nội dung').fill('Tầng 5')
  // The 404 must be in place before the held request is released.
  await page.route('**/to-do', route => route.fulfill({ status: 404 }), { times: 1 })
  const releaseFailure = await holdRequests(page, '**/to-do', 1)
  await button(page, 'Cập nhật việc cần làm').click()
  await button(page, 'Đóng').click()
  await expect(page.getByText('Tầng 5')).toBeVisible()
  releaseFailure()
  await page.getByRole('dialog').getByRole('button', { name: 'Đóng' }).click()
  await expect(page.getByText('Tầng 4')).toBeVisible()
  await page.unroute(LIST)

  // Deleting a to-do doesn't clear the text typed for a new one.
  const releaseDeletion = await holdRequests(page, '**/to-do/*', 1)
  await button(page, 'Thao tác Chuẩn bị phòng họp').click()
  await page.getByRole('menuitem', { name: 'Xoá' }).click()
  await button(page, 'Xoá').click()
  // The deletion is still pending, so its success arrives after the new form has been opened and
  // filled in.
  await button(page, 'Tạo việc cần làm').click()
  await field(page, 'Tiêu đề').fill('Đặt phòng họp')
  releaseDeletion()
  await expect(page.getByText('Xoá việc cần làm thành công')).toBeVisible()
  await expect(page.getByText('Chuẩn bị phòng họp')).toBeHidden()
  await expect(field(page, 'Tiêu đề')).toHaveValue('Đặt phòng họp')
})

test('After midnight, the calendar and a search that is already open show the new day', async ({ page }) => {
  // 09:00 on 24 December in Vietnam, so the to-do belongs to the day that begins during the test.
  const time = '2026-12-24T02:00:00Z'
  const todo = { id: '7', type: 'TD', subject: 'Gửi báo giá', createdAt: time, dueDate: time }
  await page.route('**/assignsTask?*', route => route.fulfill({ json: { content: [todo], totalPages: 1 } }))
  // The app checks the date every 30 seconds, at :00 and :30. Stop the clock 0.1 seconds before midnight.
  await page.clock.setFixedTime('2026-12-23T23:59:59.900+07:00')
  const loaded = page.waitForResponse('**/assignsTask?*')
  await logIn(page, { address: '/SearchAccount' })
  await waitUntilRendered(page, loaded)
  const lastDay = field(page, 'Đến ngày: Ngày kết thúc')
  await expect(lastDay).toHaveValue('23/12/2026')

  // The first update after midnight fails. The app tries again when the time is a multiple of five minutes.
  await failRequests(page, LIST, undefined, 1)
  const failed = page.waitForResponse(LIST)
  // A fixed time changes what the page reads as the current date, but its timers keep running, so
  // the app notices the new day by itself. This moment is 0.1 seconds before the five-minute mark,
  // which keeps the retry from starting yet.
  await page.clock.setFixedTime('2026-12-24T00:04:59.900+07:00')
  await expect(lastDay).toHaveValue('24/12/2026')
  // The failure must be fully handled before the clock reaches 00:05, so that the next load is
  // really the retry.
  await waitUntilRendered(page, failed)
  await page.clock.setFixedTime('2026-12-24T00:05:00+07:00')
  await page.keyboard.press('Escape')
  const today = page.getByRole('columnheader', { name: 'Thu, 24/12' })
  await expect(today).toHaveCSS('background-color', 'rgb(198, 209, 255)')
  await button(page, 'Việc cần làm').click()
  await expect(page.getByText('Gửi báo giá')).toBeVisible()
})
