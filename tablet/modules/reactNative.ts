import { version } from '../../node_modules/react-native/package.json'
import { PIXELS_PER_POINT, type Size, STATUS_BAR } from '../system/display'
import { createModule, type Engine } from '../system/engine'

type Animation = { toValue?: number; iterations?: number }
type Done = (result: unknown) => void

const emptyModules = [
  'Appearance',
  'BlobModule',
  'DevLoadingView',
  'DevMenu',
  'DevSettings',
  'DeviceEventManager',
  // React Native already logs errors to the console, so the simulated `ExceptionsManager` has nothing to do.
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

/** Simulates the native modules of React Native, and of libraries such as react-native-svg. */
export function simulateReactNative(engine: Engine, { width, height }: Size, fontScale: number) {
  const scale = PIXELS_PER_POINT
  const [major, minor, patch] = version.split('.').map(Number)
  const pixels = {
    width: width * scale,
    height: height * scale,
    scale,
    fontScale,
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
      // Hides the warnings that development builds show on the screen.
      isTesting: true,
      isDisableAnimations: false,
    },
    // A development bundle only starts if it seems to come from a development server.
    SourceCode: { scriptURL: 'http://localhost:8081/index.bundle' },
    StatusBarManager: { HEIGHT: STATUS_BAR, DEFAULT_BACKGROUND_COLOR: 0 },
  }
  for (const name of emptyModules) engine.addModule(name, createModule())
  for (const [name, values] of Object.entries(constants))
    engine.addModule(name, createModule({ getConstants: () => values }))

  engine.addModule('NativeMicrotasksCxx', {
    queueMicrotask: (run: () => void) => Promise.resolve().then(run),
  })
  engine.addModule(
    'NativeAnimatedModule',
    createModule({
      queueAndExecuteBatchedOperations: undefined,
      // Animations finish immediately. Endless ones don't start.
      startAnimatingNode(_id: number, _node: number, { toValue, iterations }: Animation, done: Done) {
        if (iterations !== -1) engine.clock.after(0, () => done({ finished: true, value: toValue }))
      },
    }),
  )
  const no = (done: Done) => done(false)
  engine.addModule(
    'AccessibilityInfo',
    createModule({ isReduceMotionEnabled: no, isTouchExplorationEnabled: no }),
  )
  engine.addModule('ImageLoader', createModule({ getSize: async () => ({ width: 800, height: 600 }) }))
  engine.addModule('RNSVGSvgViewModule', {
    toDataURL: (_tag: number, _size: Size, done: Done) => done(btoa('a drawing')),
  })
}
