/*
 * Keeps each user's notifications in memory, newest first, and serves them page by page. Other
 * modules add entries through `notify`, which creates the id and keeps the order. Fixed sample
 * entries are added when the module loads, but those about companies wait until the routes are
 * registered. For a notification about several companies, a second map links its id to the
 * companies, and a route turns them into a paged list.
 */
import dayjs from 'dayjs'
import { nameFromCategory } from './commons'
import { type Company, customers, isVisibleTo, leadCompanies, RICH } from './companies'
import { paginate, reject, type Sandbox } from './helpers'
import { seeded } from './random'
import { type Person, people } from './staff'

type NotificationFields = {
  notificationType: string
  content: string
  title?: string | null
  campaignId?: string | number
  segment?: string | null
  taxCode?: string
}

const PAGE_SIZE = 20

const notificationsByUser = new Map<
  string,
  (NotificationFields & { id: number; read: boolean; sendDate: string })[]
>()
/**
 * Raised before use, so the first notification has id 5001. Ids are unique across users.
 */
let lastId = 5000

/** Adds a notification to a user's list and returns its id. */
export function notify(
  username: string,
  notification: NotificationFields,
  { sent = dayjs(), read = false } = {},
) {
  // A user's first notification starts a new list, which is why the map is set again below.
  const list = notificationsByUser.get(username) ?? []
  list.push({ id: ++lastId, read, sendDate: sent.toISOString(), ...notification })
  notificationsByUser.set(
    username,
    list.sort((a, b) => b.sendDate.localeCompare(a.sendDate)),
  )
  return lastId
}

/** Sample notifications with fixed texts. */
const generalNotifications: NotificationFields[] = [
  {
    notificationType: 'NOTIFICATION_AUTO_LOANS',
    title: 'Vay tự động',
    content:
      'Khách hàng Công ty Cổ phần Thực phẩm Sông Xanh vừa giải ngân thành công khoản vay 1,200,000,000 VND.',
  },
  {
    notificationType: 'NOTIFICATION_SLA_SME',
    title: 'Cảnh báo SLA',
    content: 'Bạn có 4 hồ sơ tín dụng sắp đến hạn SLA toàn trình trong 3 ngày tới.',
    campaignId: 1,
  },
  {
    notificationType: 'NOTIFICATION_QELTO_SIGNATURE',
    title: 'Chữ ký số',
    content:
      'Chữ ký số trên Qelto của Công ty TNHH Dược phẩm Tâm Khang sẽ hết hạn sau 30 ngày. Vui lòng liên hệ khách hàng để gia hạn, tránh gián đoạn các giao dịch chuyển tiền, trả lương và nộp thuế điện tử trên kênh ngân hàng số của doanh nghiệp.',
  },
  {
    notificationType: 'NOTIFICATION_LIMIT_RESIGN',
    title: 'Hạn mức sắp hết hiệu lực',
    content: 'Bạn có 6 khách hàng cần ký lại hạn mức trong 60 ngày tới.',
  },
  { notificationType: 'NOTIFICATION_ASSIGN_LEAD', content: 'Bạn được phân giao 3 khách hàng tiềm năng mới.' },
  {
    notificationType: 'NOTIFICATION_LIMIT_LOW_MINING',
    title: 'Khai thác hạn mức thấp',
    content: 'Bạn có 2 khách hàng khai thác dưới 30% hạn mức được cấp.',
  },
  {
    notificationType: 'NOTIFICATION_REVENUE_TRF_SME',
    title: 'Cam kết chuyển doanh thu',
    content: 'Khách hàng https://18203457 chưa đạt cam kết chuyển doanh thu của tháng.',
    campaignId: 1,
  },
  {
    notificationType: 'MAINTENANCE',
    title: null,
    segment: null,
    content: 'Hệ thống bảo trì từ 23:00 đến 01:00 đêm nay.',
  },
]

/** Maps the id of a notification about several companies to those companies. */
const companiesByNotification = new Map<string, Company[]>()

function addGroupNotification(
  user: Person,
  kind: string,
  companies: Company[],
  text: string,
  minutesAgo: number,
) {
  // The companies are stored under the id as a string, because the list route gets the id from the
  // query string.
  const sent = dayjs().subtract(minutesAgo, 'minute')
  const notification = {
    notificationType: `NOTIFICATION_${kind}_GROUP`,
    title: 'Phân giao khách hàng',
    content: text,
  }
  companiesByNotification.set(`${notify(user.username, notification, { sent, read: true })}`, companies)
}

