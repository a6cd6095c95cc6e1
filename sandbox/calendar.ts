/**
 * The calendars of all RMs, some weeks back and ahead, and everybody's to-dos. A job that a manager assigns
 * stands in the calendars of both: the assignee's copy names the manager's event in `idEventAssign` and counts
 * as made by the assignee, who answers it. A series is one event with `repeat`; its days are made when asked for.
 */
import dayjs from 'dayjs'
import { logActivity } from './activity'
import { customers, RICH } from './companies'
import { page, refuse, type Sandbox } from './kit'
import { notify } from './notifications'
import { seeded } from './random'
import { type Person, people, peopleOf } from './staff'

type Event = {
  id: string
  /** In whose calendar it stands. */
  owner: Person
  createdBy: string
  code: string
  name: string
  description: string
  location: string
  start: string
  end: string
  level: string
  status: string
  /** 0 once, 1 every day, 2 every week, 3 every month. */
  repeat: number
  result?: string
  comment?: string
  reason?: string
  idEventAssign?: string
  /** The series that this day was taken out of; `left` are the days that a series has lost. */
  idRoot?: string
  left?: string[]
  updatedDate?: string
  leadCode?: string | null
  leadName?: string | null
  customerCode?: string | null
  customerName?: string | null
}

type Todo = {
  id: string
  hrsCode: string
  subject: string
  description: string
  createdAt: string
  dueDate: string
  level: string
  refStatus: string
  updatedAt: string
  type: 'TD'
}

type Draft = Pick<Event, 'code' | 'name' | 'start' | 'end'> & Partial<Event> & { hrsCodeAssigns?: string[] }

const random = seeded('calendar')
let events: Event[] = []
let todos: Todo[] = []

/** Texts as the services write them, without milliseconds. */
const instant = (date: string | Date | dayjs.Dayjs) => `${dayjs(date).toISOString().slice(0, 19)}Z`

function put(owner: Person, draft: Draft) {
  const { hrsCodeAssigns, ...fields } = draft
  const event: Event = {
    id: random.uuid(),
    owner,
    createdBy: owner.username,
    description: '',
    location: '',
    level: 'MEDIUM',
    status: 'NEW',
    repeat: 0,
    ...fields,
    start: instant(draft.start),
    end: instant(draft.end),
  }
  events.push(event)
  return event
}

/** Gives an event to exactly these people besides its owner. Whoever gets it now has yet to answer. */
function assign(event: Event, hrsCodes: string[]) {
  const isJob = ({ idEventAssign }: Event) => idEventAssign === event.id
  events = events.filter(copy => !isJob(copy) || hrsCodes.includes(copy.owner.hrsCode))
  const held = [event, ...events.filter(isJob)].map(({ owner }) => owner.hrsCode)
  for (const person of people) {
    if (!hrsCodes.includes(person.hrsCode) || held.includes(person.hrsCode)) continue
    const { id, owner, createdBy, ...fields } = event
    const job = put(person, { ...fields, status: 'WAIT', idEventAssign: id })
    tell(person, 'ASSIGN', `${owner.fullName} giao cho bạn: ${event.description}. `, job)
  }
}

/** The application reads the event, and of a series its day, from the end of the text. */
function tell(person: Person, kind: string, text: string, event: Event) {
  const { id, start, end } = event
  const day = isSeries(event) ? ` startTime:${start} endTime:${end}` : ''
  notify(person.username, {
    notificationType: `NOTIFICATION_CALENDAR_${kind}${day && '_LOOP'}`,
    title: 'Lịch làm việc',
    content: `${text}idCalendar:${id}${day}`,
  })
}

function findEvent(id: string | undefined) {
  return events.find(event => event.id === id) ?? refuse('Không tìm thấy lịch', 404)
}

/** Everybody else who has the same job. */
function othersOf({ id, idEventAssign }: Event) {
  const job = idEventAssign ?? id
  return events
    .filter(other => other.idEventAssign === job && other.id !== id)
    .map(({ owner, status, reason }) => ({
      status,
      reason,
      userCode: owner.code,
      fullNameUser: owner.fullName,
      userHrsCode: owner.hrsCode,
    }))
}

