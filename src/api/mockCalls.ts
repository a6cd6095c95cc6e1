/*
 * Lets a test settle requests in an order of its choice: `call` records the argument with the
 * callbacks of its promise, and `answer` or `fail` picks a call by its zero-based index.
 */
import { act } from '@testing-library/react'

/** Mocks an async function. The test decides when each call resolves or rejects. */
export function mockCalls<Argument, Answer>() {
  const calls: { argument: Argument; answer: (answer: Answer) => void; fail: (message: string) => void }[] =
    []
  return {
    call: (argument: Argument) =>
      new Promise<Answer>((answer, reject) => {
        // Rejects with the shape of an `AppError`, so `toAppError` keeps the message.
        calls.push({ argument, answer, fail: message => reject({ code: 500, message }) })
      }),
    requested: () => calls.map(call => call.argument),
    answer: (index: number, answer: Answer) => act(async () => calls[index]?.answer(answer)),
    fail: (index: number, message: string) => act(async () => calls[index]?.fail(message)),
  }
}
