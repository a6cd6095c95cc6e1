import { expect, onTestFinished } from 'vitest'
import type { AllRoutes } from '#/utils/navigation'
import { simulateDevice } from './modules/device'
import { Disk } from './modules/disk'
import { simulateDownloads } from './modules/downloads'
import { Expo } from './modules/expo'
import { simulateFileSystem } from './modules/fileSystem'
import { simulateNetwork } from './modules/network'
import { type PushData, simulateNotifications } from './modules/notifications'
import { simulatePictures } from './modules/pictures'
import { simulateReactNative } from './modules/reactNative'
import { simulateSqlite } from './modules/sqlite'
import { closeAll, currentRoute, navigate } from './navigation'
import type { Size } from './system/display'
import { Engine } from './system/engine'
import { Finger } from './system/finger'
import { Keyboard } from './system/keyboard'
import { simulateRenderer } from './system/renderer'
import { Screen } from './system/screen'
import { simulateScrolling } from './system/scrolling'
import type { View } from './system/view'

/** Accessibility label, text or placeholder of a view. */
export type Name = string | RegExp
type Options = { size?: Size; fontScale?: number; startedBy?: PushData }
export type Tablet = Awaited<ReturnType<typeof startTablet>>

/** Harmless warning: the chart library reports that an optional package is missing. */
const HARMLESS = /gesture-handler is not installed/

/**
 * Starts a simulated tablet with the app. The test fails if the app reports an unexpected warning or error.
 */
export async function startTablet(options: Options = {}) {
  const { size = { width: 1280, height: 800 }, fontScale = 1, startedBy } = options
  const engine = new Engine()
  const { clock } = engine
  const screen = new Screen(engine, size, fontScale)
  simulateRenderer(engine, screen)
  simulateScrolling(screen)
  const keyboard = new Keyboard(engine, screen)
  const finger = new Finger(clock, screen, keyboard)

  // To simulate another native module, add a function such as `simulateSqlite` to modules/ and call it here.
  const expo = new Expo(engine)
  const disk = new Disk()
  const network = simulateNetwork(engine, expo, disk)
  const intents = simulateDevice(engine, expo)
  const choices = simulatePictures(expo, screen, disk)
  const notifications = simulateNotifications(expo, startedBy)
  simulateReactNative(engine, size, fontScale)
  simulateFileSystem(engine, expo, disk, network)
  simulateSqlite(expo)
  const downloads = simulateDownloads(engine, disk, network)

  /** Returns the views of the topmost modal or screen, including those that the user must scroll to. */
  const views = () => shownIn(screen.topWindow)
  const texts = () => views().flatMap(view => (view.isText && /[\p{L}\d]/u.test(view.text) ? view.text : []))
  const route = () => currentRoute(screen)
  /** Returns the warnings and errors reported since the previous call of this function. */
  const takeProblems = () => engine.problems.splice(0).filter(text => !HARMLESS.test(text))

  function find(name: Name, nth = 0, among = views()) {
    const view = among.filter(view => isCalled(view, name)).at(nth)
    if (!view)
      throw new Error(`No element is called "${name}". The texts are: ${texts().join(' | ').slice(0, 1000)}`)
    return view
  }

  const fields = () => views().filter(view => view.isField)
  const field = (name: Name, nth = 0) => find(name, nth, fields())
  const tap = (what: Name | View, nth = 0) => finger.tap(isName(what) ? find(what, nth) : what)

  /** Taps a field and replaces its text. The field keeps the focus. */
  async function type(where: Name | View, text: string) {
    await tap(isName(where) ? field(where) : where)
    keyboard.write(text)
    await clock.rest()
  }

  /** Presses the back key. If the keyboard is open, this only closes the keyboard. */
  async function back() {
    if (keyboard.isOpen) keyboard.setOpen(false)
    else if (screen.topWindow.isModal) screen.send(screen.topWindow, 'topRequestClose')
    else engine.emit('hardwareBackPress')
    await clock.rest()
  }

  async function open<Route extends keyof AllRoutes>(route: Route, params?: AllRoutes[Route]) {
    navigate(screen, route, params)
    await clock.rest()
  }

  /** Closes all screens and resets the tabs. */
  async function startOver() {
    closeAll(screen)
    await clock.rest()
  }

  async function logIn(user = 'ha.nt') {
    await type('Tên đăng nhập', user)
    await back()
    await type('Mật khẩu', 'velquin')
    await back()
    await tap('Đăng nhập', -1)
  }

  onTestFinished(() => {
    screen.switchOff()
    expect(takeProblems()).toEqual([])
  })
  engine.start()
  await clock.rest()

  const parts = {
    engine,
    screen,
    keyboard,
    finger,
    disk,
    network,
    downloads,
    intents,
    choices,
    notifications,
  }
  const looking = { views, texts, fields, route, find, field, takeProblems }
  const doing = { tap, type, back, open, startOver, logIn, rest: (span?: number) => clock.rest(span) }
  return { ...parts, ...looking, ...doing }
}

function isName(what: Name | View): what is Name {
  return typeof what === 'string' || what instanceof RegExp
}

function isCalled(view: View, name: Name) {
  const names = [view.props.accessibilityLabel, view.props.placeholder, view.isText ? view.text : undefined]
  return names.some(
    text => text !== undefined && (typeof name === 'string' ? text === name : name.test(text)),
  )
}

function shownIn(view: View): View[] {
  if (view.props.importantForAccessibility === 'no-hide-descendants') return []
  const layers = view.name === 'RNSScreenStack' ? view.layers.slice(-1) : view.layers
  return [view, ...layers.flatMap(shownIn)]
}
