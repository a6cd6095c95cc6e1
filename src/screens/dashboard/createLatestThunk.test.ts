import { configureStore, createReducer } from '@reduxjs/toolkit'
import { expect, test } from 'vitest'
import { store } from '#/store/store'
import { createLoad } from './createLatestThunk'
import { emptyList, keepList, type TopList } from './topList'

test('of several loads for one argument only the newest reaches the slice', async () => {
  const requests: { answer: (rows: string[]) => void; fail: (error: object) => void }[] = []
  const load = createLoad<string[], 'loan' | 'depo'>(
    'test/load',
    () => new Promise((answer, fail) => requests.push({ answer, fail })),
  )
  const before: Record<'loan' | 'depo', TopList<string>> = {
    loan: { ...emptyList, pageSelected: 2 },
    depo: emptyList,
  }
  const lists = configureStore({
    reducer: createReducer(before, builder => keepList(builder, load, (state, kind) => state[kind])),
  })
  const ends = (['loan', 'depo', 'loan', 'depo'] as const).map(kind =>
    load(kind)(lists.dispatch, store.getState, undefined),
  )
  const [oldLoan, oldDepo, loan, depo] = requests
  oldDepo?.fail({ code: 500, message: 'old' })
  loan?.answer(['new'])
  oldLoan?.answer(['old'])
  await Promise.all(ends.slice(0, 3))
  expect(lists.getState()).toEqual({ loan: { ...emptyList, loading: false, data: ['new'] }, depo: emptyList })

  depo?.answer(['new'])
  await ends[3]
  expect(lists.getState().depo).toEqual({ ...emptyList, loading: false, data: ['new'] })
})
