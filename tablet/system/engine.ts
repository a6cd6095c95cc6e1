import { readdirSync, readFileSync } from 'node:fs'
import { Script } from 'node:vm'
import { Clock } from './clock'
import { createHermes } from './hermes'

type Callable = Record<string, (...values: unknown[]) => void>

/**
 * Output folder of `npm run tablet`. The bundle in it is a development build, because other builds don't
 * report React Native's warnings.
 */
const FOLDER = 'node_modules/.cache/tablet/_expo/static/js/android'
const file = `${FOLDER}/${readdirSync(FOLDER).find(name => name.endsWith('.js'))}`
const bundle = new Script(readFileSync(file, 'utf8'), { filename: file })

/** Name under which index.ts registers the root component. */
export const ROOT_COMPONENT = 'RurezavODOVU'
/** Milliseconds between two frames. A low frame rate makes the tests faster. */
const FRAME_DURATION = 50
const WARNING = 2

/** Creates a simulated native module. Methods that aren't in `members` do nothing. */
export function createModule(members: object = {}) {
  const nothing = (name: string | symbol) => (name === 'getConstants' ? () => ({}) : () => {})
  return new Proxy(members, {
    get: (_, name) => (name in members ? Reflect.get(members, name) : nothing(name)),
  })
}

/** Runs the app's JavaScript bundle. Replaces React Native's ReactInstance.cpp and TimerManager.cpp. */
export class Engine {
  /** Warnings, errors and crashes of the app. `startTablet` checks this list at the end of each test. */
  readonly problems: string[] = []
  readonly clock = new Clock(error => this.reportProblem(error))
  private readonly hermes = createHermes(this.clock)
  readonly global = this.hermes.global
  private readonly modules: Record<string, object> = {}
  private readonly callables: Record<string, () => Callable> = {}

  constructor() {
    const { clock } = this
    const cancel = (id: number) => clock.cancel(id)
    Object.assign(this.global, {
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, create: () => Callable) => {
        this.callables[name] = create
      },
      nativeModuleProxy: this.modules,
      nativeLoggingHook: (text: string, level: number) => level >= WARNING && this.reportProblem(text),
      nativePerformanceNow: () => clock.now,
      setTimeout: (run: Callable[string], delay = 0, ...values: unknown[]) =>
        clock.after(Math.max(1, delay || 0), () => void run(...values)),
      setInterval: (run: () => void, period = 0) => clock.every(Math.max(1, period), run),
      requestAnimationFrame: (run: (now: number) => void) =>
        clock.after(FRAME_DURATION, () => void run(clock.now)),
      clearTimeout: cancel,
      clearInterval: cancel,
      cancelAnimationFrame: cancel,
    })
  }

  /** Adds a module that `TurboModuleRegistry` and `NativeModules` can find. */
  addModule(name: string, module: object) {
    this.modules[name] = module
  }

  /** Sends an event of a native module to the app. */
  emit(event: string, ...values: unknown[]) {
    this.callables.RCTDeviceEventEmitter?.().emit?.(event, ...values)
  }

  reportProblem(cause: unknown) {
    this.problems.push(String(Object(cause).stack ?? cause).slice(0, 2000))
  }

  start() {
    this.hermes.run(bundle)
    if (this.problems.length > 0) throw new Error(this.problems.join('\n'))
    const parameters = { rootTag: 1, initialProps: {}, fabric: true }
    Object(this.global.RN$AppRegistry).runApplication(ROOT_COMPONENT, parameters)
  }
}
