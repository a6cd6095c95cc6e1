import { type Box, overlap, type Point } from './display'
import { createYogaNode } from './style'

/** A view's properties as the renderer hands them over, with its style spread among them; those that are read here. */
export type Props = {
  accessibilityLabel?: string
  accessibilityState?: { disabled?: boolean; selected?: boolean }
  activityState?: number
  autoFocus?: boolean
  display?: string
  editable?: boolean
  fontFamily?: string
  fontSize?: number
  fontWeight?: string
  lineHeight?: number
  maxLength?: number
  multiline?: boolean
  numberOfLines?: number
  overflow?: string
  placeholder?: string
  pointerEvents?: string
  scrollEnabled?: boolean
  showSoftInputOnFocus?: boolean
  source?: { uri?: string }[]
  text?: string
  transform?: { rotate?: string; translateX?: number; translateY?: number }[]
  zIndex?: number
  [other: string]: unknown
}

/** React's own record of a component. */
export type Fiber = { return: Fiber | null; type?: unknown; memoizedProps?: { value?: unknown } }

/** What the renderer builds. It never changes one that it has committed, but clones it under the same tag. */
export type ShadowNode = {
  tag: number
  name: string
  props: Props
  children: ShadowNode[]
  fiber: Fiber | null
}

const textOf = (node: ShadowNode): string =>
  node.name === 'RCTRawText' ? (node.props.text ?? '') : node.children.map(textOf).join('')

/** A view on the screen: it lives from the first commit of its tag to the last. */
export class View {
  readonly yoga = createYogaNode()
  children: View[] = []
  /** How far a scroll view is scrolled. */
  offset: Point = { x: 0, y: 0 }
  /** What a field holds, where that isn't what the application has given it. */
  typed?: string

  constructor(
    public node: ShadowNode,
    readonly parent?: View,
  ) {}

  get name() {
    return this.node.name
  }

  get props() {
    return this.node.props
  }

  get isText() {
    return this.name === 'RCTText'
  }

  get isField() {
    return this.name === 'AndroidTextInput'
  }

  get isModal() {
    return this.name === 'RCTModalHostView'
  }

  get isScroller() {
    return this.name === 'RCTScrollView' || this.name === 'AndroidHorizontalScrollView'
  }

  get isHidden() {
    return this.props.display === 'none' || this.props.activityState === 0
  }

  get clips() {
    return this.isScroller || this.props.overflow === 'hidden'
  }

  /** What a field holds; else all texts in the view. */
  get text() {
    return this.isField ? (this.typed ?? this.props.text ?? textOf(this.node)) : textOf(this.node)
  }

  /** The view itself and those around it, up to its window. A modal is a window of its own. */
  get path(): View[] {
    return this.parent && !this.isModal ? [this, ...this.parent.path] : [this]
  }

  /** The children that are drawn in it, from the back to the front. */
  get layers() {
    return this.children
      .filter(child => !child.isHidden && !child.isModal)
      .sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0))
  }

  /** In its parent, as Yoga has laid it out. */
  get frame(): Box {
    const { left, top, width, height } = this.yoga.getComputedLayout()
    return { x: left, y: top, width, height }
  }

  /** On the display, as it is scrolled and shifted. */
  get box(): Box {
    const { frame, parent } = this
    if (!parent || this.isModal) return { ...frame, x: 0, y: 0 }
    const outer = parent.box
    const shift = (way: 'translateX' | 'translateY') =>
      Number(this.props.transform?.find(step => step[way])?.[way]) || 0
    const x = outer.x - parent.offset.x + frame.x + shift('translateX')
    const y = outer.y - parent.offset.y + frame.y + shift('translateY')
    return { ...frame, x, y }
  }

  /** What the views around it leave of its box. */
  get shownBox() {
    return this.path.reduce((box, view) => (view.clips ? overlap(box, view.box) : box), this.box)
  }

  /** For the messages of tests. */
  toString() {
    const { x, y, width, height } = this.box
    const name = this.props.accessibilityLabel ?? this.props.placeholder ?? this.text.slice(0, 60)
    return `${this.name} "${name}", ${width} × ${height} at ${x}, ${y}`
  }
}
