import { configureStore, createReducer } from '@reduxjs/toolkit'
import { expect, test } from 'vitest'
import { store } from '#/store/store'
import { createLatestThunk } from './createLatestThunk'
import { addListMatchers, emptyList, type TopList } from './topList'

test('only the newest result for each argument reaches the slice', async () => {
  const requests: { answer: (rows: string[]) => void; fail: (error: object) => void }[] = []
  const load = createLatestThunk<string[], 'loan' | 'depo'>(
    'test/load',
    () => new Promise((answer, fail) => requests.push({ answer, fail })),
  )
  const before: Record<'loan' | 'depo', TopList<string>> = {
    loan: { ...emptyList, pageSelected: 2 },
    depo: emptyList,
  }
  const lists = configureStore({
    reducer: createReducer(before, builder => addListMatchers(builder, load, (state, kind) => state[kind])),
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
