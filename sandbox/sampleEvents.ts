/** What the calendars hold at first: some weeks back and ahead for every RM, and the cases worth seeing for ha.nt. */
import dayjs from 'dayjs'
import { customers, RICH } from './companies'
import { assign, put } from './events'
import { seeded } from './random'
import { type Person, people } from './staff'
import { at, instant } from './times'

const random = seeded('calendar')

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
  if (!person) throw new Error(`${username} is not an employee of the bank`)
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
// An old record, which lacks what the forms of today always send.
put(ha, { ...kind('CALL'), start: at(-2, '17:30'), end: at(-2, '17:45'), level: null, location: null })

// Jobs from the manager: one that waits for everybody's answer, one that ha.nt has refused.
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
for (const job of assign(report, [ha.hrsCode, manh.hrsCode])) {
  if (job.owner === ha) Object.assign(job, { status: 'REJECT', reason: 'Trùng lịch ký hợp đồng' })
  else job.status = 'NEW'
}
