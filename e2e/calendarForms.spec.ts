/*
 * Fills in the forms for activities, events and to-dos, and compares the request bodies with what
 * the user entered. The clock is fixed before login, so default dates and expected times both
 * derive from `NOW`. For existing events, the list and detail responses are set up first, then the
 * screen is opened and the event clicked. Several tests hold a save or open a second event through
 * a simulated push message, to check that two open forms don't mix their text or close each other.
 */
import { expect, type Page } from '@playwright/test'
import {
  button,
  expectUnloadQuestion,
  field,
  holdRequests,
  logIn,
  mockPushMessages,
  rsIdOfPermission,
  test,
} from './app'

const CREATE = '**/events/create/sme'
const DAY = 24 * 3_600_000
/** Tomorrow at 9:00, Vietnamese time. `openScreen` sets the browser's clock to this time. */
const NOW = Date.parse(`${new Date(Date.now() + DAY).toISOString().slice(0, 10)}T02:00:00Z`)
/**
 * `NOW` is 9:00 in Vietnam, so `hoursFromNow(1)` is the 10:00 that a user picks on screen, and
 * `hoursFromNow(0, 10)` is 9:10. The result is a UTC string in the format that the app sends.
 */
const hoursFromNow = (hours: number, minutes = 0) =>
  new Date(NOW + (hours * 60 + minutes) * 60_000).toISOString()

/**
 * Looks inside the message dialog because a form behind it can have a close button with the same
 * name.
 */
const closeMessage = (page: Page) =>
  page.getByRole('dialog', { name: 'Thông báo' }).getByRole('button', { name: 'Đóng' }).click()

/**
 * The clock is set before the app loads; otherwise the forms could start with the real date.
 * Without `user`, the choice is left to `logIn`.
 */
const openScreen = async (page: Page, address: string, user?: string) => {
  await page.clock.setFixedTime(NOW)
  await logIn(page, { address, user })
}

/** Picks an hour in a date picker, without changing the day. */
const pickHour = async (page: Page, title: string, hour: number) => {
  await page.getByRole('button', { name: title }).click()
  // `exact` is needed because "9 giờ" is also part of "19 giờ".
  await page.getByRole('radio', { name: `${hour} giờ`, exact: true }).click()
  await button(page, 'Đồng ý').click()
}
/**
 * `from` and `to` are hours in Vietnamese time on the preset day, so 10 and 11 are expected in the
 * request as `hoursFromNow(1)` and `hoursFromNow(2)`.
 */
const fillActivity = async (page: Page, description: string, from: number, to: number) => {
  await pickHour(page, 'Ngày bắt đầu', from)
  await pickHour(page, 'Ngày kết thúc', to)
  await field(page, 'Nhập mô tả').fill(description)
}

/**
 * What the app sends for an activity whose other fields were left at their defaults. Tests spread
 * it and override the fields that the user changed. The customer stays null unless the form was
 * opened from a customer's page.
 */
const ownActivity = {
  location: '',
  code: 'MEETING',
  name: 'Gặp khách hàng',
  level: 'MEDIUM',
  repeat: 0,
  hrsCodeAssigns: [],
  leadCode: null,
  leadName: null,
  customerCode: null,
  customerName: null,
  rsId: rsIdOfPermission('Quản lý KH 360'),
  scope: 'VIEW',
}

