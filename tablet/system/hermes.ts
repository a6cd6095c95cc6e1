import vm from 'node:vm'
import type { Clock } from './clock'

/** Features of Node.js that not every version of Hermes has. */
const missingInHermes = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'Intl.DisplayNames',
  'Intl.ListFormat',
  'Intl.Locale',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
  'Iterator',
  'Map.groupBy',
  'Object.groupBy',
  'Promise.try',
  'Promise.withResolvers',
  'WebAssembly',
  'console',
]

/** Creates a JavaScript context with the features of Hermes. Its dates follow the simulated clock. */
export function createHermes(clock: Clock) {
  // `DONT_CONTEXTIFY` makes access to global variables much faster.
  const context = vm.createContext(vm.constants.DONT_CONTEXTIFY)
  const global: Record<string, unknown> = vm.runInContext('globalThis', context)
  for (const name of missingInHermes) vm.runInContext(`delete ${name}`, context)

  const OwnDate: DateConstructor = vm.runInContext('Date', context)
  // Node.js can parse "2026/12/26" and "12/26/2026". Hermes can't, so replace such strings with an invalid
  // date.
  const readable = (value: unknown) => (typeof value === 'string' && value.includes('/') ? '' : value)
  OwnDate.now = () => clock.now
  global.Date = new Proxy(OwnDate, {
    construct: (target, values, kind) =>
      Reflect.construct(target, values.length > 0 ? values.map(readable) : [clock.now], kind),
  })

  // Without `hasPromise`, React Native installs its own `Promise`, which causes an endless recursion here.
  Object.assign(global, { HermesInternal: { hasPromise: () => true }, TextEncoder, atob, btoa })
  return { global, run: (script: vm.Script) => script.runInContext(context) }
}
