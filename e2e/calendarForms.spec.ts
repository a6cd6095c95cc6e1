import { expect, type Page } from '@playwright/test'
import { button, field, hold, logIn, pushTo, rsIdOf, test } from './app'

const CREATE = '**/events/create/sme'
const DAY = 24 * 3_600_000
/** Nine in the morning of tomorrow, which these tests take for now. */
const NOW = Date.parse(`${new Date(Date.now() + DAY).toISOString().slice(0, 10)}T02:00:00Z`)
const at = (hours: number, minutes = 0) => new Date(NOW + (hours * 60 + minutes) * 60_000).toISOString()

const closeMessage = (page: Page) =>
  page.getByRole('dialog', { name: 'Thông báo' }).getByRole('button', { name: 'Đóng' }).click()

const open = async (page: Page, address: string, user?: string) => {
  await page.clock.setFixedTime(NOW)
  await logIn(page, { address, user })
}

/** Picks an hour of the day at which the picker opens. */
const pick = async (page: Page, title: string, hour: number) => {
  await page.getByRole('button', { name: title }).click()
  await page.getByRole('radio', { name: `${hour} giờ`, exact: true }).click()
  await button(page, 'Đồng ý').click()
}
const plan = async (page: Page, description: string, from: number, to: number) => {
  await pick(page, 'Ngày bắt đầu', from)
  await pick(page, 'Ngày kết thúc', to)
  await field(page, 'Nhập mô tả').fill(description)
}

const ownItem = {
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
  rsId: rsIdOf('Quản lý KH 360'),
  scope: 'VIEW',
}

test('activities for a customer are created together and shown in the log', async ({ page }) => {
  await open(page, '/CustomerDetail?customerCode=18214028')
  await button(page, 'Tạo lịch').click()
  await expect(page.getByText(/^Đối tượng hoạt động: 18214028 - /)).toBeVisible()
  await expect(page.getByText('Người thực hiện')).toBeHidden()
  await plan(page, '  Thăm kho  ', 10, 11)
  await expect(page.getByRole('button', { name: 'Lặp lại' })).toBeDisabled()
  await button(page, 'Thêm hoạt động').click()
  await plan(page, 'Gọi lại', 14, 15)
  await page.getByRole('button', { name: 'Hoạt động Gặp khách hàng' }).click()
  await page.getByRole('option', { name: 'Gọi điện' }).click()
  await page.getByRole('checkbox', { name: 'Ưu tiên' }).click()

  await page.route(CREATE, route => route.fulfill({ json: { error: 'Trùng lịch' } }), { times: 1 })
  await button(page, 'Lưu').click()
  await expect(page.getByText('Trùng lịch')).toBeVisible()
  await closeMessage(page)

  const sent = page.waitForRequest(CREATE)
  const logged = page.waitForRequest(request => request.postData()?.includes('Activity_add') === true)
  await button(page, 'Lưu').click()
  const customer = { customerCode: '18214028', customerName: expect.stringMatching(/^Công ty/) }
  expect((await sent).postDataJSON()).toEqual([
    { ...ownItem, ...customer, description: 'Thăm kho', start: at(1), end: at(2) },
    {
      ...ownItem,
      ...customer,
      description: 'Gọi lại',
      code: 'CALL',
      name: 'Gọi điện',
      level: 'HIGH',
      start: at(5),
      end: at(6),
    },
  ])
  await logged
  await expect(page.getByText('Tạo lịch thành công')).toBeVisible()
  await expect(page.getByText('Tạo danh sách hoạt động')).toBeHidden()
})

