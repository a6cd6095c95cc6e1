/*
 * Lists the coming birthdays of contacts and founding days of companies among the customers a user
 * can see, grouped by how soon they come. A request computes the list afresh and leaves out the
 * ids in `deletedIds`. That set is shared by all users and lives in memory, so a deletion hides
 * the entry for everybody until a restart.
 */
import dayjs from 'dayjs'
import { nameFromCategory } from './commons'
import { type Company, contactsOf, customers, isVisibleTo } from './companies'
import type { Sandbox } from './helpers'

const DAYS_AHEAD = 14

const deletedIds = new Set<string>()

/** Returns the birthdays of a customer's contacts, and the day on which the company was founded. */
function birthdaysOf(customer: Company) {
  const { code, name, established, phone, email, segment } = customer
  const people = contactsOf(customer).map(({ position, name: fullName, birthday, ...contact }) => ({
    position: nameFromCategory('CONTACT_POSITION', position),
    fullName,
    dateOfBirth: birthday,
    age: dayjs().diff(birthday, 'year'),
    phone: contact.phone,
    email: contact.email,
  }))
  // The company comes first and gets index 0. Ids contain the index, so a changed order of
  // contacts would make a deleted id hide somebody else.
  return [{ position: null, dateOfBirth: established, phone, email }, ...people].map((birthday, index) => ({
    id: `${code}-${index}`,
    customerCode: index % 3 === 2 ? Number(code) : code,
    customerName: name,
    segment: nameFromCategory('SEGMENT_CUSTOMER_CONFIG', segment),
    ...birthday,
    // Every third person lacks some details.
    ...(index % 3 === 2 && { age: null, email: null, phone: null, segment: null }),
  }))
}

/**
 * Days 2 to 7 are "This Week". Later days get the number of their month: 8 days after 28 January
 * is 5 February, so "2".
 */
function groupOf(daysAhead: number) {
  if (daysAhead > 7) return String(dayjs().add(daysAhead, 'day').month() + 1)
  return ['Today', 'Tomorrow'][daysAhead] ?? 'This Week'
}

export function addBirthdays(app: Sandbox) {
  app.get('/admin/v1.0/notify/sme/list-customer-birthday', c => {
    const birthdays = customers.filter(isVisibleTo(c.var.user)).flatMap(birthdaysOf)
    const groups = new Map<string, typeof birthdays>()
    // Going day by day puts the groups in order of time and works across the end of a year, since
    // only month and day are compared.
    for (let ahead = 0; ahead <= DAYS_AHEAD; ahead++) {
      const day = dayjs().add(ahead, 'day').format('-MM-DD')
      const found = birthdays.filter(
        ({ id, dateOfBirth }) => dateOfBirth.endsWith(day) && !deletedIds.has(id),
      )
      const group = groupOf(ahead)
      groups.set(group, [...(groups.get(group) ?? []), ...found])
    }
    return c.json([...groups].map(([groupName, customers]) => ({ groupName, customers })))
  })

  app.delete('/admin/v1.0/notify/sme/delete-customer-notification/:id', c => {
    deletedIds.add(c.req.param('id'))
    return c.json({})
  })
}
