import dayjs from 'dayjs'
import { commonName } from './commons'
import { type Company, contactsOf, customers, seenBy } from './companies'
import type { Sandbox } from './helpers'

const DAYS_AHEAD = 14

const deleted = new Set<string>()

/** The birthdays of a customer and its people; without a position it is the company's own. */
function birthdaysOf(customer: Company) {
  const { code, name, established, phone, email, segment } = customer
  const people = contactsOf(customer).map(({ position, name: fullName, birthday, ...contact }) => ({
    position: commonName('CONTACT_POSITION', position),
    fullName,
    dateOfBirth: birthday,
    age: dayjs().diff(birthday, 'year'),
    phone: contact.phone,
    email: contact.email,
  }))
  return [{ position: null, dateOfBirth: established, phone, email }, ...people].map((notice, index) => ({
    id: `${code}-${index}`,
    customerCode: index % 3 === 2 ? Number(code) : code,
    customerName: name,
    segment: commonName('SEGMENT_CUSTOMER_CONFIG', segment),
    ...notice,
    // Of every third one little is known.
    ...(index % 3 === 2 && { age: null, email: null, phone: null, segment: null }),
  }))
}

function groupOf(daysAhead: number) {
  if (daysAhead > 7) return String(dayjs().add(daysAhead, 'day').month() + 1)
  return ['Today', 'Tomorrow'][daysAhead] ?? 'This Week'
}

export function addBirthdays(app: Sandbox) {
  app.get('/admin/v1.0/notify/sme/list-customer-birthday', c => {
    const notices = customers.filter(seenBy(c.var.user)).flatMap(birthdaysOf)
    const groups = new Map<string, typeof notices>()
    for (let ahead = 0; ahead <= DAYS_AHEAD; ahead++) {
      const day = dayjs().add(ahead, 'day').format('-MM-DD')
      const found = notices.filter(({ id, dateOfBirth }) => dateOfBirth.endsWith(day) && !deleted.has(id))
      const group = groupOf(ahead)
      groups.set(group, [...(groups.get(group) ?? []), ...found])
    }
    return c.json([...groups].map(([groupName, customers]) => ({ groupName, customers })))
  })

  app.delete('/admin/v1.0/notify/sme/delete-customer-notification/:id', c => {
    deleted.add(c.req.param('id'))
    return c.json({})
  })
}
