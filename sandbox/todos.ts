import { paginate, reject, type Sandbox } from './helpers'
import { seeded } from './random'
import { type Person, people } from './staff'
import { daysFromToday, formatDateTime } from './times'

type Todo = {
  /** Some to-dos have a number as their id. */
  id: string | number
  hrsCode: string
  subject: string
  description: string | null
  createdAt: string
  dueDate: string
  level: string
  refStatus: string
  updatedAt: string
  type: 'TD'
}

const random = seeded('todos')
/**
 * Deleting assigns a new array, so read this variable afresh instead of keeping a reference to the
 * array.
 */
let todos: Todo[] = []

type TodoDraft = Pick<Todo, 'subject' | 'createdAt' | 'dueDate'> & Partial<Todo>

function addTodo(hrsCode: string, draft: TodoDraft) {
  const updatedAt = formatDateTime(new Date())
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

for (const { hrsCode } of people.slice(0, 2)) {
  // `days` counts from today to the creation date, and the deadline is two days after that: -1 is
  // due tomorrow, and -3 was due yesterday.
  const todo = (subject: string, days: number, more?: Partial<Todo>) =>
    addTodo(hrsCode, {
      subject,
      createdAt: daysFromToday(days, '09:00'),
      dueDate: daysFromToday(days + 2, '17:00'),
      ...more,
    })
  todo('Hoàn thiện tờ trình cấp hạn mức', -1, {
    level: 'HIGH',
    description: 'Bổ sung báo cáo tài chính quý 3 và phương án kinh doanh của khách hàng',
  })
  todo('Gửi biểu phí chuyển tiền quốc tế', -3)
  todo('Chuẩn bị tài liệu họp giao ban', 0, {
    createdAt: daysFromToday(0, '23:50'),
    dueDate: daysFromToday(1, '08:00'),
    level: 'LOW',
  })
  todo('Đối chiếu danh sách khách hàng ngủ đông', -2, { refStatus: 'DONE' })
  todo('Cập nhật thông tin người đại diện', -4, { id: Number(hrsCode), description: null })
  todo('Rà soát hồ sơ tài sản bảo đảm', -9)
}

export function addTodos(app: Sandbox) {
  // The comparison is strict, so the number 12 doesn't match the id "12". Another person's to-do
  // counts as not found.
  const findTodo = (id: Todo['id'] | undefined, { hrsCode }: Person) =>
    todos.find(todo => todo.id === id && todo.hrsCode === hrsCode) ?? reject('Không tìm thấy việc cần làm')
  type Body = Omit<Todo, 'hrsCode'> & { assign: string[] }

  app.get('/rm-relationship/v1.0/graph-relationship/assignsTask', c => {
    const own = todos.filter(({ hrsCode }) => hrsCode === c.var.user.hrsCode)
    return c.json(
      paginate(
        own.map(({ hrsCode, ...todo }) => todo),
        c.req.query('page'),
        50,
      ),
    )
  })

  app.post('/activity/v1.0/to-do', async c => {
    const { assign, subject, description, createdAt, dueDate, level } = await c.req.json<Body>()
    // The first assignee becomes the owner. With an empty `assign` list, it is the caller.
    addTodo(assign[0] || c.var.user.hrsCode, { subject, description, createdAt, dueDate, level })
    return c.json({})
  })

  app.put('/activity/v1.0/to-do', async c => {
    const { id, subject, description, createdAt, dueDate, level } = await c.req.json<Body>()
    Object.assign(findTodo(id, c.var.user), { subject, description, createdAt, dueDate, level })
    return c.json({})
  })

  app.post('/activity/v1.0/to-do/complete', async c => {
    const { id } = await c.req.json<Body>()
    Object.assign(findTodo(id, c.var.user), { refStatus: 'DONE', updatedAt: formatDateTime(new Date()) })
    return c.json({})
  })

  app.delete('/activity/v1.0/to-do/:id', c => {
    // The id in the path is text, but a stored id can be a number. Comparing both as text gives
    // the stored id, which `findTodo` then checks for ownership.
    const todo = findTodo(todos.find(({ id }) => `${id}` === c.req.param('id'))?.id, c.var.user)
    todos = todos.filter(other => other !== todo)
    return c.json({})
  })
}
