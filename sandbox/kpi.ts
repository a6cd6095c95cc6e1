/**
 * KPIs of the RMs. Trainees have no targets yet. They therefore have no total score, and the server rejects
 * requests for their KPI details.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { reject, type Sandbox } from './helpers'
import { seeded } from './random'
import { people } from './staff'

const DATE = 'DD/MM/YYYY'

/** Code, name, unit and usual monthly target of each KPI. */
const items: [string | number, string, string | null, number][] = [
  ['1', 'Dư nợ bình quân', 'Tỷ đồng', 180],
  ['2', 'Huy động vốn bình quân', 'Tỷ đồng', 240],
  ['3', 'Thu dịch vụ và KDNT', 'Triệu đồng', 650],
  [4, 'Khách hàng mới', null, 12],
  ['10', 'Khách hàng có giao dịch Qelto', 'KH', 40],
  ['BL', 'Doanh số bảo lãnh', 'Tỷ đồng', 25],
  ['TQT', 'Doanh số thanh toán quốc tế', 'Nghìn USD', 320],
]

/**
 * The order must stay ascending, because the rank is the first entry whose `hightValue` is at
 * least the score. Scores from `scoreOf` lie between 57 and 143, so one entry always matches.
 */
const rankingCategories = [
  { hightValue: 60, color: '#FF808B' },
  { hightValue: 80, color: '#FFA95A' },
  { hightValue: 100, color: '#F4BE5E' },
  { hightValue: 130, color: '#58CF8D' },
  { hightValue: 200, color: '#5E81F4' },
]

type Period = 'month' | 'day'

/** Returns the last four days or months, up to and including `toDate` ("DD/MM/YYYY" or "MM/YYYY"). */
function lastFourPeriods(toDate = '', period: Period) {
  // Reversing lets one line read both formats: "05/2026" yields the year and the month, and the
  // day falls back to the first.
  const [year, month, day = '01'] = toDate.split('/').reverse()
  const end = dayjs(`${year}-${month}-${day}`)
  // The oldest date comes first and the requested one sits at index 3, which callers rely on. For
  // "05/2026" and months, the result is the last days of February, March, April and May.
  return [3, 2, 1, 0].map(past => {
    const date = end.subtract(past, period)
    return period === 'month' ? date.endOf('month') : date
  })
}

/**
 * The check for an empty code keeps people without one from matching an empty `rm`. Unknown codes
 * also count as having no targets.
 */
const hasTargets = (rm?: string) => people.some(({ code, level }) => code && code === rm && level !== 'RMTS')

/** Returns an RM's score for a day, or for the whole month that contains the day. */
function scoreOf(rm: string, date: Dayjs, period: Period) {
  // The first seed fixes a usual level, and the second adds or subtracts up to 15 points. A
  // month's seed leaves out the day, so a month has the same score whichever of its days is
  // passed.
  const usual = seeded(`kpi ${rm}`).number(72, 128)
  return usual + seeded(`kpi ${rm} ${date.format(period === 'month' ? 'MM/YYYY' : DATE)}`).number(-15, 15)
}

function detailsOf(rm: string, dates: Dayjs[], period: Period) {
  return items.flatMap(([itemCode, itemName, unitName, usual]) => {
    // For the KPI "BL", the server sends a full date instead of a month.
    const month = itemCode === 'BL' ? DATE : 'MM/YYYY'
    const rows = dates.map(date => {
      // A day's target is a quarter of the monthly one, rounded up, so 180 becomes 45. The score
      // is the percentage reached: 95 gives 4275 / 100 = 42.75.
      const entrustValue = period === 'month' ? usual : Math.ceil(usual / 4)
      const entrustPoint = scoreOf(`${rm} ${itemCode}`, date, period)
      return {
        itemCode,
        itemName,
        unitName,
        bussiessDate: date.format(period === 'month' ? month : 'YYYY-MM-DD'),
        month: date.month() + 1,
        year: date.year(),
        entrustValue,
        entrustPoint,
        value: Math.round(entrustValue * entrustPoint) / 100,
        minValue: 0,
      }
    })
    const highest = Math.max(...rows.flatMap(({ value, entrustValue }) => [value, entrustValue]))
    // The rows of one KPI share this limit, which leaves 15% above the highest value or target and
    // is rounded up to a multiple of 5: 180 gives 207, then 210.
    const maxValue = Math.ceil((highest * 1.15) / 5) * 5
    return rows.reverse().map(row => ({ ...row, maxValue }))
  })
}

export function addKpi(app: Sandbox) {
  app.get('/kpi/v1.0/kpi/dashboard/timePoint', c =>
    c.json({ value: dayjs().startOf('month').subtract(1, 'day').format(DATE) }),
  )

  const paths = [
    { period: 'month', total: 'summary', course: 'summary/4month', average: 'avg', detail: 'detail' },
    {
      period: 'day',
      total: 'summary-daily',
      course: 'summary/4days',
      average: 'avg-daily',
      detail: 'detail-daily',
    },
  ] as const
  for (const { period, total, course, average, detail } of paths) {
    const root = '/kpi/v1.0/kpi/dashboard'

    app.get(`${root}/${total}`, c => {
      const { rmCode = '', toDate } = c.req.query()
      if (!hasTargets(rmCode)) return c.json({ rankCode: '', kpiRankingCategories: rankingCategories })
      const sumPointEntrust = scoreOf(rmCode, lastFourPeriods(toDate, period)[3] ?? dayjs(), period)
      // A score of 85 first fits under the limit of 100 at index 2, which gives "R3".
      const rank = rankingCategories.findIndex(({ hightValue }) => sumPointEntrust <= hightValue)
      return c.json({
        rankCode: `R${rank + 1}`,
        kpiRankingCategories: rankingCategories,
        sumPointEntrust,
        sumPointStand: sumPointEntrust - 4,
      })
    })

    app.get(`${root}/${course}`, c => {
      const { rmCode = '', toDate } = c.req.query()
      const dates = hasTargets(rmCode) ? lastFourPeriods(toDate, period) : []
      return c.json(
        dates.map(date => ({
          bussinessDate: date.format('YYYY-MM-DD'),
          sumPointEntrust: scoreOf(rmCode, date, period),
        })),
      )
    })

    app.get(`${root}/${average}`, c => {
      const { rmCode = '', toDate } = c.req.query()
      if (!hasTargets(rmCode)) return c.json({ rmCode: null })
      // Both average routes work with whole months, from January to the month of `toDate`, even
      // the one for days.
      const end = lastFourPeriods(toDate, 'month')[3] ?? dayjs()
      const noOfMonths = end.month() + 1
      const points = Array.from({ length: noOfMonths }, (_, month) =>
        scoreOf(rmCode, end.month(month), 'month'),
      )
      const sum = points.reduce((all, point) => all + point, 0)
      return c.json({ rmCode, noOfMonths, avgPointEntrust: Math.round((sum * 100) / noOfMonths) / 100 })
    })

    app.get(`${root}/${detail}`, c => {
      const { rmCode = '', toDate } = c.req.query()
      // This has to come before the check for targets, which would reject an empty code.
      if (!rmCode) return c.json([])
      if (!hasTargets(rmCode)) reject('RM chưa được giao chỉ tiêu KPI')
      return c.json(detailsOf(rmCode, lastFourPeriods(toDate, period), period))
    })
  }
}