function answerOf(event: Event) {
  const { owner, left, ...fields } = event
  return {
    ...fields,
    type: 'CALENDAR',
    userCode: owner.code,
    fullNameUser: owner.fullName,
    userHrsCode: owner.hrsCode,
    listEventAssigns: othersOf(event),
  }
}

const dayOf = (date: string) => dayjs(date).add(7, 'hour').toISOString().slice(0, 10)
const steps = ['day', 'day', 'week', 'month'] as const
const isSeries = ({ repeat, idRoot }: Event) => repeat > 0 && !idRoot

/** An event between two moments: itself or, of a series, each of its days, which have no id and end up done. */
function between(event: Event, from: string, to: string) {
  const answer = answerOf(event)
  const length = dayjs(event.end).diff(event.start)
  const found: (Omit<typeof answer, 'id'> & { id?: string })[] = []
  for (let count = 0; count === 0 || isSeries(event); count++) {
    const start = dayjs(event.start).add(count, steps[event.repeat])
    const end = start.add(length)
    if (start.isAfter(to)) break
    if (end.isBefore(from) || event.left?.includes(dayOf(start.toISOString()))) continue
    const status = event.status === 'NEW' && end.isBefore(dayjs()) ? 'DONE' : event.status
    const day = { start: instant(start), end: instant(end), status }
    found.push(isSeries(event) ? { ...answer, ...day, id: undefined, idRoot: event.id } : answer)
  }
  return found
}

const isPast = ({ end }: { end: string }) => dayjs(end).isBefore(dayjs())
const isOpen = ({ status }: { status: string }) => !['DONE', 'WAIT', 'REJECT'].includes(status)

/** By the code of a status in the list's request. */
const statuses: ((event: { status: string; end: string }) => boolean)[] = [
  () => true,
  event => isOpen(event) && !isPast(event),
  ({ status }) => status === 'DONE',
  event => isOpen(event) && isPast(event),
  ({ status }) => status === 'WAIT',
]

type Naming = { id?: string; idRoot?: string; start?: string; end?: string }

/** One day of a series as an event of its own, for which the series loses the day. */
function takeOut({ id, idRoot, start = '', end = '' }: Naming) {
  if (id) return findEvent(id)
  const series = findEvent(idRoot)
  series.left = [...(series.left ?? []), dayOf(start)]
  const { id: _, left, ...fields } = series
  return put(series.owner, { ...fields, start, end, idRoot: series.id })
}

type Change = Naming & Pick<Event, 'description' | 'location' | 'level' | 'result' | 'comment'> & Draft
type ChangeBody = Omit<Change, 'repeat'> & { repeat: string; isUpdateTime: boolean }

/** Whoever did not make the event can only comment on it. */
function change(event: Event, by: Person, body: ChangeBody) {
  event.comment = body.comment
  if (event.createdBy !== by.username) return
  const { description, location, level, result, code, name, status = event.status } = body
  if (status === 'DONE' && event.status !== 'DONE') event.updatedDate = instant(new Date())
  Object.assign(event, { description, location, level, result, code, name, status })
  event.repeat = Number(body.repeat)
  if (body.isUpdateTime) {
    // A series keeps its first day and takes the new time of day.
    const days = isSeries(event) ? dayjs(dayOf(body.start)).diff(dayOf(event.start), 'day') : 0
    event.start = instant(dayjs(body.start).subtract(days, 'day'))
    event.end = instant(dayjs(body.end).subtract(days, 'day'))
  }
  if (!event.idEventAssign) assign(event, body.hrsCodeAssigns ?? [])
}

function remove(event: Event, by: Person) {
  if (event.createdBy !== by.username) refuse('Bạn không có quyền xoá lịch này')
  events = events.filter(({ id, idRoot, idEventAssign }) => ![id, idRoot, idEventAssign].includes(event.id))
}

type Reply = Naming & { status: string; reason?: string }

/** A job that cannot be answered is told of in an answer that is a success by its status. */
function reply(job: Event, by: Person, { status, reason }: Reply) {
  if (job.owner !== by) return { error: 'Công việc này không được giao cho bạn' }
  if (job.status !== 'WAIT') return { error: 'Công việc này đã được phản hồi' }
  Object.assign(job, { status, reason })
  const source = events.find(({ id }) => id === job.idEventAssign)
  const answer = status === 'REJECT' ? 'đã từ chối' : 'đã nhận'
  if (source) tell(source.owner, 'ASSIGN_REPLY', `${by.fullName} ${answer}: ${job.description}. `, source)
  return {}
}

