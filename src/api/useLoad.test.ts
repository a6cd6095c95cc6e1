// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { pendingCalls } from './mockCalls'
import { queryClient } from './queryClient'
import { useLoad } from './useLoad'

/** An answer is told a timer later. */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)))

/** A panel of a customer over a cache that outlives it. */
function openPanel(cache: Record<string, string> = {}) {
  const server = pendingCalls<string, string>()
  const panel = renderHook(
    ({ customer }) =>
      useLoad({
        key: ['panel', customer],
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

beforeEach(() => queryClient.clear())

test('a late answer belongs to the customer it was asked for', async () => {
  const { cache, server, result, rerender } = openPanel()
  rerender({ customer: 'B' })
  await server.answer(1, 'of B')
  await server.answer(0, 'of A')
  await settle()
  expect(result.current).toMatchObject({ data: 'of B', loading: false })
  expect(cache).toEqual({ A: 'of A', B: 'of B' })
})

test('a cached answer is shown without asking, but a retry asks', async () => {
  const { server, result } = openPanel({ A: 'cached' })
  expect(result.current).toMatchObject({ data: 'cached', loading: false })
  expect(server.asked()).toEqual([])
  act(() => result.current.retryPress())
  await server.answer(0, 'new')
  await settle()
  expect(result.current.data).toBe('new')
})

test('a load that waits for its key is not asked, by a retry neither', async () => {
  const server = pendingCalls<string, string>()
  const load = () => server.call('')
  const { result } = renderHook(() => useLoad({ key: ['panel', ''], load, enabled: false }))
  act(() => result.current.retryPress())
  await settle()
  expect(server.asked()).toEqual([])
})

test('a failure shows its message, is not repeated by itself and caches nothing', async () => {
  const { cache, server, result } = openPanel()
  await server.fail(0, 'Không có mạng')
  await settle()
  expect(result.current).toMatchObject({ loading: false, errorString: 'Không có mạng' })
  expect(server.asked()).toHaveLength(1)
  expect(cache).toEqual({})
  act(() => result.current.retryPress())
  await settle()
  expect(result.current).toMatchObject({ loading: true, errorString: '' })
})

test('a retry overtakes the load under way', async () => {
  const { cache, server, result } = openPanel()
  act(() => result.current.retryPress())
  await server.answer(1, 'new')
  await server.answer(0, 'old')
  await settle()
  expect(result.current).toMatchObject({ data: 'new', loading: false })
  expect(cache).toEqual({ A: 'new' })
})

test('an answer outlives its panel, but not the session', async () => {
  const { cache, server, unmount } = openPanel()
  unmount()
  await server.answer(0, 'of A')
  expect(cache).toEqual({ A: 'of A' })

  const next = openPanel()
  next.unmount()
  queryClient.clear()
  await next.server.answer(0, 'of A')
  expect(next.cache).toEqual({})
})

test('what the program says of an answer that it cannot use stays untold', async () => {
  const load = async () => (null as unknown as { content: string }).content
  const { result } = renderHook(() => useLoad({ key: ['panel', 'null'], load }))
  await settle()
  expect(result.current.errorString).toBe('Có lỗi trong quá trình xử lý, vui lòng thử lại')
})
