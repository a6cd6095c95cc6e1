import { version } from '../../node_modules/react-native/package.json'
import { PIXELS_PER_POINT, type Size, STATUS_BAR } from '../system/display'
import { type Engine, idle } from '../system/engine'

type Animation = { toValue?: number; iterations?: number }
type Done = (result: unknown) => void

const withoutAnswers = [
  'Appearance',
  'BlobModule',
  'DevLoadingView',
  'DevMenu',
  'DevSettings',
  'DeviceEventManager',
  // What it is told has been logged before.
  'ExceptionsManager',
  'FileReaderModule',
  'LogBox',
  'NativeIdleCallbacksCxx',
  'NativeReactNativeFeatureFlagsCxx',
  'RNCSafeAreaContext',
  'RNCWebViewModule',
  'RNSModule',
  'RNSVGRenderableModule',
  'SoundManager',
  'UIManager',
  'WebSocketModule',
]

/** React Native's own modules, and those that only come with a kind of view. */
export function playReactNative(engine: Engine, { width, height }: Size) {
  const scale = PIXELS_PER_POINT
  const [major, minor, patch] = version.split('.').map(Number)
  const pixels = {
    width: width * scale,
    height: height * scale,
    scale,
    fontScale: 1,
    densityDpi: 160 * scale,
  }
  const constants = {
    AppState: { initialAppState: 'active' },
    DeviceInfo: {
      Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      isEdgeToEdge: true,
    },
    I18nManager: { isRTL: false },
    PlatformConstants: {
      Version: 35,
      Release: '15',
      uiMode: 'normal',
      reactNativeVersion: { major, minor, patch },
      // Keeps the notices of a development build off the screen.
      isTesting: true,
      isDisableAnimations: false,
    },
    // A development bundle starts only if it believes that a server has sent it.
    SourceCode: { scriptURL: 'http://localhost:8081/index.bundle' },
    StatusBarManager: { HEIGHT: STATUS_BAR, DEFAULT_BACKGROUND_COLOR: 0 },
  }
  for (const name of withoutAnswers) engine.addModule(name, idle())
  for (const [name, values] of Object.entries(constants))
    engine.addModule(name, idle({ getConstants: () => values }))

  engine.addModule('NativeMicrotasksCxx', {
    queueMicrotask: (run: () => void) => Promise.resolve().then(run),
  })
  engine.addModule(
    'NativeAnimatedModule',
    idle({
      queueAndExecuteBatchedOperations: undefined,
      // A movement is at its end at once, and an endless one stands still.
      startAnimatingNode(_id: number, _node: number, { toValue, iterations }: Animation, done: Done) {
        if (iterations !== -1) engine.clock.after(0, () => done({ finished: true, value: toValue }))
      },
    }),
  )
  const no = (done: Done) => done(false)
  engine.addModule('AccessibilityInfo', idle({ isReduceMotionEnabled: no, isTouchExplorationEnabled: no }))
  engine.addModule('ImageLoader', idle({ getSize: async () => ({ width: 800, height: 600 }) }))
  engine.addModule('RNSVGSvgViewModule', {
    toDataURL: (_tag: number, _size: Size, done: Done) => done(btoa('a drawing')),
  })
}