export function addCalendar(app: Sandbox) {
  app.post('/activity/v1.0/events/findAll/cbql', async c => {
    type Search = { hrsCode: string[]; code?: string; status: number; startDate: string; endDate: string }
    const body = await c.req.json<Search & { pageNumber: number; pageSize: number }>()
    const { hrsCode, code, status, startDate, endDate } = body
    if (startDate < '2020') refuse('Chỉ tra cứu được lịch từ năm 2020')
    const seen = peopleOf(c.var.user).filter(person => person.code)
    const rms =
      hrsCode.length > 0
        ? [...new Set([c.var.user, ...seen])].filter(rm => hrsCode.includes(rm.hrsCode))
        : seen
    const found = page(rms, body.pageNumber, body.pageSize)
    const rows = found.content.map(rm => ({
      id: rm.hrsCode,
      rmCode: rm.code,
      rmName: rm.fullName,
      listEvent: events
        .filter(event => event.owner === rm && (!code || event.code === code))
        .flatMap(event => between(event, startDate, endDate))
        .filter(event => statuses[status]?.(event)),
    }))
    return c.json({ ...found, content: rows })
  })

  app.post('/activity/v1.0/events/create/sme', async c => {
    const drafts = await c.req.json<(Draft & { rsId?: string; scope?: string })[]>()
    if (drafts.some(({ start }) => dayjs(start).diff(dayjs(), 'day') > 366)) {
      return c.json({ error: 'Chỉ được lập lịch trước tối đa 1 năm' })
    }
    for (const { rsId, scope, ...draft } of drafts) {
      const event = put(c.var.user, draft)
      assign(event, draft.hrsCodeAssigns ?? [])
      const { customerCode, leadCode, start, end, description } = event
      if (!customerCode && !leadCode) continue
      const entry = { type: 'CALENDAR', content: description, calStartDate: start, calEndDate: end }
      logActivity({ customerCode: customerCode ?? '', leadCode: leadCode ?? '' }, c.var.user, entry)
    }
    return c.json({})
  })

  app.get('/activity/v1.0/events/findById/:id', c => c.json(answerOf(findEvent(c.req.param('id')))))

  app.post('/activity/v1.0/events/findByIdEventLoop', async c => {
    const { idRoot, startDate, endDate } = await c.req.json<Record<string, string>>()
    const series = findEvent(idRoot)
    const day = between(series, startDate ?? '', endDate ?? '')[0] ?? refuse('Không tìm thấy lịch', 404)
    return c.json({ ...day, branchCode: series.owner.branch })
  })

  app.post('/activity/v1.0/events/update/sme', async c => {
    const body = await c.req.json<ChangeBody>()
    change(findEvent(body.idRoot ?? body.id), c.var.user, body)
    return c.json({})
  })

  app.post('/activity/v1.0/events/update/one/record/sme', async c => {
    const body = await c.req.json<ChangeBody>()
    change(takeOut(body), c.var.user, body)
    return c.json({})
  })

  app.post('/activity/v1.0/events/delete/sme', async c => {
    const { id, idRoot } = await c.req.json<Naming>()
    remove(findEvent(idRoot ?? id), c.var.user)
    return c.json({})
  })

  app.post('/activity/v1.0/events/delete/one/record/sme', async c => {
    remove(takeOut(await c.req.json<Naming>()), c.var.user)
    return c.json({})
  })

  app.post('/activity/v1.0/events/reply/sme', async c => {
    const body = await c.req.json<Reply>()
    return c.json(reply(findEvent(body.idRoot || body.id), c.var.user, body))
  })

  app.post('/activity/v1.0/events/reply/one/record/sme', async c => {
    const body = await c.req.json<Reply>()
    return c.json(reply(takeOut(body), c.var.user, body))
  })

  app.post('/activity/v1.0/events/update/repeat/notification', c => c.json({}))

  app.get('/activity/v1.0/events/completeApp/:id', c => {
    const event = findEvent(c.req.param('id'))
    if (event.createdBy !== c.var.user.username) refuse('Bạn không có quyền hoàn thành lịch này')
    Object.assign(event, { status: 'DONE', updatedDate: instant(new Date()) })
    return c.json({})
  })

  app.delete('/activity/v1.0/events/:id', c => {
    remove(findEvent(c.req.param('id')), c.var.user)
    return c.json({})
  })

  addTodos(app)
}

