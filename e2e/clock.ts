/**
 * The stand-in makes its records up around the present. So that a test meets the same ones on every day, the tests,
 * their pages and the stand-in all take the beginning of a run for this moment.
 */
const BEGINNING = '2026-12-23T10:00:00+07:00'

// Whatever the run starts inherits it.
process.env.CLOCK_AHEAD ??= `${Date.parse(BEGINNING) - Date.now()}`
export const clockAhead = Number(process.env.CLOCK_AHEAD)

/** Also runs in the pages, so it can use nothing from outside. */
export function moveClock(ahead: number) {
  const { now } = Date
  Date.now = () => now() + ahead
  globalThis.Date = new Proxy(Date, {
    construct: (target, args, made) =>
      Reflect.construct(target, args.length > 0 ? args : [target.now()], made),
  })
}

moveClock(clockAhead)
