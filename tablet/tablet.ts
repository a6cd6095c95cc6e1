import { expect, onTestFinished } from 'vitest'
import type { AllRoutes } from '#/utils/navigation'
import { playDevice } from './modules/device'
import { Disk } from './modules/disk'
import { playDownloads } from './modules/downloads'
import { Expo } from './modules/expo'
import { playFileSystem } from './modules/fileSystem'
import { playNetwork } from './modules/network'
import { type PushData, playNotifications } from './modules/notifications'
import { playPictures } from './modules/pictures'
import { playReactNative } from './modules/reactNative'
import { playSqlite } from './modules/sqlite'
import { currentRoute, navigate } from './navigation'
import type { Size } from './system/display'
import { Engine } from './system/engine'
import { Finger } from './system/finger'
import { Keyboard } from './system/keyboard'
import { playRenderer } from './system/renderer'
import { Screen } from './system/screen'
import { playScrolling } from './system/scrolling'
import type { View } from './system/view'

/** A view's accessibility label, its text or its placeholder. */
export type Name = string | RegExp
type Options = { size?: Size; startedBy?: PushData }
export type Tablet = Awaited<ReturnType<typeof startTablet>>

/** The charts look for a package that they can do without. */
const HARMLESS = /gesture-handler is not installed/

/** Switches a tablet on and starts the application. The test fails if anything has warned or failed by its end. */
export async function startTablet({ size = { width: 1280, height: 800 }, startedBy }: Options = {}) {
  const engine = new Engine()
  const { clock } = engine
  const screen = new Screen(engine, size)
  playRenderer(engine, screen)
  playScrolling(screen)
  const keyboard = new Keyboard(engine, screen)
  const finger = new Finger(clock, screen, keyboard)

  // A new native module is played in a file of modules/, after its Kotlin source, and switched on here.
  const expo = new Expo(engine)
  const disk = new Disk()
  const network = playNetwork(engine, expo, disk)
  const intents = playDevice(engine, expo)
  const choices = playPictures(expo, screen, disk)
  const notifications = playNotifications(expo, startedBy)
  playReactNative(engine, size)
  playFileSystem(engine, expo, disk, network)
  playSqlite(expo)
  const downloads = playDownloads(engine, disk, network)

  /** What the user has before him: the topmost modal or screen, without the pages beside the shown one. */
  const views = () => shownIn(screen.topWindow)
  const texts = () => views().flatMap(view => (view.isText && /[\p{L}\d]/u.test(view.text) ? view.text : []))
  const route = () => currentRoute(screen)
  /** Those since the last asking. */
  const takeComplaints = () => engine.complaints.splice(0).filter(text => !HARMLESS.test(text))

  function find(name: Name, nth = 0, among = views()) {
    const view = among.filter(view => isCalled(view, name)).at(nth)
    if (!view)
      throw new Error(`No element is called "${name}". The texts are: ${texts().join(' | ').slice(0, 1000)}`)
    return view
  }

  const fields = () => views().filter(view => view.isField)
  const field = (name: Name, nth = 0) => find(name, nth, fields())
  const tap = (what: Name | View, nth = 0) => finger.tap(isName(what) ? find(what, nth) : what)

  /** Touches a field and types in place of what it holds. The field keeps the focus. */
  async function type(where: Name | View, text: string) {
    await tap(isName(where) ? field(where) : where)
    keyboard.write(text)
    await clock.rest()
  }

  /** The system's key: it closes the keyboard, else a modal, else it is the application's. */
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

  async function logIn(user = 'ha.nt') {
    await type('Tên đăng nhập', user)
    await back()
    await type('Mật khẩu', 'velquin')
    await back()
    await tap('Đăng nhập', -1)
  }

  onTestFinished(() => {
    screen.switchOff()
    expect(takeComplaints()).toEqual([])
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
  const looking = { views, texts, fields, route, find, field, takeComplaints }
  const doing = { tap, type, back, open, logIn, rest: (span?: number) => clock.rest(span) }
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
