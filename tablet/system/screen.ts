import { MeasureMode } from 'yoga-layout'
import { NAVIGATION_BAR, type Size, STATUS_BAR } from './display'
import type { Engine } from './engine'
import { setStyle } from './style'
import { measureText } from './text'
import { type Fiber, type ShadowNode, View } from './view'

type Listener = (view: View) => void

/** Android's default padding of text fields (AndroidTextInputComponentDescriptor.h). */
const FIELD_PADDING = { paddingHorizontal: 4, paddingVertical: 10 }

/**
 * Tree of all views, laid out by Yoga. The app's window covers the whole display, including the area behind
 * the system bars and the keyboard.
 */
export class Screen {
  readonly root: View
  /** Views by their React tag. */
  readonly views = new Map<number, View>()
  /** Event listeners. For example, the `mount` listeners are called for each new view. */
  readonly on = {
    mount: [] as Listener[],
    unmount: [] as Listener[],
    layout: [] as (() => void)[],
    command: [] as ((view: View, name: string, values: unknown[]) => void)[],
  }
  /** Sends an event to React. Does nothing until React has registered its event handler. */
  dispatch = (_fiber: Fiber | null, _type: string, _event: object) => {}
  private readonly reportedFrames = new WeakMap<View, string>()

  constructor(
    private readonly engine: Engine,
    readonly size: Size,
    fontScale: number,
  ) {
    this.root = new View(
      { tag: 1, name: 'Root', props: size, children: [], fiber: null },
      undefined,
      fontScale,
    )
    setStyle(this.root.yoga, size)
    this.on.mount.push(view => {
      if (view.isModal) this.send(view, 'topShow')
      if (view.name !== 'RNCSafeAreaProvider') return
      const insets = { top: STATUS_BAR, right: 0, bottom: NAVIGATION_BAR, left: 0 }
      this.send(view, 'topInsetsChange', { insets, frame: view.box })
    })
  }

  /** All windows, from back to front. Each modal has its own window. */
  get windows() {
    return [this.root, ...[...this.views.values()].filter(view => view.isModal)]
  }

  get topWindow() {
    return this.windows.at(-1) ?? this.root
  }

  /** Sends an event to React after the current task has finished. */
  send(view: View, type: string, event: object = {}) {
    const { fiber, tag } = view.node
    this.engine.clock.after(0, () => this.dispatch(fiber, type, { target: tag, ...event }))
  }

  commit(children: ShadowNode[]) {
    const created: View[] = []
    this.update(this.root, { ...this.root.node, children }, created)
    this.root.yoga.calculateLayout(this.size.width, this.size.height)
    for (const view of this.views.values()) if (view.props.onLayout) this.reportFrame(view)
    for (const view of created) for (const listener of this.on.mount) listener(view)
    for (const listener of this.on.layout) listener()
  }

  /** Removes all views and their measure functions. Otherwise, Yoga would keep the whole app in memory. */
  switchOff() {
    this.remove(this.root)
  }

  private update(view: View, node: ShadowNode, created: View[]) {
    const before = view.node
    const isNew = !this.views.has(node.tag)
    if (node === before && !isNew) return
    view.node = node
    if (isNew) {
      this.views.set(node.tag, view)
      created.push(view)
    }
    if (isNew || node.props !== before.props) setStyle(view.yoga, this.styleOf(view))
    if (node.props.text !== before.props.text) view.typed = undefined
    if (!view.isText && !view.isField) return this.updateChildren(view, created)
    if (isNew)
      view.yoga.setMeasureFunc((room, mode, limit, limitMode) => {
        const { width, height } = measure(view, mode === MeasureMode.Undefined ? Infinity : room)
        // On Android, unlike in a browser, a text is never taller than its parent allows
        // (TextLayoutManager.cpp).
        return { width, height: limitMode === MeasureMode.Undefined ? height : Math.min(height, limit) }
      })
    else view.yoga.markDirty()
  }

  private updateChildren(view: View, created: View[]) {
    const children = view.node.children.map(node => {
      if (node.name === 'RCTRawText') this.engine.reportProblem(`"${node.props.text}" stands outside a text`)
      const child = this.views.get(node.tag) ?? new View(node, view)
      this.update(child, node, created)
      return child
    })
    if (
      children.length === view.children.length &&
      children.every((child, at) => child === view.children[at])
    )
      return
    for (const child of view.children) {
      view.yoga.removeChild(child.yoga)
      if (!children.includes(child)) this.remove(child)
    }
    for (const [index, child] of children.entries()) view.yoga.insertChild(child.yoga, index)
    view.children = children
  }

  private remove(view: View) {
    for (const child of view.children) this.remove(child)
    view.yoga.unsetMeasureFunc()
    this.views.delete(view.node.tag)
    for (const listener of this.on.unmount) listener(view)
  }

  private styleOf({ props, isModal, isField }: View) {
    if (isModal) return { ...props, ...this.size }
    return isField && props.padding === undefined ? { ...FIELD_PADDING, ...props } : props
  }

  private reportFrame(view: View) {
    const layout = view.frame
    if (this.reportedFrames.get(view) === JSON.stringify(layout)) return
    this.reportedFrames.set(view, JSON.stringify(layout))
    this.send(view, 'topLayout', { layout })
  }
}

function measure({ text, textProps: props, isField }: View, room: number) {
  if (!isField) return measureText(text, props, room)
  return measureText(
    text || props.placeholder || 'I',
    props.multiline ? props : { ...props, numberOfLines: 1 },
    room,
  )
}
