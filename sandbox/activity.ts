/*
 * Keeps an activity log for each customer or lead in memory and serves it to the app. A log is
 * filled with sample activities when it is first needed, whether for reading or for adding an
 * entry. From then on, the same array is used, so new entries and edited notes last until the
 * sandbox stops. Logs are ordered from latest to earliest without sorting, so code that adds
 * entries must keep that order.
 */
import dayjs from 'dayjs'
import { type Company, findCompany, ODD, RICH, randomFor, SPARSE } from './companies'
import { corpContactsOf } from './customer360'
import { paginate, reject, type Sandbox } from './helpers'
import { type Person, people, unitName } from './staff'

/** The customer or lead that an activity belongs to. */
type Owner = { customerCode?: string; leadCode?: string }

type Entry = {
  /** "CALL", "SMS", "EMAIL", "CALENDAR" or "NOTE" */
  type: string
  content?: string
  /**
   * Sample activities have these two dates only if their type is "CALENDAR".
   */
  calStartDate?: string
  calEndDate?: string
}

type Activity = Entry & Owner & { id: string; createdDate: string; createdBy: string; rmBranchName: string }

/**
 * Keyed by customer code or lead code. The arrays are changed in place and must not be replaced by
 * copies.
 */
const logs = new Map<string, Activity[]>()
/**
 * Shared by all logs, so that an id is unique across them. The first activity gets "90001".
 */
let lastId = 90_000

function createActivity(owner: Owner, by: Person | undefined, entry: Entry, createdDate: string): Activity {
  const { username = '', branch = '' } = by ?? {}
  const { customerCode, leadCode } = owner
  // Copies just one code, and the customer code wins. `owner` often comes from a request and can
  // hold further fields, which must not end up in the activity.
  const whose = customerCode ? { customerCode } : { leadCode }
  return {
    id: String(++lastId),
    ...whose,
    ...entry,
    createdDate,
    createdBy: username,
    rmBranchName: unitName(branch),
  }
}

/**
 * The latest activities of the customer `RICH`. `days` counts back from today. `username` defaults to the
 * customer's RM.
 */
const latestActivities: [days: number, time: string, type: string, content?: string, username?: string][] = [
  [0, '09:12', 'CALL', 'Đồng ý gặp để bàn hạn mức vốn lưu động 2027.'],
  [4, '14:00', 'CALENDAR', 'Thăm nhà máy, xem kho thành phẩm.'],
  [8, '16:45', 'EMAIL', 'Gửi danh mục hồ sơ cần bổ sung.'],
  [11, '10:05', 'NOTE', 'Kế toán trưởng nghỉ phép đến hết tháng.', 'manh.td'],
  [15, '08:30', 'SMS'],
  [22, '15:20', 'CALL'],
]

/**
 * The keys are also the types that random activities can have. An empty text stands for an
 * activity without a comment.
 */
const sampleTexts: Record<string, string[]> = {
  CALL: ['', 'Khách hàng bận, hẹn gọi lại tuần sau.', 'Đã tư vấn gói tài khoản và bảo lãnh dự thầu.'],
  SMS: ['', 'Nhắc lịch trả nợ gốc.'],
  EMAIL: ['', 'Gửi biểu phí chuyển tiền quốc tế.', 'Gửi bảng tính phương án vay.'],
  CALENDAR: ['Gặp giám đốc bàn kế hoạch năm.', 'Đến ký phụ lục hợp đồng.'],
  NOTE: ['Đang mở thêm xưởng, có nhu cầu vay trung hạn.', 'Quan tâm lãi suất tiền gửi có kỳ hạn.'],
}

/**
 * Returns `time` on the day that was `days` days ago. Before 09:15, yesterday counts as today, so that the
 * sample activity at 09:12 is never in the future.
 */
function timeInPast(days: number, time: string) {
  // Adds 7 hours for Vietnamese time and takes off 9.25. At 09:00 in Vietnam (02:00 UTC), the
  // result is 23:45 on the day before, so yesterday counts as today; at 09:15 it is exactly
  // midnight of the current day.
  const today = new Date(Date.now() + (7 - 9.25) * 3_600_000).toISOString().slice(0, 10)
  return new Date(`${dayjs(today).subtract(days, 'day').format('YYYY-MM-DD')}T${time}:00+07:00`)
}