test('nothing that was typed is left out of what is created', async ({ page }) => {
  let sent: unknown
  page.on('request', request => {
    if (request.url().endsWith('/events/create/sme')) sent = request.postDataJSON()
  })
  await open(page, '/CreateCalendar')
  await button(page, 'Lưu').click()
  await plan(page, 'Họp', 10, 11)
  await page.getByRole('button', { name: 'Lặp lại' }).click()
  await page.getByRole('option', { name: 'Hằng tuần' }).click()
  await button(page, 'Thêm người thực hiện').click()
  await page.getByRole('checkbox', { name: 'RM00412' }).click()
  await page.getByRole('checkbox', { name: 'RM00956' }).click()
  await button(page, 'Xác nhận').click()
  await button(page, 'Thêm hoạt động').click()

  // One that is not complete holds up the others.
  await field(page, 'Nhập địa điểm').fill('Hà Nội')
  await button(page, 'Thêm hoạt động').click()
  await button(page, 'Lưu').click()

  // It waits while one of the list is changed.
  await button(page, 'Chỉnh sửa Họp').click()
  await expect(field(page, 'Nhập địa điểm')).toHaveValue('')
  await button(page, 'Xoá RM00412 - Nguyễn Thu Hà').click()
  // Another time takes back the repeat that was chosen meanwhile; a row that is removed stays in the form.
  await page.getByRole('button', { name: 'Lặp lại' }).click()
  await page.getByRole('option', { name: 'Hằng tháng' }).click()
  await pick(page, 'Ngày kết thúc', 12)
  await button(page, 'Xoá Họp').click()
  await button(page, 'Thêm hoạt động').click()
  await expect(field(page, 'Nhập địa điểm')).toHaveValue('Hà Nội')
  await field(page, 'Nhập địa điểm').fill('')
  expect(sent).toBeUndefined()
  await button(page, 'Lưu').click()
  await expect(page.getByText('Tạo lịch thành công')).toBeVisible()
  expect(sent).toEqual([
    {
      ...ownItem,
      description: 'Họp',
      start: at(1),
      end: at(3),
      repeat: 2,
      hrsCodeAssigns: [expect.any(String)],
    },
  ])
})

test('Enter chooses, ticks and picks as a click does', async ({ page }) => {
  await open(page, '/CreateCalendar')
  await page.getByRole('button', { name: 'Hoạt động Gặp khách hàng' }).press('Enter')
  await page.getByRole('option', { name: 'Gọi điện' }).press('Enter')
  await expect(page.getByRole('button', { name: 'Hoạt động Gọi điện' })).toBeVisible()
  const urgent = page.getByRole('checkbox', { name: 'Ưu tiên' })
  await urgent.press('Enter')
  await expect(urgent).toBeChecked()
  await page.getByRole('button', { name: 'Ngày bắt đầu' }).press('Enter')
  const hour = page.getByRole('radio', { name: '10 giờ', exact: true })
  await hour.press('Enter')
  await expect(hour).toBeChecked()
})

