import dayjs from 'dayjs'
import { logActivity } from './activity'
import './sampleEvents'
import {
  answerOf,
  assign,
  between,
  type ChangeBody,
  change,
  type Draft,
  eventsOf,
  findEvent,
  type Naming,
  put,
  type Reply,
  remove,
  reply,
  takeOut,
} from './events'
import { page, refuse, type Sandbox } from './helpers'
import { peopleOf } from './staff'
import { instant } from './times'

/** What the working calendar asks for and changes. */
export function addCalendar(app: Sandbox) {
  app.post('/activity/v1.0/events/findAll/cbql', async c => {
    type Search = Parameters<typeof eventsOf>[1] & { hrsCode: string[]; pageNumber: number; pageSize: number }
    const { hrsCode, pageNumber, pageSize, ...search } = await c.req.json<Search>()
    if (search.startDate < '2020') refuse('Chỉ tra cứu được lịch từ năm 2020')
    const seen = peopleOf(c.var.user).filter(person => person.code)
    const rms =
      hrsCode.length > 0
        ? [...new Set([c.var.user, ...seen])].filter(rm => hrsCode.includes(rm.hrsCode))
        : seen
    const found = page(rms, pageNumber, pageSize)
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
    change(findEvent(body.idRoot || body.id), c.var.user, body)
    return c.json({})
  })

  app.post('/activity/v1.0/events/update/one/record/sme', async c => {
    const body = await c.req.json<ChangeBody>()
    change(takeOut(body), c.var.user, body)
    return c.json({})
  })

  app.post('/activity/v1.0/events/delete/sme', async c => {
    const { id, idRoot } = await c.req.json<Naming>()
    remove(findEvent(idRoot || id), c.var.user)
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
}