test('Several activities for a customer are created together and appear in the log', async ({ page }) => {
  await openScreen(page, '/CustomerDetail?customerCode=18214028')
  await button(page, 'Tạo lịch').click()
  await expect(page.getByText(/^Đối tượng hoạt động: 18214028 - /)).toBeVisible()
  await expect(page.getByText('Người thực hiện')).toBeHidden()
  // The surrounding spaces must be gone from the request, which is expected to contain "Thăm kho".
  await fillActivity(page, '  Thăm kho  ', 10, 11)
  // Repetition is unavailable in this form for a customer, whereas the test that opens
  // /CreateCalendar uses it.
  await expect(page.getByRole('button', { name: 'Lặp lại' })).toBeDisabled()
  await button(page, 'Thêm hoạt động').click()
  await expectUnloadQuestion(page)
  await fillActivity(page, 'Gọi lại', 14, 15)
  // The type and priority are changed for the second activity alone. The first one, already in the
  // list, must keep MEETING and MEDIUM.
  await page.getByRole('button', { name: 'Hoạt động Gặp khách hàng' }).click()
  await page.getByRole('option', { name: 'Gọi điện' }).click()
  await page.getByRole('checkbox', { name: 'Ưu tiên' }).click()

  // The first save is refused with status 200 and an `error` field. Both activities must survive
  // this, because the second save sends them without any further typing.
  await page.route(CREATE, route => route.fulfill({ json: { error: 'Trùng lịch' } }), { times: 1 })
  await button(page, 'Lưu').click()
  await expect(page.getByText('Trùng lịch')).toBeVisible()
  await closeMessage(page)

  // Both waits start after the refused save, so they can't pick up its requests.
  const sent = page.waitForRequest(CREATE)
  // The log request is recognized by its body. `postData()` is null for requests without a body,
  // hence the comparison with `true`.
  const logged = page.waitForRequest(request => request.postData()?.includes('Activity_add') === true)
  await button(page, 'Lưu').click()
  const customer = { customerCode: '18214028', customerName: expect.stringMatching(/^Công ty/) }
  // One request carries both activities, in the order in which they were added.
  expect((await sent).postDataJSON()).toEqual([
    { ...ownActivity, ...customer, description: 'Thăm kho', start: hoursFromNow(1), end: hoursFromNow(2) },
    {
      ...ownActivity,
      ...customer,
      description: 'Gọi lại',
      code: 'CALL',
      name: 'Gọi điện',
      level: 'HIGH',
      start: hoursFromNow(5),
      end: hoursFromNow(6),
    },
  ])
  await logged
  await expect(page.getByText('Tạo lịch thành công')).toBeVisible()
  await expect(page.getByText('Tạo danh sách hoạt động')).toBeHidden()
  // After a successful save nothing is left to lose, so leaving the page no longer raises a
  // question.
  await expectUnloadQuestion(page, false)
})

test('No activity is created while another one in the form is incomplete', async ({ page }) => {
  // Stays undefined as long as nothing is created. A listener is used because waiting for a
  // request can't show that none was sent.
  let sent: unknown
  page.on('request', request => {
    if (request.url().endsWith('/events/create/sme')) sent = request.postDataJSON()
  })
  await openScreen(page, '/CreateCalendar')
  // Saving the untouched form must send nothing, which is checked further down together with the
  // other early attempts.
  await button(page, 'Lưu').click()
  await fillActivity(page, 'Họp', 10, 11)
  await page.getByRole('button', { name: 'Lặp lại' }).click()
  await page.getByRole('option', { name: 'Hằng tuần' }).click()
  await button(page, 'Thêm người thực hiện').click()
  await page.getByRole('checkbox', { name: 'RM00412' }).click()
  await page.getByRole('checkbox', { name: 'RM00956' }).click()
  await button(page, 'Xác nhận').click()
  await button(page, 'Thêm hoạt động').click()

  // Tries to add a second activity that has only a location. Because it's incomplete, the form can't be
  // saved.
  await field(page, 'Nhập địa điểm').fill('Hà Nội')
  await button(page, 'Thêm hoạt động').click()
  await button(page, 'Lưu').click()

  // Opens the first activity, "Họp" (meeting), for editing.
  await button(page, 'Chỉnh sửa Họp').click()
  // The location typed for the incomplete activity must not leak into the one opened for editing.
  await expect(field(page, 'Nhập địa điểm')).toHaveValue('')
  // Two performers were added, so one remains in the expected `hrsCodeAssigns`.
  await button(page, 'Xoá RM00412 - Nguyễn Thu Hà').click()
  // Changing the end time must reset the repetition from "Hằng tháng" (monthly) to weekly.
  await page.getByRole('button', { name: 'Lặp lại' }).click()
  await page.getByRole('option', { name: 'Hằng tháng' }).click()
  await pickHour(page, 'Ngày kết thúc', 12)
  // Deletes the activity "Họp" (meeting) from the list. The form still shows "Họp", so the user can add it
  // again.
  await button(page, 'Xoá Họp').click()
  // Adds the activity "Họp" to the list. The form then shows the next activity, which has only a location.
  await button(page, 'Thêm hoạt động').click()
  await expect(field(page, 'Nhập địa điểm')).toHaveValue('Hà Nội')
  // With its single field cleared, the second activity counts as empty rather than incomplete, and
  // no longer blocks saving.
  await field(page, 'Nhập địa điểm').fill('')
  // This check comes right before the first save that may succeed, so it covers every earlier
  // click.
  expect(sent).toBeUndefined()
  await button(page, 'Lưu').click()
  await expect(page.getByText('Tạo lịch thành công')).toBeVisible()
  // The end moved from 11:00 to 12:00, which is `hoursFromNow(3)`, and `repeat: 2` is the weekly
  // repetition that replaced the monthly one. The emptied second activity is not sent.
  expect(sent).toEqual([
    {
      ...ownActivity,
      description: 'Họp',
      start: hoursFromNow(1),
      end: hoursFromNow(3),
      repeat: 2,
      hrsCodeAssigns: [expect.any(String)],
    },
  ])
})