const event = {
  id: 'event',
  name: 'Hội thảo',
  code: 'SEMINAR',
  description: 'Trình bày gói tài khoản',
  location: 'Hà Nội',
  start: at(1),
  end: at(2),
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
type Event = Omit<typeof event, 'id'> & Record<string, unknown>

/** Opens an event in the week of an RM. Meanwhile the server may have come to know it differently, or not answer. */
const openEvent = async (page: Page, listed: Event, stored: Event | null = listed) => {
  const row = { id: '1', rmCode: 'RM00412', rmName: 'Nguyễn Thu Hà', listEvent: [listed] }
  await page.route('**/events/findAll/cbql', route =>
    route.fulfill({ json: { content: [row], totalPages: 1 } }),
  )
  await page.route(/findById/, route => (stored ? route.fulfill({ json: stored }) : route.abort()))
  await open(page, '/')
  await page.getByText(listed.description).last().click()
}
/** Lets the server accept a change, and gives what it was sent. */
const accept = async (page: Page, path: string) => {
  await page.route(`**/events/${path}`, route => route.fulfill({ json: {} }))
  const request = page.waitForRequest(`**/events/${path}`)
  return async () => (await request).postDataJSON()
}

test('an event is saved with what was changed here, and otherwise as the server has it', async ({ page }) => {
  const times = { start: at(25), end: at(26) }
  const stored = { ...event, ...times, description: 'Trình bày gói tín dụng', userCode: '' }
  await openEvent(page, event, stored)
  const description = field(page, 'Nhập mô tả')
  await expect(description).toHaveValue(stored.description)
  await description.fill(' ')
  await button(page, 'Lưu').click()
  await description.fill(stored.description)
  await button(page, 'Thêm người thực hiện').click()
  await page.getByRole('checkbox', { name: 'RM00956' }).click()
  await button(page, 'Xác nhận').click()
  await field(page, 'Nhập kết quả').fill('Ba khách hàng đăng ký')
  await page.getByRole('checkbox', { name: 'Đã hoàn thành' }).click()
  await expect(description).not.toBeEditable()

  await page.route('**/events/update/sme', route => route.fulfill({ json: { error: 'Hệ thống bận' } }))
  await button(page, 'Lưu').click()
  await expect(page.getByText('Hệ thống bận')).toBeVisible()
  await closeMessage(page)
  const sent = await accept(page, 'update/sme')
  await button(page, 'Lưu').click()
  const { location, start, end, level, code, name, id } = stored
  const kept = { location, start, end, level, code, name, id, description: stored.description }
  expect(await sent()).toEqual({
    ...kept,
    isUpdateTime: false,
    result: 'Ba khách hàng đăng ký',
    repeat: '0',
    status: 'DONE',
    comment: '',
    scope: 'VIEW',
    rsId: rsIdOf('Quản lý KH 360'),
    hrsCodeAssigns: ['1', expect.any(String)],
  })
  await expect(page.getByText('Cập nhật lịch thành công')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
})

/** What it gives lets a push message about an event come, and taps it. */
const pushOf = async (page: Page) => {
  const push = await pushTo(page)
  return async (pushed: object) => {
    await page.route('**/findById/72?*', route => route.fulfill({ json: { ...event, ...pushed } }))
    await push('Sắp đến hạn', {
      notifyType: 'CALENDAR_DUE_DATE_EVENT',
      calendarId: '72',
      createdBy: 'ha.nt',
    })
  }
}

test('what was typed for one event is not saved with the one that push messages open over it', async ({
  page,
}) => {
  const push = await pushOf(page)
  await openEvent(page, event)
  const result = field(page, 'Nhập kết quả')
  await result.fill('Ba khách hàng đăng ký')
  await page.getByRole('checkbox', { name: 'Đã hoàn thành' }).click()

  const pushed = { id: 72, description: 'Gọi lại khách hàng', status: 'NEW' }
  await push(pushed)
  await expect(field(page, 'Nhập mô tả')).toHaveValue(pushed.description)
  const sent = await accept(page, 'update/sme')
  await button(page, 'Lưu').click()
  expect(await sent()).toMatchObject({ ...pushed, result: '' })
  await expect(result).toHaveValue('Ba khách hàng đăng ký')

  await push(pushed)
  await expect(field(page, 'Nhập mô tả')).toHaveValue(pushed.description)
  await expect(result).toHaveValue('')
})

test('a new activity keeps what was typed while the event of a push message is open over it', async ({
  page,
}) => {
  const push = await pushOf(page)
  await open(page, '/CreateCalendar')
  const description = field(page, 'Nhập mô tả')
  await description.fill('Thăm kho')
  await push({ id: 72, description: 'Gọi lại khách hàng' })
  await expect(description.last()).toHaveValue('Gọi lại khách hàng')
  await button(page, 'Đóng').last().click()
  await expect(description).toHaveValue('Thăm kho')
})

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
      await open(page, '/CreateTodoEvent')
      await field(page, 'Tiêu đề').fill('Gửi biểu phí')
      await field(page, 'Nội dung').fill('Cả phí chuyển tiền')
    },
    address: '**/activity/v1.0/to-do',
    save: 'Tạo việc cần làm',
    done: 'Tạo việc cần làm thành công',
  },
]
for (const { form, begin, address, save, done } of saves) {
  test(`Saving ${form} while a push message shows another event closes only the saved form`, async ({
    page,
  }) => {
    const push = await pushOf(page)
    await begin(page)
    await page.route(address, route => route.fulfill({ json: {} }))
    const answer = await hold(page, address)
    await button(page, save).click()

    await push({ id: 72, description: 'Gọi lại khách hàng' })
    await expect(field(page, 'Nhập mô tả').last()).toHaveValue('Gọi lại khách hàng')
    const result = field(page, 'Nhập kết quả').last()
    await result.fill('Hẹn lại tuần sau')
    answer()
    await expect(page.getByText(done)).toBeVisible()
    await expect(result).toHaveValue('Hẹn lại tuần sau')
    await button(page, 'Đóng').click()
    await expect(page.getByRole('dialog')).toBeHidden()
  })
}

