import vm from 'node:vm'
import type { Clock } from './clock'

/** Node has them and Hermes has not. The type check keeps them out of our sources, but not out of the packages. */
const lacking = [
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

/** A realm that has what Hermes has, and whose dates follow the clock. */
export function createHermes(clock: Clock) {
  // Globals are read much faster in a plain realm.
  const context = vm.createContext(vm.constants.DONT_CONTEXTIFY)
  const global: Record<string, unknown> = vm.runInContext('globalThis', context)
  for (const name of lacking) vm.runInContext(`delete ${name}`, context)

  const OwnDate: DateConstructor = vm.runInContext('Date', context)
  // Node also reads "2026/12/26" and "12/26/2026".
  const readable = (value: unknown) => (typeof value === 'string' && value.includes('/') ? '' : value)
  OwnDate.now = () => clock.now
  global.Date = new Proxy(OwnDate, {
    construct: (target, values, kind) =>
      Reflect.construct(target, values.length > 0 ? values.map(readable) : [clock.now], kind),
  })

  // Without `hasPromise` React Native brings a Promise of its own, which recurses without end here.
  Object.assign(global, { HermesInternal: { hasPromise: () => true }, TextEncoder, atob, btoa })
  return { global, run: (script: vm.Script) => script.runInContext(context) }
}