test('Enter works like a click in pickers and on checkboxes', async ({ page }) => {
  await openScreen(page, '/CreateCalendar')
  await page.getByRole('button', { name: 'Hoạt động Gặp khách hàng' }).press('Enter')
  await page.getByRole('option', { name: 'Gọi điện' }).press('Enter')
  await expect(page.getByRole('button', { name: 'Hoạt động Gọi điện' })).toBeVisible()
  const urgent = page.getByRole('checkbox', { name: 'Ưu tiên' })
  // Browsers toggle a native checkbox with the space bar and not with Enter, so the app has to
  // handle this key itself.
  await urgent.press('Enter')
  await expect(urgent).toBeChecked()
  await page.getByRole('button', { name: 'Ngày bắt đầu' }).press('Enter')
  const hour = page.getByRole('radio', { name: '10 giờ', exact: true })
  await hour.press('Enter')
  await expect(hour).toBeChecked()
})

/**
 * The base event from which tests derive their variants. `createdBy` matters: with another
 * creator, the form allows little more than a comment. The numeric `repeat` is expected as the
 * string '0' in update and reply requests.
 */
const event = {
  id: 'event',
  name: 'Hội thảo',
  code: 'SEMINAR',
  description: 'Trình bày gói tài khoản',
  location: 'Hà Nội',
  start: hoursFromNow(1),
  end: hoursFromNow(2),
  level: 'LOW',
  status: 'NEW',
  type: 'CALENDAR',
  repeat: 0,
  createdBy: 'ha.nt',
  userCode: 'RM00412',
  fullNameUser: 'Nguyễn Thu Hà',
  userHrsCode: '1',
  listEventAssigns: [],
}
/**
 * Makes `id` optional, because a single day of a recurring event is identified by `idRoot` and has
 * no `id` of its own.
 */
type Event = Omit<typeof event, 'id'> & Record<string, unknown>

/**
 * Opens an event from the calendar. `listed` is the event in the calendar's list. `stored` is the server's
 * response when the event is opened, or null for an error.
 */
const openEvent = async (page: Page, listed: Event, stored: Event | null = listed) => {
  const row = { id: '1', rmCode: 'RM00412', rmName: 'Nguyễn Thu Hà', listEvent: [listed] }
  await page.route('**/events/findAll/cbql', route =>
    route.fulfill({ json: { content: [row], totalPages: 1 } }),
  )
  // The pattern covers both the address for a single event and `findByIdEventLoop` for recurring
  // ones. Passing null for `stored` aborts the request, while leaving it out falls back to
  // `listed`.
  await page.route(/findById/, route => (stored ? route.fulfill({ json: stored }) : route.abort()))
  // The routes above must exist by now, because the calendar loads its list as soon as the screen
  // opens.
  await openScreen(page, '/')
  // A description can appear in more than one place, and Playwright refuses to click an ambiguous
  // match, so `last` picks one.
  await page.getByText(listed.description).last().click()
}
/** Makes requests to `path` succeed. Call the returned function to get the data that the app has sent. */
const acceptRequest = async (page: Page, path: string) => {
  await page.route(`**/events/${path}`, route => route.fulfill({ json: {} }))
  const request = page.waitForRequest(`**/events/${path}`)
  // Returns a function instead of the promise. An async function that returned the promise would
  // not finish until the request was sent, and the caller would never reach the click that sends
  // it.
  return async () => (await request).postDataJSON()
}

