import { act } from '@testing-library/react'

/** Calls of a test that wait until it answers them, in the order it likes. */
export function pendingCalls<Argument, Answer>() {
  const calls: { argument: Argument; answer: (answer: Answer) => void; fail: (message: string) => void }[] =
    []
  return {
    call: (argument: Argument) =>
      new Promise<Answer>((answer, reject) => {
        calls.push({ argument, answer, fail: message => reject({ code: 500, message }) })
      }),
    asked: () => calls.map(call => call.argument),
    answer: (index: number, answer: Answer) => act(async () => calls[index]?.answer(answer)),
    fail: (index: number, message: string) => act(async () => calls[index]?.fail(message)),
  }
}
