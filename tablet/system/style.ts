import Yoga, {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout'
import { PIXELS_PER_POINT } from './display'

/**
 * How to set a style property on a Yoga node. For example, `['setMargin', Edge.Left]` stands for
 * `setMargin(Edge.Left, value)`.
 */
type Setter = [method: string, ...first: number[]]

// Same settings as in YogaLayoutableShadowNode.cpp.
const config = Yoga.Config.create()
config.setErrata(Errata.All)
config.setPointScaleFactor(PIXELS_PER_POINT)

export const createYogaNode = () => Yoga.Node.create(config)

const pascal = (name: string) => name.replace(/(?:^|-)(.)/g, (_, letter) => letter.toUpperCase())

/** Maps a style property to the Yoga enum that lists its values. */
const words: Record<string, Record<string, unknown>> = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  display: Display,
  flexDirection: FlexDirection,
  flexWrap: { ...Wrap, Nowrap: Wrap.NoWrap },
  justifyContent: Justify,
  overflow: Overflow,
  position: PositionType,
}
const sizes = ['width', 'minWidth', 'maxWidth', 'height', 'minHeight', 'maxHeight', 'aspectRatio']
const shares = ['flex', 'flexBasis', 'flexGrow', 'flexShrink']
const sides = ['Top', 'Right', 'Bottom', 'Left', 'Start', 'End'] as const

const setters: Record<string, Setter> = {
  ...Object.fromEntries(
    [...Object.keys(words), ...sizes, ...shares].map(key => [key, [`set${pascal(key)}`]]),
  ),
  ...Object.fromEntries(sides.map(side => [side.toLowerCase(), ['setPosition', Edge[side]]])),
  inset: ['setPosition', Edge.All],
  position: ['setPositionType'],
  gap: ['setGap', Gutter.All],
  rowGap: ['setGap', Gutter.Row],
  columnGap: ['setGap', Gutter.Column],
}
for (const side of ['', ...sides, 'Horizontal', 'Vertical'] as const) {
  const edge = Edge[side || 'All']
  setters[`margin${side}`] = ['setMargin', edge]
  setters[`padding${side}`] = ['setPadding', edge]
  setters[`border${side}Width`] = ['setBorder', edge]
}

/** Replaces the style of a Yoga node with the style in a view's props. */
export function setStyle(node: Node, props: object) {
  const styled = createYogaNode()
  for (const [key, value] of Object.entries(props)) {
    const [method, ...first] = setters[key] ?? []
    if (!method) continue
    const given = words[key] ? words[key][pascal(value)] : value
    if (given === undefined) throw new Error(`Unknown value of ${key} on Android: ${value}`)
    Reflect.get(styled, method).call(styled, ...first, given)
  }
  node.copyStyle(styled)
  styled.free()
}
