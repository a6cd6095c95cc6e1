// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { pendingCalls } from './testCalls'
import { usePagedList } from './usePagedList'

type Page = { rows: string[]; pages?: number }
type Options = { kind?: string; failedPage?: 'show' | 'end' | 'again' }

function openList(initialProps: Options = {}) {
  const server = pendingCalls<string, Page>()
  const list = renderHook(
    ({ kind = 'all', failedPage }: Options) =>
      usePagedList({ key: [kind], load: page => server.call(`${kind} ${page}`), failedPage }),
    { initialProps },
  )
  const reachEnd = () => act(() => list.result.current.onEndReached())
  return { server, reachEnd, ...list }
}

test('pages come one at a time until the last', async () => {
  const { server, result, reachEnd } = openList()
  reachEnd()
  expect(result.current.loading).toBe(true)
  await server.answer(0, { rows: ['a'], pages: 3 })
  act(() => {
    result.current.onEndReached()
    result.current.onEndReached()
  })
  reachEnd()
  expect(result.current).toMatchObject({ rows: ['a'], loading: false, loadingMore: true })
  await server.answer(1, { rows: ['b'] })
  reachEnd()
  await server.answer(2, { rows: ['c'] })
  reachEnd()
  expect(server.asked()).toEqual(['all 0', 'all 1', 'all 2'])
  expect(result.current).toMatchObject({ rows: ['a', 'b', 'c'], loadingMore: false })
})

test('answers of an older kind or load are dropped', async () => {
  const { server, result, rerender, reachEnd } = openList()
  await server.answer(0, { rows: ['a'], pages: 2 })
  reachEnd()
  rerender({ kind: 'calls' })
  expect(result.current).toMatchObject({ rows: [], loading: true })
  await server.answer(1, { rows: ['late'] })
  act(() => result.current.retryPress())
  await server.answer(2, { rows: ['late'] })
  expect(result.current).toMatchObject({ rows: [], loading: true })
  await server.answer(3, { rows: ['b'] })
  expect(server.asked()).toEqual(['all 0', 'all 1', 'calls 0', 'calls 0'])
  expect(result.current).toMatchObject({ rows: ['b'], loading: false })
})

test.each([
  { failedPage: 'show', errorString: 'Lỗi', asked: ['all 0', 'all 1'] },
  { failedPage: 'end', errorString: '', asked: ['all 0', 'all 1'] },
  { failedPage: 'again', errorString: '', asked: ['all 0', 'all 1', 'all 1'] },
] as const)('a failed further page: $failedPage', async ({ failedPage, errorString, asked }) => {
  const { server, result, reachEnd } = openList({ failedPage })
  await server.answer(0, { rows: ['a'], pages: 5 })
  reachEnd()
  await server.fail(1, 'Lỗi')
  expect(result.current).toMatchObject({ rows: ['a'], loadingMore: false, errorString })
  reachEnd()
  expect(server.asked()).toEqual(asked)
})

test('a failed first page shows its message until a retry', async () => {
  const { server, result, reachEnd } = openList({ failedPage: 'end' })
  await server.fail(0, 'Lỗi')
  reachEnd()
  expect(result.current).toMatchObject({ loading: false, errorString: 'Lỗi' })
  act(() => result.current.retryPress())
  expect(result.current).toMatchObject({ loading: true, errorString: '' })
  expect(server.asked()).toEqual(['all 0', 'all 0'])
})