function generateActivities(company: Company, owner: Owner): Activity[] {
  const random = randomFor(company, 'activities')
  // Staff without a code are skipped, because a company with an empty `rm` would otherwise match
  // them.
  const rm = people.find(({ code }) => code !== '' && code === company.rm)
  // Copied because the loop below appends to it. For `RICH`, the 6 fixed activities are followed
  // by 42 random ones.
  const past = company.code === RICH ? [...latestActivities] : []
  const count = company.code === RICH ? 48 : random.number(0, 12)
  let days = past.at(-1)?.[0] ?? 0
  while (past.length < count) {
    // Goes back at least one day each time, starting from the oldest fixed activity. This keeps
    // the log in order and random activities out of the current day.
    days += random.number(1, 9)
    const type = random.pick(Object.keys(sampleTexts))
    past.push([
      days,
      `${random.number(10, 17)}:${random.number(10, 59)}`,
      type,
      random.pick(sampleTexts[type] ?? ['']),
    ])
  }
  return past.map(([days, time, type, content, username]) => {
    // Most entries name no user and fall back to the RM. If there is no RM either,
    // `createActivity` leaves the author empty.
    const by = people.find(person => person.username === username) ?? rm
    const start = timeInPast(days, time)
    const end = new Date(start.getTime() + 90 * 60_000)
    // For other types this is false, and spreading false adds no fields. An appointment lasts 90
    // minutes: 14:00 to 15:30.
    const appointment = type === 'CALENDAR' && {
      calStartDate: start.toISOString(),
      calEndDate: end.toISOString(),
    }
    return createActivity(owner, by, { type, content, ...appointment }, start.toISOString())
  })
}

/** Returns the activity log of a customer or lead, latest first. */
function logOf(owner: Owner) {
  const code = owner.customerCode || owner.leadCode || ''
  const company = findCompany(code, 'code')
  // An existing log is kept even if it is empty. `SPARSE` and unknown codes start without
  // activities.
  const log = logs.get(code) ?? (company && code !== SPARSE ? generateActivities(company, owner) : [])
  logs.set(code, log)
  return log
}

export function logActivity(owner: Owner, by: Person, entry: Entry) {
  // `logOf` runs first, so a new log gets its samples before this entry. Adding at the front keeps
  // the latest entry first.
  logOf(owner).unshift(createActivity(owner, by, entry, new Date().toISOString()))
}

export function addActivity(app: Sandbox) {
  app.get('/customer-org/v1.0/customer-activity-log/find-all', c => {
    const { type, page: pageNumber, size, ...owner } = c.req.query()
    const log = logOf(owner).filter(entry => !type || entry.type === type)
    // Imitates an entry without id, date or author. It appears only for `ODD` and only without a
    // type filter, at the end of the log, and is never stored.
    const importedEntry = {
      id: null,
      type: 'VISIT',
      content: 'Chuyển từ hệ thống cũ.',
      createdDate: null,
      createdBy: null,
    }
    return c.json(
      paginate<object>(owner.customerCode === ODD && !type ? [...log, importedEntry] : log, pageNumber, size),
    )
  })

  app.post('/customer-org/v1.0/customer-activity-log/save', async c => {
    const { type, ...owner } = await c.req.json<Owner & { type: string }>()
    logActivity(owner, c.var.user, { type })
    return c.json({})
  })

  app.post('/customer-org/v1.0/customers/save-note', c => {
    const { content = '', logId, ...owner } = c.req.query()
    if (!logId) logActivity(owner, c.var.user, { type: 'NOTE', content })
    else {
      // Changes the stored entry itself, so the note keeps its place, date and author.
      const entry = logOf(owner).find(({ id }) => id === logId)
      if (!entry) reject('Không tìm thấy ghi chú')
      entry.content = content
    }
    return c.json({})
  })

  app.post('/customer-org/v1.0/leads/find-all-mail2', async c => {
    const { customerCode, leadCode } = await c.req.json<Owner>()
    const company = findCompany(customerCode || leadCode, 'code')
    const whose = customerCode ? { customerCode } : { leadCode }
    const contacts = company ? corpContactsOf(company.taxCode) : []
    // Repeats the requested code in each contact and renames `email` to `mail`. An unknown company
    // gives an empty list.
    return c.json(contacts.map(({ position, phone, email }) => ({ position, phone, mail: email, ...whose })))
  })
}