test('the refusal of one job is not sent for the one that a push message opens over it', async ({ page }) => {
  const push = await pushOf(page)
  await openEvent(page, { ...event, status: 'WAIT' })
  await button(page, 'Từ chối').click()
  await field(page, 'Nhập lý do từ chối').fill('Trùng lịch')

  await push({ id: 72, status: 'WAIT' })
  const sent = await accept(page, 'reply/sme')
  await button(page, 'Đồng ý').click()
  const { id, status, reason } = await sent()
  expect({ id, status, reason }).toEqual({ id: 72, status: 'NEW' })
})

test('whoever did not make an event only comments on it', async ({ page }) => {
  const listed = { ...event, createdBy: 'lan.pt', status: 'DONE', result: 'Đã gửi hồ sơ' }
  // What is missing is not theirs to write.
  await openEvent(page, listed, { ...listed, description: '' })
  await expect(page.getByText('Đã gửi hồ sơ')).toBeVisible()
  await expect(field(page, 'Nhập mô tả')).not.toBeEditable()
  await expect(button(page, 'Xoá')).toBeHidden()
  await field(page, 'Nhập nhận xét').fill('Tốt')
  const sent = await accept(page, 'update/sme')
  await button(page, 'Lưu').click()
  expect(await sent()).toMatchObject({ comment: 'Tốt', status: 'DONE', level: 'LOW', name: 'Hội thảo' })
})

test('a job stays locked though only the list tells of its assignment', async ({ page }) => {
  const stored = { ...event, description: 'Việc được giao', level: '' }
  await openEvent(page, { ...event, idEventAssign: 'job' }, stored)
  await expect(field(page, 'Nhập mô tả')).toHaveValue(stored.description)
  await expect(field(page, 'Nhập mô tả')).not.toBeEditable()
  await expect(button(page, 'Xoá')).toBeDisabled()
  const sent = await accept(page, 'update/sme')
  await button(page, 'Lưu').click()
  expect(await sent()).toMatchObject({ level: 'MEDIUM' })
})

test('one day of a series is deleted alone', async ({ page }) => {
  const { id, ...day } = { ...event, idRoot: 'series', repeat: 1 }
  await openEvent(page, day)
  await button(page, 'Chỉ một lịch').click()
  await expect(page.getByRole('button', { name: 'Ngày bắt đầu' })).toBeDisabled()
  await button(page, 'Xoá').click()
  const sent = await accept(page, 'delete/one/record/sme')
  await button(page, 'Có').click()
  expect(await sent()).toEqual({ idRoot: 'series', start: day.start, end: day.end })
  await expect(page.getByText('Xoá lịch thành công')).toBeVisible()
})

