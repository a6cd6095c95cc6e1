import { randomUUID } from 'node:crypto'
import type { Engine } from '../system/engine'

type Listener = (...values: unknown[]) => void

class EventEmitter {
  readonly #listeners: Record<string, Set<Listener>> = {}

  addListener(event: string, listener: Listener) {
    this.#listeners[event] = new Set(this.#listeners[event]).add(listener)
    return { remove: () => this.removeListener(event, listener) }
  }

  removeListener(event: string, listener: Listener) {
    this.#listeners[event]?.delete(listener)
  }

  removeAllListeners(event: string) {
    this.#listeners[event]?.clear()
  }

  emit(event: string, ...values: unknown[]) {
    for (const listener of this.#listeners[event] ?? []) listener(...values)
  }
}

/** Base class of the native objects that Expo modules provide, such as files. */
export class SharedObject extends EventEmitter {
  release() {}
}

/** Simulates Expo's native core. Call `addModule` to add a simulated Expo module. */
export class Expo {
  private readonly modules: Record<string, EventEmitter> = {}

  constructor(engine: Engine) {
    engine.global.expo = {
      modules: this.modules,
      EventEmitter,
      NativeModule: EventEmitter,
      SharedObject,
      SharedRef: SharedObject,
      uuidv4: randomUUID,
      // Always returns the config of the camera view, because the app uses no other native view from Expo.
      getViewConfig: () => ({
        validAttributes: {},
        directEventTypes: { topCameraReady: { registrationName: 'onCameraReady' } },
      }),
    }
  }

  /**
   * Adds a module that `requireNativeModule` can find. Call `emit` on the returned module to send its events.
   */
  addModule(name: string, members: object = {}) {
    const module = Object.assign(new EventEmitter(), { __expo_module_name__: name }, members)
    this.modules[name] = module
    return module
  }
}
