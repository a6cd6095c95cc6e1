import { expect, test } from 'vitest'
import { store } from '#/store/store'
import { createLoad } from './createLoad'

test('of several loads for one argument only the newest is heard of', async () => {
  const requests: { answer: (text: string) => void; fail: (error: object) => void }[] = []
  const load = createLoad<string, string>(
    'test/load',
    () => new Promise((answer, fail) => requests.push({ answer, fail })),
  )
  const heard: unknown[] = []
  for (const list of ['loan', 'depo', 'loan', 'depo']) {
    store.dispatch(load(list)).then(({ meta, payload }) => heard.push([meta.arg, payload]))
  }
  const [oldLoan, oldDepo, loan, depo] = requests
  oldDepo?.fail({ code: 500, message: 'old' })
  loan?.answer('new')
  oldLoan?.answer('old')
  await expect.poll(() => heard).toEqual([['loan', 'new']])
  depo?.answer('new')
  await expect
    .poll(() => heard)
    .toEqual([
      ['loan', 'new'],
      ['depo', 'new'],
    ])
})
