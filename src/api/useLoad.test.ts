// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { mockCalls } from './mockCalls'
import { queryClient } from './queryClient'
import { useLoad } from './useLoad'

/** Waits until React Query has updated its hooks. */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)))

/** Renders a panel that loads the data of customer A. `cache` takes the place of the Redux store. */
function openPanel(cache: Record<string, string> = {}) {
  const server = mockCalls<string, string>()
  const panel = renderHook(
    ({ customer }) =>
      useLoad({
        key: ['panel', customer],
        // The request and `store` below use the customer of the same render, so a late answer can
        // be matched to its own customer.
        load: () => server.call(customer),
        cached: cache[customer],
        store: answer => {
          cache[customer] = answer
        },
      }),
    { initialProps: { customer: 'A' } },
  )
  return { cache, server, ...panel }
}

// The client is shared by the whole module and the tests reuse keys such as ['panel', 'A'], so
// leftover queries would affect the next test.
beforeEach(() => queryClient.clear())

test('a late response is stored for the customer it was requested for', async () => {
  const { cache, server, result, rerender } = openPanel()
  rerender({ customer: 'B' })
  // Call 0 was for A and call 1 for B. Answering B first makes the answer for A arrive when A is
  // no longer shown.
  await server.answer(1, 'of B')
  await server.answer(0, 'of A')
  await settle()
  expect(result.current).toMatchObject({ data: 'of B', loading: false })
  expect(cache).toEqual({ A: 'of A', B: 'of B' })
})

test('cached data is shown without a request, but a retry sends one', async () => {
  const { server, result } = openPanel({ A: 'cached' })
  expect(result.current).toMatchObject({ data: 'cached', loading: false })
  expect(server.requested()).toEqual([])
  act(() => result.current.retryPress())
  await server.answer(0, 'new')
  await settle()
  expect(result.current.data).toBe('new')
})

test('a disabled load sends no request, not even on retry', async () => {
  const server = mockCalls<string, string>()
  const load = () => server.call('')
  const { result } = renderHook(() => useLoad({ key: ['panel', ''], load, enabled: false }))
  act(() => result.current.retryPress())
  await settle()
  expect(server.requested()).toEqual([])
})

test('an error shows its message, is not retried automatically and is not cached', async () => {
  const { cache, server, result } = openPanel()
  await server.fail(0, 'Không có mạng')
  await settle()
  expect(result.current).toMatchObject({ loading: false, errorString: 'Không có mạng' })
  // The count is taken after settling, so an automatic retry sent by then would show up as a
  // second request.
  expect(server.requested()).toHaveLength(1)
  expect(cache).toEqual({})
  act(() => result.current.retryPress())
  // The second request stays unanswered, so the panel must be loading again with the old message
  // gone.
  await settle()
  expect(result.current).toMatchObject({ loading: true, errorString: '' })
})

test('a retry replaces the pending request', async () => {
  const { cache, server, result } = openPanel()
  act(() => result.current.retryPress())
  // Call 1 is the retry. The first request is answered after it, and "old" must reach neither the
  // screen nor the cache.
  await server.answer(1, 'new')
  await server.answer(0, 'old')
  await settle()
  expect(result.current).toMatchObject({ data: 'new', loading: false })
  expect(cache).toEqual({ A: 'new' })
})

test('a response is stored after unmounting, but not after the session', async () => {
  const { cache, server, unmount } = openPanel()
  unmount()
  // Nothing is rendered any more, so the cache is the only place where the answer can be seen.
  await server.answer(0, 'of A')
  expect(cache).toEqual({ A: 'of A' })

  const next = openPanel()
  next.unmount()
  // Does what the end of a session does, since `queryClient` registers its `clear` with
  // `onSessionEnd`. The request is still pending here, and its answer must not be stored.
  queryClient.clear()
  await next.server.answer(0, 'of A')
  expect(next.cache).toEqual({})
})

test('the message of a runtime error is not shown', async () => {
  // Reading a field of `null` throws a `TypeError`, and `async` turns it into a rejected promise.
  // The user must see the general message instead of the runtime's own text.
  const load = async () => (null as unknown as { content: string }).content
  const { result } = renderHook(() => useLoad({ key: ['panel', 'null'], load }))
  await settle()
  expect(result.current.errorString).toBe('Có lỗi trong quá trình xử lý, vui lòng thử lại')
})
