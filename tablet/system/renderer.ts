/*
 * Gives React the functions it calls to build, measure and command views. React assembles plain
 * nodes, which don't affect `screen` until `completeRoot` commits them. Measuring and commands
 * then find the committed view by its tag. Events go the other way, through `screen.dispatch`,
 * which is replaced as soon as React registers its handler.
 */
import { createModule, type Engine } from './engine'
import type { Screen } from './screen'
import type { Fiber, Props, ShadowNode } from './view'

type Measured = (...values: number[]) => void

const priorities = { default: 0, discrete: 1, continuous: 2, idle: 3 }

/** Returns a view's props with a change applied. A null value in the change removes the prop. */
function changed(props: Props, change: Props | null): Props {
  // Drops undefined values as well as null ones, but keeps 0, false and empty strings.
  return Object.fromEntries(Object.entries({ ...props, ...change }).filter(([, value]) => value != null))
}

/**
 * Simulates the native functions with which React builds and measures views. The real ones are in
 * UIManagerBinding.cpp and NativeDOM.cpp.
 */
export function simulateRenderer(engine: Engine, screen: Screen) {
  // Clones keep their tag, so an older clone of a node still leads to the current view. The result
  // is undefined before the first commit and after unmounting.
  const viewOf = (node: ShadowNode) => screen.views.get(node.tag)
  let priority = priorities.default

  const building = {
    createNode(tag: number, name: string, _root: number, props: Props | null, fiber: Fiber): ShadowNode {
      return { tag, name, props: changed({}, props), children: [], fiber }
    },
    // Needs a fresh array: `appendChild` changes it in place and would otherwise alter the node
    // that is already committed.
    cloneNodeWithNewChildren: (node: ShadowNode) => ({ ...node, children: [] }),
    cloneNodeWithNewProps: (node: ShadowNode, change: Props) => ({
      ...node,
      props: changed(node.props, change),
    }),
    cloneNodeWithNewChildrenAndProps: (node: ShadowNode, change: Props) => ({
      ...node,
      props: changed(node.props, change),
      children: [],
    }),
    appendChild: (parent: ShadowNode, child: ShadowNode) => parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set: ShadowNode[], child: ShadowNode) => set.push(child),
    completeRoot: (_root: number, set: ShadowNode[]) => screen.commit(set),
    findShadowNodeByTag_DEPRECATED: (tag: number) => screen.views.get(tag)?.node,
  }

  const measuring = {
    measure(node: ShadowNode, done: Measured) {
      const view = viewOf(node)
      if (!view) return done(0, 0, 0, 0, 0, 0)
      const { frame, box } = view
      done(frame.x, frame.y, box.width, box.height, box.x, box.y)
    },
    /** Measures from the top of the display, so `y` includes the height of the status bar. */
    measureInWindow(node: ShadowNode, done: Measured) {
      const view = viewOf(node)
      if (!view) return done(0, 0, 0, 0)
      const { x, y, width, height } = view.box
      done(x, y, width, height)
    },
    /** Measures a view's position within one of its ancestors. Ignores the scroll position. */
    measureLayout(node: ShadowNode, outer: ShadowNode, fail: () => void, done: Measured) {
      // The path starts at the view itself. If its frame has y 10 and its parent, at y 30, lies
      // directly in `outer`, then `depth` is 2 and y is 10 + 30 = 40. The frame of `outer` isn't
      // added.
      const path = viewOf(node)?.path ?? []
      const depth = path.findIndex(view => view.node.tag === outer.tag)
      if (!path[0] || depth < 0) return fail()
      const sum = (way: 'x' | 'y') => path.slice(0, depth).reduce((sum, view) => sum + view.frame[way], 0)
      done(sum('x'), sum('y'), path[0].frame.width, path[0].frame.height)
    },
  }

  const events = {
    registerEventHandler(handler: Screen['dispatch']) {
      screen.dispatch = (...event) => {
        // React reads this through `unstable_getCurrentEventPriority` while the handler runs. The
        // `finally` resets it even if the handler throws, so that later updates don't count as
        // discrete.
        priority = priorities.discrete
        try {
          handler(...event)
        } finally {
          priority = priorities.default
        }
      }
    },
    dispatchCommand(node: ShadowNode, name: string, values: unknown[]) {
      // The view is looked up when the task runs, so a command to a view unmounted by then is
      // dropped.
      engine.clock.after(0, () => {
        const view = viewOf(node)
        if (view) for (const listener of screen.on.command) listener(view, name, values)
      })
    },
    unstable_getCurrentEventPriority: () => priority,
    unstable_DefaultEventPriority: priorities.default,
    unstable_DiscreteEventPriority: priorities.discrete,
    unstable_ContinuousEventPriority: priorities.continuous,
    unstable_IdleEventPriority: priorities.idle,
  }

  Object.assign(engine.global, {
    nativeFabricUIManager: createModule({ ...building, ...measuring, ...events }),
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  })
  engine.addModule(
    'NativeDOMCxx',
    createModule({
      ...measuring,
      linkRootNode: () => screen.root.node,
      isConnected: (node: ShadowNode) => screen.views.has(node.tag),
      getChildNodes: () => [],
      getBoundingClientRect(node: ShadowNode) {
        const rectangle: number[] = []
        // `measureInWindow` calls back synchronously, so the array is filled before it is
        // returned. A node without a view gives four zeros.
        measuring.measureInWindow(node, (...values) => rectangle.push(...values))
        return rectangle
      },
    }),
  )
}
