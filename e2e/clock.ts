/**
 * Date and time at which every test run starts. The stand-in server creates its records relative to the
 * current date, so a fixed start gives every run the same records.
 */
const RUN_START = '2026-12-23T10:00:00+07:00'

// Playwright's worker processes and the stand-in server inherit this variable, so all of them use the same
// clock offset.
process.env.CLOCK_AHEAD ??= `${Date.parse(RUN_START) - Date.now()}`
export const clockOffset = Number(process.env.CLOCK_AHEAD)

/**
 * Shifts the current date by an offset in milliseconds. Also runs inside the browser, so it can't use any
 * variables from outside the function.
 */
export function shiftClock(offset: number) {
  const { now } = Date
  Date.now = () => now() + offset
  globalThis.Date = new Proxy(Date, {
    construct: (target, args, made) =>
      Reflect.construct(target, args.length > 0 ? args : [target.now()], made),
  })
}

shiftClock(clockOffset)
