import type { Hono } from 'hono'
import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { Person } from './staff'

/** The server to which every feature adds its routes. `c.var.user` is the logged-in user of a request. */
export type Sandbox = Hono<{ Variables: { user: Person } }>

/** One page of `rows`. Number and size may come as they stand in a query or a body; pages count from 0. */
export function page<Row>(rows: Row[], number?: string | number | null, size?: string | number | null) {
  const pageNumber = Number(number) || 0
  const pageSize = Number(size) || 10
  return {
    content: rows.slice(pageNumber * pageSize, (pageNumber + 1) * pageSize),
    totalElements: rows.length,
    totalPages: Math.ceil(rows.length / pageSize),
    pageable: { pageNumber, pageSize },
  }
}

/** Ends the request with an error whose `description` the application shows to the user. */
export function refuse(description: string, status: ContentfulStatusCode = 500, code = ''): never {
  throw new HTTPException(status, { res: Response.json({ code, description }, { status }) })
}

/** A text without accents, capitals and outer blanks. */
export function plain(text: string) {
  return text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').trim().toLowerCase()
}

/** Whether `text` holds what somebody searches for, whatever the accents and the case; nothing fits all. */
export function fits(text: string | null | undefined, search: string | null | undefined) {
  return plain(text ?? '').includes(plain(search ?? ''))
}

/** A search that asks for none takes all. */
export const isOneOf = (value: string, wanted: string[] = []) => wanted.length === 0 || wanted.includes(value)