function addTodos(app: Sandbox) {
  const findTodo = (id: string, { hrsCode }: Person) =>
    todos.find(todo => todo.id === id && todo.hrsCode === hrsCode) ?? refuse('Không tìm thấy việc cần làm')
  type Body = Omit<Todo, 'hrsCode'> & { assign: string[] }

  app.get('/rm-relationship/v1.0/graph-relationship/assignsTask', c => {
    const own = todos.filter(({ hrsCode }) => hrsCode === c.var.user.hrsCode)
    return c.json(
      page(
        own.map(({ hrsCode, ...todo }) => todo),
        c.req.query('page'),
        50,
      ),
    )
  })

  app.post('/activity/v1.0/to-do', async c => {
    const { assign, subject, description, createdAt, dueDate, level } = await c.req.json<Body>()
    putTodo(assign[0] || c.var.user.hrsCode, { subject, description, createdAt, dueDate, level })
    return c.json({})
  })

  app.put('/activity/v1.0/to-do', async c => {
    const { id, subject, description, createdAt, dueDate, level } = await c.req.json<Body>()
    Object.assign(findTodo(id, c.var.user), { subject, description, createdAt, dueDate, level })
    return c.json({})
  })

  app.post('/activity/v1.0/to-do/complete', async c => {
    const { id } = await c.req.json<Body>()
    Object.assign(findTodo(id, c.var.user), { refStatus: 'DONE', updatedAt: instant(new Date()) })
    return c.json({})
  })

  app.delete('/activity/v1.0/to-do/:id', c => {
    const todo = findTodo(c.req.param('id'), c.var.user)
    todos = todos.filter(other => other !== todo)
    return c.json({})
  })
}

type TodoDraft = Pick<Todo, 'subject' | 'createdAt' | 'dueDate'> & Partial<Todo>

function putTodo(hrsCode: string, draft: TodoDraft) {
  const updatedAt = instant(new Date())
  const id = random.uuid()
  todos.push({
    id,
    hrsCode,
    description: '',
    level: 'MEDIUM',
    refStatus: 'NEW',
    updatedAt,
    type: 'TD',
    ...draft,
  })
}

/** A moment in Viet Nam, days from today. */
const at = (days: number, time: string) =>
  instant(`${dayjs(dayOf(dayjs().toISOString())).add(days, 'day').format('YYYY-MM-DD')}T${time}:00+07:00`)

const kinds = { MEETING: 'Gặp khách hàng', COACHING: 'Coaching', CALL: 'Gọi điện', INTERNAL: 'Họp nội bộ' }
const kind = (code: keyof typeof kinds) => ({ code, name: kinds[code] })

const plans: Record<keyof typeof kinds, string[]> = {
  MEETING: [
    'Trao đổi phương án vay vốn lưu động',
    'Ký phụ lục hợp đồng tín dụng',
    'Thăm nhà máy, xem kho hàng',
  ],
  CALL: ['Nhắc lịch trả nợ gốc', 'Giới thiệu gói tài khoản doanh nghiệp', 'Hỏi hồ sơ còn thiếu'],
  COACHING: ['Rà soát danh mục khách hàng tháng này'],
  INTERNAL: ['Họp giao ban phòng', 'Thống nhất hồ sơ trình phê duyệt'],
}

/** What fills the working days of an RM. */
function fill(rm: Person, most: number) {
  const own = customers.filter(customer => customer.rm === rm.code).slice(0, 12)
  for (let days = -28; days <= 28; days++) {
    if ([0, 6].includes(dayjs(at(days, '12:00')).day())) continue
    for (let count = random.number(0, most); count > 0; count--) {
      const code = random.pick(['MEETING', 'MEETING', 'CALL', 'CALL', 'INTERNAL'] as const)
      const customer = code !== 'INTERNAL' && own.length > 0 ? random.pick(own) : undefined
      const start = dayjs(at(days, `${random.number(10, 16)}:${random.pick(['00', '15', '30'])}`))
      const isDone = days < 0 && random.chance(80)
      put(rm, {
        ...kind(code),
        start: instant(start),
        end: instant(start.add(random.pick([15, 30, 60, 90]), 'minute')),
        description: random.pick(plans[code]),
        location: code === 'MEETING' ? (customer?.address ?? '') : '',
        level: random.chance(25) ? 'HIGH' : 'MEDIUM',
        status: isDone ? 'DONE' : 'NEW',
        updatedDate: isDone ? instant(start.add(2, 'hour')) : undefined,
        customerCode: customer?.code,
        customerName: customer?.name,
      })
    }
  }
}

