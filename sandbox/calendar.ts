/*
 * Turns requests about calendar events into calls to the functions of events.ts, passing on the
 * user from `c.var.user`. Paths with "one/record" get their event from `separateDay`, while the
 * others look it up with `findEvent`. The import of './sampleEvents' names nothing and is there
 * for its side effects, so it must stay even though it looks unused.
 */
import dayjs from 'dayjs'
import { logActivity } from './activity'
import './sampleEvents'
import {
  addEvent,
  assignEvent,
  type ChangeBody,
  type Draft,
  type EventReference,
  eventsOf,
  findEvent,
  occurrencesBetween,
  type Reply,
  removeEvent,
  replyToEvent,
  separateDay,
  toResponse,
  updateEvent,
} from './events'
import { paginate, reject, type Sandbox } from './helpers'
import { visiblePeople } from './staff'
import { formatDateTime } from './times'

export function addCalendar(app: Sandbox) {
  app.post('/activity/v1.0/events/findAll/cbql', async c => {
    type Search = Parameters<typeof eventsOf>[1] & { hrsCode: string[]; pageNumber: number; pageSize: number }
    const { hrsCode, pageNumber, pageSize, ...search } = await c.req.json<Search>()
    // Compares texts, which works for dates that begin with the year: "2019-12-31" sorts before
    // "2020" and "2020-01-01" after it.
    if (search.startDate < '2020') reject('Chỉ tra cứu được lịch từ năm 2020')
    const seen = visiblePeople(c.var.user).filter(person => person.code)
    // The user is added so that people can look up their own calendar even without a `code`, and
    // the set prevents a second row for them. Requested codes of people outside the user's view
    // are ignored.
    const rms =
      hrsCode.length > 0
        ? [...new Set([c.var.user, ...seen])].filter(rm => hrsCode.includes(rm.hrsCode))
        : seen
    // Paging comes before `eventsOf`, so events are gathered only for the people on this page.
    const found = paginate(rms, pageNumber, pageSize)
    const rows = found.content.map(rm => ({
      id: rm.hrsCode,
      rmCode: rm.code,
      rmName: rm.fullName,
      listEvent: eventsOf(rm, search),
    }))
    return c.json({ ...found, content: rows })
  })

  app.post('/activity/v1.0/events/create/sme', async c => {
    const drafts = await c.req.json<(Draft & { rsId?: string; scope?: string })[]>()
    // Checks all drafts before adding the first, so one date too far ahead means that none is
    // saved. `diff` counts whole days: 366 passes and 367 does not.
    if (drafts.some(({ start }) => dayjs(start).diff(dayjs(), 'day') > 366)) {
      return c.json({ error: 'Chỉ được lập lịch trước tối đa 1 năm' })
    }
    // Takes `rsId` and `scope` out so that they do not reach `addEvent`.
    for (const { rsId, scope, ...draft } of drafts) {
      const event = addEvent(c.var.user, draft)
      assignEvent(event, draft.hrsCodeAssigns ?? [])
      const { customerCode, leadCode, start, end, description } = event
      // Only events about a customer or lead belong in an activity history. The event itself is
      // already saved at this point.
      if (!customerCode && !leadCode) continue
      const entry = { type: 'CALENDAR', content: description, calStartDate: start, calEndDate: end }
      logActivity({ customerCode: customerCode ?? '', leadCode: leadCode ?? '' }, c.var.user, entry)
    }
    return c.json({})
  })

  app.get('/activity/v1.0/events/findById/:id', c => c.json(toResponse(findEvent(c.req.param('id')))))

  app.post('/activity/v1.0/events/findByIdEventLoop', async c => {
    const { idRoot, startDate, endDate } = await c.req.json<Record<string, string>>()
    const series = findEvent(idRoot)
    // Takes the first occurrence in the period. Without one, the request ends with status 404.
    const day =
      occurrencesBetween(series, startDate ?? '', endDate ?? '')[0] ?? reject('Không tìm thấy lịch', 404)
    return c.json({ ...day, branchCode: series.owner.branch })
  })

  app.post('/activity/v1.0/events/update/sme', async c => {
    const body = await c.req.json<ChangeBody>()
    // `||` also falls back to `id` when `idRoot` is an empty text, which `??` would not do.
    updateEvent(findEvent(body.idRoot || body.id), c.var.user, body)
    return c.json({})
  })

  app.post('/activity/v1.0/events/update/one/record/sme', async c => {
    const body = await c.req.json<ChangeBody>()
    updateEvent(separateDay(body), c.var.user, body)
    return c.json({})
  })

  app.post('/activity/v1.0/events/delete/sme', async c => {
    const { id, idRoot } = await c.req.json<EventReference>()
    removeEvent(findEvent(idRoot || id), c.var.user)
    return c.json({})
  })

  app.post('/activity/v1.0/events/delete/one/record/sme', async c => {
    removeEvent(separateDay(await c.req.json<EventReference>()), c.var.user)
    return c.json({})
  })

  app.post('/activity/v1.0/events/reply/sme', async c => {
    const body = await c.req.json<Reply>()
    return c.json(replyToEvent(findEvent(body.idRoot || body.id), c.var.user, body))
  })

  app.post('/activity/v1.0/events/reply/one/record/sme', async c => {
    const body = await c.req.json<Reply>()
    return c.json(replyToEvent(separateDay(body), c.var.user, body))
  })

  app.post('/activity/v1.0/events/update/repeat/notification', c => c.json({}))

  app.get('/activity/v1.0/events/completeApp/:id', c => {
    const event = findEvent(c.req.param('id'))
    // Only the creator can complete an event. The check must come first because `Object.assign`
    // changes the event in place.
    if (event.createdBy !== c.var.user.username) reject('Bạn không có quyền hoàn thành lịch này')
    Object.assign(event, { status: 'DONE', updatedDate: formatDateTime(new Date()) })
    return c.json({})
  })

  app.delete('/activity/v1.0/events/:id', c => {
    removeEvent(findEvent(c.req.param('id')), c.var.user)
    return c.json({})
  })
}
