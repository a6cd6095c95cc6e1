// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { mockCalls } from './mockCalls'
import { usePagedList } from './usePagedList'

type Page = { rows: string[]; pages?: number }

/**
 * Renders the hook with a server whose calls stay open until the test answers or fails them by
 * index, counted from 0 in the order of sending. Each request is recorded as kind, criteria, a
 * space and the page, so the first page without criteria is 'all 0'.
 */
function openList() {
  const server = mockCalls<string, Page>()
  const list = renderHook(
    ({ kind = 'all', text = '' }: { kind?: string; text?: string }) =>
      usePagedList({
        key: [kind],
        // The text isn't part of the key, so a rerender with another text doesn't restart the
        // list.
        criteria: () => text,
        load: (page, searched) => server.call(`${kind}${searched} ${page}`),
      }),
    { initialProps: {} },
  )
  const reachEnd = () => act(() => list.result.current.more.ask())
  return { server, reachEnd, ...list }
}

test('loads one page at a time until the last', async () => {
  const { server, result, reachEnd } = openList()
  reachEnd()
  expect(result.current.loading).toBe(true)
  await server.answer(0, { rows: ['a'], pages: 3 })
  // The first call sets `pending`, so the reducer returns the same state for the second one and
  // 'all 1' is sent only once.
  act(() => {
    result.current.more.ask()
    result.current.more.ask()
  })
  reachEnd()
  expect(result.current).toMatchObject({ rows: ['a'], loading: false, more: { loading: true } })
  // This response has no `pages`, so the total of 3 from the first page stays valid. Page 2 can
  // still be requested, but page 3 can't, because 3 >= 3.
  await server.answer(1, { rows: ['b'] })
  reachEnd()
  await server.answer(2, { rows: ['c'] })
  reachEnd()
  expect(server.requested()).toEqual(['all 0', 'all 1', 'all 2'])
  expect(result.current).toMatchObject({ rows: ['a', 'b', 'c'], more: { loading: false } })
})

test('responses for a previous key or load are ignored', async () => {
  const { server, result, rerender, reachEnd } = openList()
  await server.answer(0, { rows: ['a'], pages: 2 })
  reachEnd()
  // The new key restarts the list during rendering, so the old rows disappear at once. The
  // effect's cleanup marks 'all 1' as outdated, and its late answer is dropped.
  rerender({ kind: 'calls' })
  expect(result.current).toMatchObject({ rows: [], loading: true })
  await server.answer(1, { rows: ['late'] })
  // A restart with the same key creates a new `pending` object, which runs the effect again. That
  // is why 'calls 0' is sent twice and only the second answer counts.
  act(() => result.current.retryPress())
  await server.answer(2, { rows: ['late'] })
  expect(result.current).toMatchObject({ rows: [], loading: true })
  await server.answer(3, { rows: ['b'] })
  expect(server.requested()).toEqual(['all 0', 'all 1', 'calls 0', 'calls 0'])
  expect(result.current).toMatchObject({ rows: ['b'], loading: false })
})

test('a failed next page waits for a retry and keeps the criteria of the first page', async () => {
  const { server, result, rerender, reachEnd } = openList()
  await server.answer(0, { rows: ['a'], pages: 5 })
  // Further pages reuse the search function made for page 0, which holds the old criteria. The
  // next request is therefore 'all 1', without the new text.
  rerender({ text: ' typed since' })
  reachEnd()
  await server.fail(1, 'Lỗi')
  // After a failure, `ask` does nothing until `retryPress`, or else reaching the end of the list
  // would repeat the failing request again and again.
  reachEnd()
  expect(result.current).toMatchObject({ rows: ['a'], errorString: '', more: { errorString: 'Lỗi' } })
  act(() => result.current.more.retryPress())
  await server.answer(2, { rows: ['b'] })
  expect(server.requested()).toEqual(['all 0', 'all 1', 'all 1'])
  expect(result.current).toMatchObject({ rows: ['a', 'b'], more: { errorString: '' } })
})

test('a failed refresh keeps the rows', async () => {
  const { server, result } = openList()
  await server.answer(0, { rows: ['a'] })
  // A refresh is marked with `isRefresh`, so `loading` stays false, and its failure leaves
  // `failed` as it was.
  act(() => result.current.refresh())
  await server.fail(1, 'Lỗi')
  expect(result.current).toMatchObject({ rows: ['a'], loading: false, errorString: '' })
  act(() => result.current.refresh())
  await server.answer(2, { rows: ['b'] })
  expect(result.current.rows).toEqual(['b'])
})

test('a failed first page shows its error until a retry', async () => {
  const { server, result, reachEnd } = openList()
  await server.fail(0, 'Lỗi')
  // Without a first page, the total is still 1, so page 1 can't be requested.
  reachEnd()
  expect(result.current).toMatchObject({ loading: false, errorString: 'Lỗi' })
  act(() => result.current.retryPress())
  expect(result.current).toMatchObject({ loading: true, errorString: '' })
  expect(server.requested()).toEqual(['all 0', 'all 0'])
})