/** Adds sample notifications, some about one company and some about several. */
function addCompanyNotifications(user: Person) {
  // Both lists depend on who is responsible for the companies at the time of the call.
  const own = customers.filter(isVisibleTo(user))
  const leads = leadCompanies.filter(isVisibleTo(user))
  const [lead] = leads
  const rich = own.find(({ code }) => code === RICH)
  const waiting = 'đang chờ được hỗ trợ sử dụng Qelto. Thời gian phản hồi còn lại: 30 phút'
  // Skipped if the user can't see the RICH customer.
  if (rich) {
    const content = `Khách hàng http://${rich.code}-${rich.name} ${waiting}`
    const notification = {
      notificationType: 'NOTIFICATION_ONBOARDING_QELTO',
      segment: 'Vừa',
      taxCode: rich.taxCode,
    }
    notify(user.username, { ...notification, content }, { sent: dayjs().subtract(10, 'minute') })
  }
  if (lead) {
    const content = `Khách hàng tiềm năng http://${lead.code}-${lead.name} ${waiting}`
    const notification = { notificationType: 'NOTIFICATION_ONBOARDING_QELTO_KHTN', content }
    notify(user.username, notification, { sent: dayjs().subtract(50, 'minute'), read: true })
  }
  // At most 38 customers. The text uses the actual length, so it agrees with the list.
  const given = own.slice(0, 38)
  addGroupNotification(user, 'ASSIGN_CUSTOMER', given, `Bạn được phân giao ${given.length} khách hàng.`, 12)
  addGroupNotification(user, 'UNASSIGN_CUSTOMER', own.slice(-3), 'Bạn thôi quản lý 3 khách hàng.', 15)
  addGroupNotification(
    user,
    'ASSIGN_LEAD',
    leads.slice(0, 9),
    'Bạn được phân giao 9 khách hàng tiềm năng.',
    20,
  )
  addGroupNotification(
    user,
    'PREPARE_TO_EXPIRE_LEAD',
    leads.slice(0, 2),
    '2 khách hàng tiềm năng sắp hết hạn SLA.',
    25,
  )
  // The company list is empty because the list route rejects this type of notification anyway.
  addGroupNotification(user, 'EXPIRE_LEAD', [], 'Các khách hàng tiềm năng hết hạn SLA đã được thu hồi.', 30)
}

/**
 * Each notification is 40 to 1,500 minutes older than the one before, starting from an hour ago.
 * The first `unread` of them are therefore the newest: with 24 and 12, the newer half is unread.
 */
function addRandomNotifications(username: string, count: number, unread: number) {
  const random = seeded(username)
  let sent = dayjs().subtract(1, 'hour')
  for (let index = 0; index < count; index++) {
    sent = sent.subtract(random.number(40, 1500), 'minute')
    notify(username, random.pick(generalNotifications), { sent, read: index >= unread })
  }
}

addRandomNotifications('ha.nt', 40, 0)
addRandomNotifications('lan.pt', 24, 12)

export function addNotifications(app: Sandbox) {
  // Don't move this loop to the top level: it must run after leads.ts has removed the RM from some leads.
  for (const user of people.slice(0, 2)) addCompanyNotifications(user)

  app.get('/admin/v1.0/notify/micro-lending/auto-loans', c => {
    // A missing or invalid offset counts as 0. An offset of 20 returns entries 20 to 39, or an
    // empty list if there are no more.
    const offset = Number(c.req.query('offset')) || 0
    const notifications = notificationsByUser.get(c.var.user.username) ?? []
    return c.json({
      countUnreadNotification: notifications.filter(({ read }) => !read).length,
      notifications: notifications.slice(offset, offset + PAGE_SIZE),
    })
  })

  app.put('/admin/v1.0/notify/update-read-notification/:id', c => {
    const notification = notificationsByUser
      .get(c.var.user.username)
      ?.find(({ id }) => `${id}` === c.req.param('id'))
    if (!notification) reject('Không tìm thấy thông báo', 404)
    notification.read = true
    return c.json(notification)
  })

  app.put('/admin/v1.0/notify/update-all-read-notification', c => {
    for (const notification of notificationsByUser.get(c.var.user.username) ?? []) notification.read = true
    return c.json({})
  })

  app.get('/customer-org/v1.0/leads/get-list-lead-customer-by-noti', c => {
    const { id = '', notiType = '', pageNumber, pageSize } = c.req.query()
    const companies = companiesByNotification.get(id) ?? []
    if (notiType === 'NOTIFICATION_EXPIRE_LEAD_GROUP') reject('Danh sách của thông báo này không còn.')
    // Positions are counted in the full list, before paging. Position 2 of a lead list has no
    // source, position 5 has no tax code, and position 4 has a numeric code unless that would lose
    // a leading zero.
    const rows = companies.map(({ code, taxCode, name: fullName, registrationNumber, segment }, index) => ({
      code: index === 4 && /^[1-9]\d*$/.test(code) ? Number(code) : code,
      taxCode: index === 5 ? null : taxCode,
      fullName,
      ...(notiType.includes('_LEAD_')
        ? {
            source: index === 2 ? null : nameFromCategory('LEAD_SOURCE', 'TAX'),
            businessRegistrationNumber: registrationNumber,
          }
        : { segment: nameFromCategory('SEGMENT_CUSTOMER_CONFIG', segment) }),
    }))
    return c.json(paginate(rows, pageNumber, pageSize))
  })
}