test("Saving an event sends the user's changes and keeps the server's other data", async ({ page }) => {
  const times = { start: hoursFromNow(25), end: hoursFromNow(26) }
  // The stored event differs from the listed one in its times and description. The form has to
  // show and send the stored values, not those from the calendar.
  const stored = { ...event, ...times, description: 'Trình bày gói tín dụng', userCode: '' }
  await openEvent(page, event, stored)
  const description = field(page, 'Nhập mô tả')
  await expect(description).toHaveValue(stored.description)
  // A description made up of a space must not be accepted. The form has to stay open, since the
  // next step fills the field again.
  await description.fill(' ')
  await button(page, 'Lưu').click()
  await description.fill(stored.description)
  await button(page, 'Thêm người thực hiện').click()
  await page.getByRole('checkbox', { name: 'RM00956' }).click()
  await button(page, 'Xác nhận').click()
  await field(page, 'Nhập kết quả').fill('Ba khách hàng đăng ký')
  await page.getByRole('checkbox', { name: 'Đã hoàn thành' }).click()
  await expect(description).not.toBeEditable()

  // This route has no limit, but Playwright tries the latest matching route first, so the one that
  // `acceptRequest` adds later takes over for the second save.
  await page.route('**/events/update/sme', route => route.fulfill({ json: { error: 'Hệ thống bận' } }))
  await button(page, 'Lưu').click()
  await expect(page.getByText('Hệ thống bận')).toBeVisible()
  await closeMessage(page)
  const sent = await acceptRequest(page, 'update/sme')
  await button(page, 'Lưu').click()
  const { location, start, end, level, code, name, id } = stored
  const kept = { location, start, end, level, code, name, id, description: stored.description }
  // `toEqual` also rejects extra fields. `isUpdateTime` is false because the user left the times
  // alone, and '1' is the event's `userHrsCode`, followed by the performer added in the form.
  expect(await sent()).toEqual({
    ...kept,
    isUpdateTime: false,
    result: 'Ba khách hàng đăng ký',
    repeat: '0',
    status: 'DONE',
    comment: '',
    scope: 'VIEW',
    rsId: rsIdOfPermission('Quản lý KH 360'),
    hrsCodeAssigns: ['1', expect.any(String)],
  })
  await expect(page.getByText('Cập nhật lịch thành công')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
})

/** Returns a function that simulates a push message about a calendar event, and the user's tap on it. */
const mockEventPush = async (page: Page) => {
  const push = await mockPushMessages(page)
  return async (pushed: object) => {
    // The route is added at the moment of the push, after the general one from `openEvent`, and
    // therefore wins for event 72. The given fields replace those of the base event, so a test can
    // pass its own `id` or `status`.
    await page.route('**/findById/72?*', route => route.fulfill({ json: { ...event, ...pushed } }))
    await push('Sắp đến hạn', {
      notifyType: 'CALENDAR_DUE_DATE_EVENT',
      calendarId: '72',
      createdBy: 'ha.nt',
    })
  }
}

test('Text typed for one event is not saved with another that a push message opens on top', async ({
  page,
}) => {
  const push = await mockEventPush(page)
  await openEvent(page, event)
  const result = field(page, 'Nhập kết quả')
  await result.fill('Ba khách hàng đăng ký')
  await page.getByRole('checkbox', { name: 'Đã hoàn thành' }).click()

  const pushed = { id: 72, description: 'Gọi lại khách hàng', status: 'NEW' }
  await push(pushed)
  await expect(field(page, 'Nhập mô tả')).toHaveValue(pushed.description)
  const sent = await acceptRequest(page, 'update/sme')
  await button(page, 'Lưu').click()
  // The empty `result` shows that the text typed in the form underneath was not sent with the
  // pushed event.
  expect(await sent()).toMatchObject({ ...pushed, result: '' })
  await expect(result).toHaveValue('Ba khách hàng đăng ký')
  // The first event is still unsaved, so leaving the page must raise the question even though the
  // other event was saved.
  await expectUnloadQuestion(page)

  // Opening the same event again must also start with an empty result, although the first form
  // still holds text.
  await push(pushed)
  await expect(field(page, 'Nhập mô tả')).toHaveValue(pushed.description)
  await expect(result).toHaveValue('')
})

test('A new activity keeps its text while a push message opens an event on top', async ({ page }) => {
  const push = await mockEventPush(page)
  await openScreen(page, '/CreateCalendar')
  const description = field(page, 'Nhập mô tả')
  await description.fill('Thăm kho')
  await push({ id: 72, description: 'Gọi lại khách hàng' })
  // Both forms are in the page now, and the last match is the one on top.
  await expect(description.last()).toHaveValue('Gọi lại khách hàng')
  await button(page, 'Đóng').last().click()
  // Without `last`, this needs exactly one match, so it also shows that the pushed event's form is
  // gone.
  await expect(description).toHaveValue('Thăm kho')
})

/**
 * The cases for the loop below. `begin` must leave a form that is ready to save, `save` is the
 * name of its button, and `done` is the message after success.
 */
const saves = [
  {
    form: 'an event',
    begin: (page: Page) => openEvent(page, event),
    address: '**/events/update/sme',
    save: 'Lưu',
    done: 'Cập nhật lịch thành công',
  },
  {
    form: 'a to-do',
    begin: async (page: Page) => {
      await openScreen(page, '/CreateTodoEvent')
      await field(page, 'Tiêu đề').fill('Gửi biểu phí')
      await field(page, 'Nội dung').fill('Cả phí chuyển tiền')
    },
    address: '**/activity/v1.0/to-do',
    save: 'Tạo việc cần làm',
    done: 'Tạo việc cần làm thành công',
  },
]
// Registers a separate test for each case, so that one form can fail without hiding the result of
// the other.
for (const { form, begin, address, save, done } of saves) {
  test(`Saving ${form} while a push message shows another event closes only the saved form`, async ({
    page,
  }) => {
    const push = await mockEventPush(page)
    await begin(page)
    await page.route(address, route => route.fulfill({ json: {} }))
    // The save stays pending while the push message opens another event, so its success arrives
    // when a different form is on top.
    const release = await holdRequests(page, address)
    await button(page, save).click()

    await push({ id: 72, description: 'Gọi lại khách hàng' })
    await expect(field(page, 'Nhập mô tả').last()).toHaveValue('Gọi lại khách hàng')
    const result = field(page, 'Nhập kết quả').last()
    await result.fill('Hẹn lại tuần sau')
    release()
    await expect(page.getByText(done)).toBeVisible()
    await expect(result).toHaveValue('Hẹn lại tuần sau')
    // With both forms open, this button name would match twice. Clicking it without `last`
    // therefore shows that the saved form has closed by itself.
    await button(page, 'Đóng').click()
    await expect(page.getByRole('dialog')).toBeHidden()
  })
}

test('The reason for rejecting one event is not sent with another that a push message opens on top', async ({
  page,
}) => {
  const push = await mockEventPush(page)
  await openEvent(page, { ...event, status: 'WAIT' })
  await button(page, 'Từ chối').click()
  await field(page, 'Nhập lý do từ chối').fill('Trùng lịch')

  // The pushed event also waits for an answer, so accepting it uses the same kind of request as
  // the rejection that was begun underneath.
  await push({ id: 72, status: 'WAIT' })
  const sent = await acceptRequest(page, 'reply/sme')
  await button(page, 'Đồng ý').click()
  const { id, status, reason } = await sent()
  // `toEqual` treats an undefined property like a missing one. The check passes if no reason was
  // sent, and fails if the text from the other event is included.
  expect({ id, status, reason }).toEqual({ id: 72, status: 'NEW' })
})

test('A user who did not create an event can only comment on it', async ({ page }) => {
  const listed = { ...event, createdBy: 'lan.pt', status: 'DONE', result: 'Đã gửi hồ sơ' }
  // A missing description must not prevent the user from saving a comment.
  await openEvent(page, listed, { ...listed, description: '' })
  await expect(page.getByText('Đã gửi hồ sơ')).toBeVisible()
  await expect(field(page, 'Nhập mô tả')).not.toBeEditable()
  await expect(button(page, 'Xoá')).toBeHidden()
  await field(page, 'Nhập nhận xét').fill('Tốt')
  const sent = await acceptRequest(page, 'update/sme')
  await button(page, 'Lưu').click()
  // The request still carries the event's unchanged fields next to the comment.
  expect(await sent()).toMatchObject({ comment: 'Tốt', status: 'DONE', level: 'LOW', name: 'Hội thảo' })
})

test('An assigned event is read-only even if only the list shows that it was assigned', async ({ page }) => {
  const stored = { ...event, description: 'Việc được giao', level: '' }
  // Only the listed event has `idEventAssign`; the stored one that the app receives on opening
  // lacks it. The app has to combine the two to keep the form read-only.
  await openEvent(page, { ...event, idEventAssign: 'job' }, stored)
  await expect(field(page, 'Nhập mô tả')).toHaveValue(stored.description)
  await expect(field(page, 'Nhập mô tả')).not.toBeEditable()
  await expect(button(page, 'Xoá')).toBeDisabled()
  const sent = await acceptRequest(page, 'update/sme')
  await button(page, 'Lưu').click()
  // An empty level in the stored event is sent as MEDIUM.
  expect(await sent()).toMatchObject({ level: 'MEDIUM' })
})

test('One day of a recurring event can be deleted on its own', async ({ page }) => {
  // Takes `id` out, so that the day is known only by its series and its times.
  const { id, ...day } = { ...event, idRoot: 'series', repeat: 1 }
  await openEvent(page, day)
  await button(page, 'Chỉ một lịch').click()
  await expect(page.getByRole('button', { name: 'Ngày bắt đầu' })).toBeDisabled()
  await button(page, 'Xoá').click()
  const sent = await acceptRequest(page, 'delete/one/record/sme')
  await button(page, 'Có').click()
  // The series and the exact start and end pick out the day to delete. `toEqual` makes sure that
  // nothing else is sent.
  expect(await sent()).toEqual({ idRoot: 'series', start: day.start, end: day.end })
  await expect(page.getByText('Xoá lịch thành công')).toBeVisible()
})

test("Rejecting an assigned event requires a reason and keeps the event's full time range", async ({
  page,
}) => {
  // The event lasts from 10:00 on one day to 11:00 two days later, so it appears on several days.
  // Rejecting it from one of them must still send the whole range.
  const job = { ...event, status: 'WAIT', idEventAssign: 'job', end: hoursFromNow(50) }
  // Opening the details fails here, so the form has to work with the data from the calendar's list
  // once the error message is closed.
  await openEvent(page, job, null)
  await closeMessage(page)
  await button(page, 'Từ chối').click()
  // Sending without a reason must leave the form open, since the next step types one.
  await button(page, 'Gửi').click()
  await field(page, 'Nhập lý do từ chối').fill('Trùng lịch ')
  const sent = await acceptRequest(page, 'reply/sme')
  await button(page, 'Gửi').click()
  const { userHrsCode, ...requested } = job
  // The reason keeps its trailing space, unlike the description of a new activity, which is
  // trimmed. `userHrsCode` is not part of the reply.
  expect(await sent()).toEqual({ ...requested, status: 'REJECT', reason: 'Trùng lịch ', repeat: '0' })
  await expect(page.getByText('Từ chối thành công')).toBeVisible()
})

test('A to-do keeps its text when its form is closed and opened again', async ({ page }) => {
  const TODO = '**/activity/v1.0/to-do'
  await openScreen(page, '/CreateTodoEvent', 'manh.td')
  await button(page, 'Tạo việc cần làm').click()
  await expect(page.getByText('Bạn phải nhập tiêu đề')).toBeVisible()
  await expect(page.getByText('Nội dung không được để trống')).toBeVisible()
  await field(page, 'Tiêu đề').fill('Gửi biểu phí')
  await field(page, 'Nội dung').fill('Cả phí chuyển tiền')
  // Escape closes the form but keeps the typed text. The close button would discard the text.
  await page.keyboard.press('Escape')
  // Ten minutes pass while the form is closed. The typed text must survive, but both dates are
  // expected to move on to 9:10.
  await page.clock.setFixedTime(hoursFromNow(0, 10))
  await button(page, 'Việc cần làm').click()
  await button(page, 'Tạo việc cần làm').click()
  await page.getByRole('radio', { name: 'Thấp' }).click()
  const created = page.waitForRequest(TODO)
  // The to-do panel and the form both have a button with this name, and the form's button comes
  // last.
  await button(page, 'Tạo việc cần làm').last().click()
  const todo = {
    assign: [expect.any(String)],
    contents: [],
    followUp: [],
    createdAt: hoursFromNow(0, 10),
    dueDate: hoursFromNow(0, 10),
    description: 'Cả phí chuyển tiền',
    id: '',
    level: 'LOW',
    subject: 'Gửi biểu phí',
    status: '',
    refStatus: '',
  }
  expect((await created).postDataJSON()).toEqual(todo)
  await expect(page.getByText('Tạo việc cần làm thành công')).toBeVisible()
})

test("Closing a to-do while it is being saved doesn't affect the next one", async ({ page }) => {
  await openScreen(page, '/CreateTodoEvent', 'manh.td')
  const release = await holdRequests(page, '**/activity/v1.0/to-do')
  await field(page, 'Tiêu đề').fill('Gọi kế toán')
  await field(page, 'Nội dung').fill('Hỏi báo cáo quý')
  await button(page, 'Tạo việc cần làm').click()
  // Closes the form while its save is held, so that the response arrives when the next to-do is
  // already being typed.
  await button(page, 'Đóng').click()
  await button(page, 'Việc cần làm').click()
  await button(page, 'Tạo việc cần làm').click()
  await field(page, 'Tiêu đề').fill('Việc sau')
  release()
  await expect(page.getByText('Tạo việc cần làm thành công')).toBeVisible()
  // The success of the first to-do must neither clear nor close the form of the second.
  await expect(field(page, 'Tiêu đề')).toHaveValue('Việc sau')
})

test('A to-do can be changed and deleted before it starts', async ({ page }) => {
  const todo = {
    id: '7/8',
    subject: 'Họp',
    description: 'Phòng 3',
    createdAt: hoursFromNow(2),
    dueDate: hoursFromNow(3),
    level: 'LOW',
  }
  await page.route('**/assignsTask?*', route =>
    route.fulfill({ json: { content: [{ ...todo, refStatus: 'NEW', type: 'TD' }] } }),
  )
  // Remove the events from the to-do panel, so that the to-do "Họp" is visible without scrolling.
  await page.route('**/events/findAll/cbql', route => route.fulfill({ json: { content: [], totalPages: 0 } }))
  await openScreen(page, '/', 'manh.td')
  await button(page, 'Việc cần làm').click()
  await page.getByText('Phòng 3').click()
  await expect(page.getByText('Chi tiết việc cần làm')).toBeVisible()
  await expect(button(page, 'Xoá việc cần làm')).toBeHidden()
  await page.keyboard.press('Escape')

  const update = async () => {
    await button(page, 'Thao tác Họp').click()
    await page.getByRole('menuitem', { name: 'Cập nhật' }).click()
  }
  await update()
  // The new start, 14:00, is later than the old end, 12:00. The end is expected to move along, so
  // both dates become `hoursFromNow(5)`.
  await pickHour(page, 'Ngày bắt đầu', 14)
  await page.route('**/to-do', route => route.fulfill({ json: {} }))
  const changed = page.waitForRequest('**/to-do')
  await button(page, 'Cập nhật việc cần làm').click()
  expect((await changed).postDataJSON()).toMatchObject({
    ...todo,
    createdAt: hoursFromNow(5),
    dueDate: hoursFromNow(5),
  })
  await expect(page.getByText('Cập nhật việc cần làm thành công')).toBeVisible()

  await page.clock.setFixedTime(NOW + 30_000)
  await update()
  // Asks for an end at 9:00, which is before the start and, with the clock now at 9:00:30, already
  // past. Such dates in the form must not prevent the deletion.
  await pickHour(page, 'Ngày kết thúc', 9)
  await button(page, 'Xoá việc cần làm').click()
  const deleted = page.waitForRequest('**/to-do/7%2F8')
  await button(page, 'Xoá').click()
  expect((await deleted).method()).toBe('DELETE')
})