test('a job is refused with a reason, and answered with its whole time', async ({ page }) => {
  const job = { ...event, status: 'WAIT', idEventAssign: 'job', end: at(50) }
  await openEvent(page, job, null)
  await closeMessage(page)
  await button(page, 'Từ chối').click()
  await button(page, 'Gửi').click()
  await field(page, 'Nhập lý do từ chối').fill('Trùng lịch ')
  const sent = await accept(page, 'reply/sme')
  await button(page, 'Gửi').click()
  const { userHrsCode, ...asked } = job
  expect(await sent()).toEqual({ ...asked, status: 'REJECT', reason: 'Trùng lịch ', repeat: '0' })
  await expect(page.getByText('Từ chối thành công')).toBeVisible()
})

test('a to-do that is being written outlives its screen', async ({ page }) => {
  const TODO = '**/activity/v1.0/to-do'
  await open(page, '/CreateTodoEvent', 'manh.td')
  await button(page, 'Tạo việc cần làm').click()
  await expect(page.getByText('Bạn phải nhập tiêu đề')).toBeVisible()
  await expect(page.getByText('Nội dung không được để trống')).toBeVisible()
  await field(page, 'Tiêu đề').fill('Gửi biểu phí')
  await field(page, 'Nội dung').fill('Cả phí chuyển tiền')
  // Left by the back key, the form keeps what was typed, but not its time.
  await page.keyboard.press('Escape')
  await page.clock.setFixedTime(at(0, 10))
  await button(page, 'Việc cần làm').click()
  await button(page, 'Tạo việc cần làm').click()
  await page.getByRole('radio', { name: 'Thấp' }).click()
  const created = page.waitForRequest(TODO)
  await button(page, 'Tạo việc cần làm').last().click()
  const todo = {
    assign: [expect.any(String)],
    contents: [],
    followUp: [],
    createdAt: at(0, 10),
    dueDate: at(0, 10),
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

test('a to-do that is on its way can be closed, and leaves the next one alone', async ({ page }) => {
  await open(page, '/CreateTodoEvent', 'manh.td')
  const release = await hold(page, '**/activity/v1.0/to-do')
  await field(page, 'Tiêu đề').fill('Gọi kế toán')
  await field(page, 'Nội dung').fill('Hỏi báo cáo quý')
  await button(page, 'Tạo việc cần làm').click()
  await button(page, 'Đóng').click()
  await button(page, 'Việc cần làm').click()
  await button(page, 'Tạo việc cần làm').click()
  await field(page, 'Tiêu đề').fill('Việc sau')
  release()
  await expect(page.getByText('Tạo việc cần làm thành công')).toBeVisible()
  await expect(field(page, 'Tiêu đề')).toHaveValue('Việc sau')
})

test('a to-do is changed or deleted before it begins', async ({ page }) => {
  const todo = {
    id: '7/8',
    subject: 'Họp',
    description: 'Phòng 3',
    createdAt: at(2),
    dueDate: at(3),
    level: 'LOW',
  }
  await page.route('**/assignsTask?*', route =>
    route.fulfill({ json: { content: [{ ...todo, refStatus: 'NEW', type: 'TD' }] } }),
  )
  // The panel lists the day's events too, and draws only what fits.
  await page.route('**/events/findAll/cbql', route => route.fulfill({ json: { content: [], totalPages: 0 } }))
  await open(page, '/', 'manh.td')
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
  await pick(page, 'Ngày bắt đầu', 14)
  await page.route('**/to-do', route => route.fulfill({ json: {} }))
  const changed = page.waitForRequest('**/to-do')
  await button(page, 'Cập nhật việc cần làm').click()
  expect((await changed).postDataJSON()).toMatchObject({ ...todo, createdAt: at(5), dueDate: at(5) })
  await expect(page.getByText('Cập nhật việc cần làm thành công')).toBeVisible()

  await page.clock.setFixedTime(NOW + 30_000)
  await update()
  await pick(page, 'Ngày kết thúc', 9)
  await button(page, 'Xoá việc cần làm').click()
  const deleted = page.waitForRequest('**/to-do/7%2F8')
  await button(page, 'Xoá').click()
  expect((await deleted).method()).toBe('DELETE')
})
