import { readdirSync, readFileSync } from 'node:fs'
import { Script } from 'node:vm'
import { Clock } from './clock'
import { createHermes } from './hermes'

type Callable = Record<string, (...values: unknown[]) => void>

/** Where `npm run tablet` exports to. It is a development bundle, for only that one has React Native's warnings. */
const FOLDER = 'node_modules/.cache/tablet/_expo/static/js/android'
const file = `${FOLDER}/${readdirSync(FOLDER).find(name => name.endsWith('.js'))}`
const bundle = new Script(readFileSync(file, 'utf8'), { filename: file })

/** The name that the activity asks for. */
export const ROOT_COMPONENT = 'RurezavODOVU'
/** Few pictures a second, for each of them has to be laid out. */
const FRAME = 50
const WARNING = 2

/** A module whose every other method does nothing. */
export function idle(members: object = {}) {
  const nothing = (name: string | symbol) => (name === 'getConstants' ? () => ({}) : () => {})
  return new Proxy(members, {
    get: (_, name) => (name in members ? Reflect.get(members, name) : nothing(name)),
  })
}

/** Runs the bundle, with what ReactInstance.cpp and TimerManager.cpp give it. */
export class Engine {
  /** Warnings, errors and crashes. A screen that fails shows a friendly text, so only these tell of it. */
  readonly complaints: string[] = []
  readonly clock = new Clock(error => this.complain(error))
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
      nativeLoggingHook: (text: string, level: number) => level >= WARNING && this.complain(text),
      nativePerformanceNow: () => clock.now,
      setTimeout: (run: Callable[string], delay = 0, ...values: unknown[]) =>
        clock.after(Math.max(1, delay || 0), () => void run(...values)),
      setInterval: (run: () => void, period = 0) => clock.every(Math.max(1, period), run),
      requestAnimationFrame: (run: (now: number) => void) => clock.after(FRAME, () => void run(clock.now)),
      clearTimeout: cancel,
      clearInterval: cancel,
      cancelAnimationFrame: cancel,
    })
  }

  /** What `TurboModuleRegistry` and `NativeModules` find under that name. */
  addModule(name: string, module: object) {
    this.modules[name] = module
  }

  /** An event of a module that `addModule` has entered. */
  emit(event: string, ...values: unknown[]) {
    this.callables.RCTDeviceEventEmitter?.().emit?.(event, ...values)
  }

  complain(cause: unknown) {
    this.complaints.push(String(Object(cause).stack ?? cause).slice(0, 2000))
  }

  start() {
    this.hermes.run(bundle)
    if (this.complaints.length > 0) throw new Error(this.complaints.join('\n'))
    const parameters = { rootTag: 1, initialProps: {}, fabric: true }
    Object(this.global.RN$AppRegistry).runApplication(ROOT_COMPONENT, parameters)
  }
}
