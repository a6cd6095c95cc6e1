/** Sample calendar events: several weeks for every RM, and special cases for the sample RM ha.nt. */
import dayjs from 'dayjs'
import { customers, RICH } from './companies'
import { addEvent, assignEvent } from './events'
import { seeded } from './random'
import { type Person, people } from './staff'
import { daysFromToday, formatDateTime } from './times'

const random = seeded('calendar')

/**
 * The keys double as the event codes, and `kind` pairs a code with its label so that the two can't
 * drift apart when they are spread into an event.
 */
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

/** Adds random events to an RM's working days. */
function addRandomEvents(rm: Person, maxPerDay: number) {
  // Takes the first 12 customers in list order. An RM without customers gets an empty array, and
  // the events below then carry no customer.
  const own = customers.filter(customer => customer.rm === rm.code).slice(0, 12)
  for (let days = -28; days <= 28; days++) {
    // `day()` gives 0 for Sunday and 6 for Saturday. The skip comes before the draws, so a weekend
    // uses up no random numbers.
    if ([0, 6].includes(dayjs(daysFromToday(days, '12:00')).day())) continue
    // The count is drawn once per day, and 0 leaves that day empty.
    for (let count = random.number(0, maxPerDay); count > 0; count--) {
      // The repeated entries act as weights: meetings and calls each get two chances in five,
      // internal events one. Coaching isn't drawn here.
      const code = random.pick(['MEETING', 'MEETING', 'CALL', 'CALL', 'INTERNAL'] as const)
      // Checking the length first avoids picking from an empty array. An internal event has no
      // customer even if the RM has some.
      const customer = code !== 'INTERNAL' && own.length > 0 ? random.pick(own) : undefined
      // Hours start at 10, so they have two digits without padding. Even a start at 16:30 with the
      // longest duration, 90 minutes, ends at 18:00 on the same day.
      const start = dayjs(daysFromToday(days, `${random.number(10, 16)}:${random.pick(['00', '15', '30'])}`))
      // Only events before today can be done. The update time is two hours after the start, which
      // is at least 30 minutes after the end.
      const isDone = days < 0 && random.chance(80)
      addEvent(rm, {
        ...kind(code),
        start: formatDateTime(start),
        end: formatDateTime(start.add(random.pick([15, 30, 60, 90]), 'minute')),
        description: random.pick(plans[code]),
        location: code === 'MEETING' ? (customer?.address ?? '') : '',
        level: random.chance(25) ? 'HIGH' : 'MEDIUM',
        status: isDone ? 'DONE' : 'NEW',
        updatedDate: isDone ? formatDateTime(start.add(2, 'hour')) : undefined,
        customerCode: customer?.code,
        customerName: customer?.name,
      })
    }
  }
}

/**
 * Throws while the module loads, so a changed name in the staff list stops the start instead of
 * leaving events without an owner. Usernames come from full names there: "Nguyễn Thu Hà" becomes
 * `ha.nt`.
 */
function findPerson(username: string) {
  const person = people.find(person => person.username === username)
  if (!person) throw new Error(`${username} is not an employee of the bank`)
  return person
}

const ha = findPerson('ha.nt')
const lan = findPerson('lan.pt')
const manh = findPerson('manh.td')

// An empty RM code is falsy, so people without one, such as Lan, get no random events.
for (const person of people) if (person.code) addRandomEvents(person, person === ha ? 2 : 3)

const rich = customers.find(({ code }) => code === RICH)
addEvent(ha, {
  ...kind('MEETING'),
  start: daysFromToday(0, '08:30'),
  end: daysFromToday(0, '09:30'),
  description:
    'Bàn hạn mức vốn lưu động 2027 với giám đốc và kế toán trưởng, mang theo bảng tính phương án vay.',
  location: rich?.address,
  level: 'HIGH',
  status: 'DONE',
  result: 'Khách hàng đồng ý, gửi hồ sơ trong tuần',
  comment: 'Nhớ chào thêm bảo lãnh dự thầu',
  updatedDate: formatDateTime(dayjs().subtract(1, 'hour')),
  customerCode: rich?.code,
  customerName: rich?.name,
})
// Times are relative to the moment of loading: a 90-minute call that began 20 minutes ago and is
// therefore still in progress.
addEvent(ha, {
  ...kind('CALL'),
  start: formatDateTime(dayjs().subtract(20, 'minute')),
  end: formatDateTime(dayjs().add(70, 'minute')),
  description: 'Gọi nhóm khách hàng sắp hết hạn mức',
})
// Runs over three calendar days, from the afternoon of day 3 to the morning of day 5. Fixed
// offsets like these don't skip weekends.
addEvent(ha, {
  ...kind('INTERNAL'),
  start: daysFromToday(3, '13:30'),
  end: daysFromToday(5, '11:30'),
  description: 'Đào tạo sản phẩm tài trợ thương mại',
  location: 'Trung tâm đào tạo, Hà Nội',
})
addEvent(ha, {
  ...kind('INTERNAL'),
  start: daysFromToday(-20, '08:00'),
  end: daysFromToday(-20, '08:15'),
  description: 'Họp đầu ngày',
  repeat: 1,
})
addEvent(ha, {
  ...kind('COACHING'),
  start: daysFromToday(-21, '16:30'),
  end: daysFromToday(-21, '17:15'),
  description: 'Rà soát kế hoạch tuần',
  repeat: 2,
})
// A calendar event without `level` and `location`.
addEvent(ha, {
  ...kind('CALL'),
  start: daysFromToday(-2, '17:30'),
  end: daysFromToday(-2, '17:45'),
  level: null,
  location: null,
})

// Two events that the manager Lan has assigned to both Hà and Mạnh. Hà has rejected the second event.
const visit = addEvent(lan, {
  ...kind('MEETING'),
  start: daysFromToday(1, '14:00'),
  end: daysFromToday(1, '15:30'),
  description: 'Cùng thăm khách hàng trọng điểm của chi nhánh',
  level: 'HIGH',
})
assignEvent(visit, [ha.hrsCode, manh.hrsCode])
const report = addEvent(lan, {
  ...kind('INTERNAL'),
  start: daysFromToday(-1, '15:00'),
  end: daysFromToday(-1, '16:00'),
  description: 'Báo cáo khách hàng có nợ quá hạn',
})
// `assignEvent` takes HR codes but returns jobs whose `owner` is compared by identity, so the
// owner must be the very object from `people`. The jobs are edited in place.
for (const job of assignEvent(report, [ha.hrsCode, manh.hrsCode])) {
  if (job.owner === ha) Object.assign(job, { status: 'REJECT', reason: 'Trùng lịch ký hợp đồng' })
  else job.status = 'NEW'
}
