import { type Box, overlap, type Point } from './display'
import { createYogaNode } from './style'
import { scaleText } from './text'

/** Props of a native view. Each style property is a separate prop. */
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

/** A node in React's internal tree. */
export type Fiber = { return: Fiber | null; type?: unknown; memoizedProps?: { value?: unknown } }

/**
 * The renderer creates a node for each native view. Committed nodes are immutable, so a change creates a new
 * node with the same tag.
 */
export type ShadowNode = {
  tag: number
  name: string
  props: Props
  children: ShadowNode[]
  fiber: Fiber | null
}

const textOf = (node: ShadowNode): string =>
  node.name === 'RCTRawText' ? (node.props.text ?? '') : node.children.map(textOf).join('')

/** A native view on the simulated tablet. Remains the same object when React changes the view's props. */
export class View {
  readonly yoga = createYogaNode()
  children: View[] = []
  /** Scroll position. */
  offset: Point = { x: 0, y: 0 }
  /** Text that the field shows instead of its `text` prop. */
  typed?: string

  constructor(
    public node: ShadowNode,
    readonly parent?: View,
    /** The system font size that the user has selected, relative to the default size. */
    private readonly fontScale: number = parent?.fontScale ?? 1,
  ) {}

  get name() {
    return this.node.name
  }

  get props() {
    return this.node.props
  }

  /** `props` with the text sizes that result from the system font size. */
  get textProps() {
    return scaleText(this.props, this.fontScale)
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

  get text() {
    return this.isField ? (this.typed ?? this.props.text ?? textOf(this.node)) : textOf(this.node)
  }

  /** The view and its ancestors, up to the nearest modal. */
  get path(): View[] {
    return this.parent && !this.isModal ? [this, ...this.parent.path] : [this]
  }

  /** The children from back to front, without modals and hidden views. */
  get layers() {
    return this.children
      .filter(child => !child.isHidden && !child.isModal)
      .sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0))
  }

  /** Position and size relative to the parent view, as calculated by Yoga. */
  get frame(): Box {
    const { left, top, width, height } = this.yoga.getComputedLayout()
    return { x: left, y: top, width, height }
  }

  /** Position and size on the display. */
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

  /** The part of `box` that isn't clipped by ancestors. */
  get shownBox() {
    return this.path.reduce((box, view) => (view.clips ? overlap(box, view.box) : box), this.box)
  }

  /** Describes the view in the error messages of failed tests. */
  toString() {
    const { x, y, width, height } = this.box
    const name = this.props.accessibilityLabel ?? this.props.placeholder ?? this.text.slice(0, 60)
    return `${this.name} "${name}", ${width} × ${height} at ${x}, ${y}`
  }
}
