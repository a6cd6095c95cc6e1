import type { Hono } from 'hono'
import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { Person } from './staff'

/** The stand-in server. `user` is the logged-in user. */
export type Sandbox = Hono<{ Variables: { user: Person } }>

/** Returns one page of results from `rows`, in the format of the bank's services. Page numbers start at 0. */
export function paginate<Row>(rows: Row[], number?: string | number | null, size?: string | number | null) {
  const pageNumber = Number(number) || 0
  const pageSize = Number(size) || 10
  return {
    content: rows.slice(pageNumber * pageSize, (pageNumber + 1) * pageSize),
    totalElements: rows.length,
    totalPages: Math.ceil(rows.length / pageSize),
    pageable: { pageNumber, pageSize },
  }
}

/** Ends the request with an error. With status 500, the app shows the `description` to the user. */
export function reject(description: string, status: ContentfulStatusCode = 500, code = ''): never {
  throw new HTTPException(status, { res: Response.json({ code, description }, { status }) })
}

/** Removes accents and surrounding spaces, and converts to lower case. */
export function normaliseText(text: string) {
  return text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').trim().toLowerCase()
}

/** Whether `text` contains `search`, ignoring accents and case. An empty `search` matches every text. */
export function matches(text: string | null | undefined, search: string | null | undefined) {
  return normaliseText(text ?? '').includes(normaliseText(search ?? ''))
}

/** Whether a list filter includes the value. An empty filter includes every value. */
export const isOneOf = (value: string, wanted: string[] = []) => wanted.length === 0 || wanted.includes(value)
