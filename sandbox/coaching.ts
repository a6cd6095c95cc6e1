/*
 * Serves coaching suggestions and plans for RMs. Plans are generated once, when the module loads,
 * and stay in the shared `plans` array: the GET routes filter it, and the POST route changes its
 * entries in place, so later reads return the saved targets and notes. Suggestions aren't stored
 * but made again for each request, from a seed that keeps them the same.
 */
import dayjs from 'dayjs'
import { reject, type Sandbox } from './helpers'
import { seeded } from './random'
import { type Person, people, unitName, visiblePeople } from './staff'

/**
 * Both generators take topics from the front with `slice`, so the order here decides which topics
 * show up first.
 */
const topics = [
  { code: 'GIAI_NGAN', name: 'Doanh số giải ngân', module: 'Kỹ năng thẩm định nhu cầu vốn' },
  { code: 'HDV', name: 'Huy động vốn bình quân', module: 'Bán chéo gói tài khoản và tiền gửi' },
  { code: 'THU_DV', name: 'Thu dịch vụ', module: 'Tư vấn tài trợ thương mại và ngoại tệ' },
  { code: 'KH_MOI', name: 'Phát triển khách hàng mới', module: 'Khai thác dữ liệu khách hàng tiềm năng' },
]

const levels: Record<string, string> = {
  RM1: 'RM cấp 1',
  RM2: 'RM cấp 2',
  RM3: 'RM cấp 3',
  RMTS: 'RM tập sự',
}

/**
 * A level that isn't in `levels` gives an undefined name, which JSON then leaves out.
 */
const levelOf = ({ level }: Person) => ({ rmLevelCode: level, rmLevelName: levels[level] })

/** Returns the active RMs whose results a user can see. */
const visibleRms = (user: Person) => visiblePeople(user).filter(({ code, active }) => code && active)

/**
 * Makes up coaching suggestions for an RM: topics in which the RM's results were below standard last month.
 */
function suggestionsFor(rm: Person) {
  if (rm.username === 'manh.td') return []
  // The seed has no month, so an RM keeps the same topics and points while `monthYear` moves on.
  const random = seeded(`coaching ${rm.code}`)
  const count = rm.username === 'ha.nt' ? 3 : random.number(0, 2)
  // Points are drawn as whole tenths and divided, so 455 becomes 45.5.
  return topics.slice(0, count).map(({ name, module }) => ({
    rmCode: rm.code,
    ...levelOf(rm),
    fullname: rm.fullName,
    hrisCode: rm.hrsCode,
    branch: `${rm.branch} - ${unitName(rm.branch)}`,
    rmTitleName: rm.position,
    topicName: name,
    entrustPoint: random.number(300, 790) / 10,
    monthYear: dayjs().subtract(1, 'month').format('MM/YYYY'),
    topicPropose: module,
  }))
}

type Plan = ReturnType<typeof plansOf>[number]

/** Generates sample coaching plans for an RM and a month. */
function plansOf(rm: Person, month: string) {
  const random = seeded(`plan ${rm.code} ${month}`)
  // Targets are multiples of 5 from 70 to 120: a draw of 17 gives 85. The first plan has no
  // target, and a third plan gets a different job title from the first two.
  return topics.slice(0, rm.username === 'ha.nt' ? 3 : random.number(1, 3)).map(({ code, name }, index) => ({
    id: random.uuid(),
    rmCode: rm.code,
    ...levelOf(rm),
    rmName: rm.fullName,
    hrsCode: Number(rm.hrsCode),
    branchCode: rm.branch,
    branchName: unitName(rm.branch),
    ...(index < 2
      ? { rmTitleCode: 'CVQHKH', rmTitleName: rm.position }
      : { rmTitleCode: 'CVTTTM', rmTitleName: 'Chuyên viên Tài trợ thương mại' }),
    month,
    coachingTopicCode: code,
    coachingTopicName: name,
    target: index === 0 ? null : random.number(14, 24) * 5,
    notes: random.pick([null, `Gặp ${random.number(2, 5)} khách hàng mỗi tuần`]),
  }))
}

/**
 * The months are fixed at load time: a start in March gives March, February and January. Inactive
 * people get plans too, but `visibleRms` hides them on reading.
 */
const plans: Plan[] = [0, 1, 2].flatMap(ago =>
  people
    .filter(({ code }) => code)
    .flatMap(rm => plansOf(rm, dayjs().subtract(ago, 'month').format('MM/YYYY'))),
)

/** Coaching suggestions and plans for RMs. */
export function addCoaching(app: Sandbox) {
  app.post('/kpi/v1.0/coaching/findAll', c => c.json(visibleRms(c.var.user).flatMap(suggestionsFor)))

  for (const path of ['rmPlan', 'cbqlPlan']) {
    app.get(`/kpi/v1.0/coaching/${path}`, c => {
      const seen = visibleRms(c.var.user).map(({ code }) => code)
      // `date` must match the MM/YYYY text exactly. Without it, the result is an empty list.
      return c.json(
        plans.filter(({ month, rmCode }) => month === c.req.query('date') && seen.includes(rmCode)),
      )
    })
  }

  app.post('/kpi/v1.0/coaching/plan', async c => {
    const { data } = await c.req.json<{ data: Plan[] }>()
    // All targets are checked before the first change, so one bad entry leaves every plan as it
    // was. 200 passes, 201 doesn't, and null counts as 0.
    if (data.some(({ target }) => (target ?? 0) > 200)) reject('Mục tiêu coaching không được vượt quá 200%')
    const stored = data.map(({ id, target, notes }) => {
      // Users can change only plans under their own code, even if they see others. An unknown ID
      // is skipped and filtered out of the response.
      const plan = plans.find(({ id: known, rmCode }) => known === id && rmCode === c.var.user.code)
      if (!plan) return undefined
      // The response contains codes but no names.
      const { rmCode, rmLevelCode, rmTitleCode, coachingTopicCode } = Object.assign(plan, { target, notes })
      return { rmCode, rmLevelCode, rmTitleCode, coachingTopicCode, target, notes }
    })
    return c.json(stored.filter(Boolean))
  })
}