function personOf(username: string) {
  const person = people.find(person => person.username === username)
  if (!person) throw new Error(`${username} does not work here`)
  return person
}

const ha = personOf('ha.nt')
const lan = personOf('lan.pt')
const manh = personOf('manh.td')

for (const person of people) if (person.code) fill(person, person === ha ? 2 : 3)

const rich = customers.find(({ code }) => code === RICH)
put(ha, {
  ...kind('MEETING'),
  start: at(0, '08:30'),
  end: at(0, '09:30'),
  description:
    'Bàn hạn mức vốn lưu động 2027 với giám đốc và kế toán trưởng, mang theo bảng tính phương án vay.',
  location: rich?.address,
  level: 'HIGH',
  status: 'DONE',
  result: 'Khách hàng đồng ý, gửi hồ sơ trong tuần',
  comment: 'Nhớ chào thêm bảo lãnh dự thầu',
  updatedDate: instant(dayjs().subtract(1, 'hour')),
  customerCode: rich?.code,
  customerName: rich?.name,
})
put(ha, {
  ...kind('CALL'),
  start: instant(dayjs().subtract(20, 'minute')),
  end: instant(dayjs().add(70, 'minute')),
  description: 'Gọi nhóm khách hàng sắp hết hạn mức',
})
put(ha, {
  ...kind('INTERNAL'),
  start: at(3, '13:30'),
  end: at(5, '11:30'),
  description: 'Đào tạo sản phẩm tài trợ thương mại',
  location: 'Trung tâm đào tạo, Hà Nội',
})
put(ha, {
  ...kind('INTERNAL'),
  start: at(-20, '08:00'),
  end: at(-20, '08:15'),
  description: 'Họp đầu ngày',
  repeat: 1,
})
put(ha, {
  ...kind('COACHING'),
  start: at(-21, '16:30'),
  end: at(-21, '17:15'),
  description: 'Rà soát kế hoạch tuần',
  repeat: 2,
})

/** Jobs from the manager: one that waits for everybody's answer, one that ha.nt has refused. */
const visit = put(lan, {
  ...kind('MEETING'),
  start: at(1, '14:00'),
  end: at(1, '15:30'),
  description: 'Cùng thăm khách hàng trọng điểm của chi nhánh',
  level: 'HIGH',
})
assign(visit, [ha.hrsCode, manh.hrsCode])
const report = put(lan, {
  ...kind('INTERNAL'),
  start: at(-1, '15:00'),
  end: at(-1, '16:00'),
  description: 'Báo cáo khách hàng có nợ quá hạn',
})
assign(report, [ha.hrsCode, manh.hrsCode])
for (const job of events.filter(({ idEventAssign }) => idEventAssign === report.id)) {
  if (job.owner === ha) Object.assign(job, { status: 'REJECT', reason: 'Trùng lịch ký hợp đồng' })
  else job.status = 'NEW'
}

for (const { hrsCode } of [ha, lan]) {
  const todo = (subject: string, days: number, more?: Partial<Todo>) =>
    putTodo(hrsCode, { subject, createdAt: at(days, '09:00'), dueDate: at(days + 2, '17:00'), ...more })
  todo('Hoàn thiện tờ trình cấp hạn mức', -1, {
    level: 'HIGH',
    description: 'Bổ sung báo cáo tài chính quý 3 và phương án kinh doanh của khách hàng',
  })
  todo('Gửi biểu phí chuyển tiền quốc tế', -3)
  todo('Chuẩn bị tài liệu họp giao ban', 0, {
    createdAt: at(0, '23:50'),
    dueDate: at(1, '08:00'),
    level: 'LOW',
  })
  todo('Đối chiếu danh sách khách hàng ngủ đông', -2, { refStatus: 'DONE' })
  todo('Rà soát hồ sơ tài sản bảo đảm', -9)
}
