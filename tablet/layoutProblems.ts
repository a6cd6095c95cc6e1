import { Edge } from 'yoga-layout'
import { lineHeightOf, measureText } from './system/text'
import type { View } from './system/view'
import type { Tablet } from './tablet'

const hasContent = (view: View): boolean =>
  view.isText
    ? view.text.trim() !== ''
    : view.isField || /Image|SvgView|WebView|Pdf|Camera/.test(view.name) || view.layers.some(hasContent)

const isCollapsedOrHidden = ({ props }: View) =>
  [props.width, props.height, props.maxHeight, props.opacity].includes(0)

/** Whether the view has a layout of its own. Shapes inside an SVG don't. */
const isLaidOut = (view: View) => !view.path.slice(1).some(outer => outer.name.includes('SvgView'))

const isControl = ({ isField, props }: View) =>
  isField ? props.editable !== false : props.focusable === true && props.accessible === true

function inSight(views: View[]) {
  return views.filter(view => isLaidOut(view) && !view.path.some(isCollapsedOrHidden))
}

/**
 * Returns views that have content but no size on Android. Browsers often give such views the size of their
 * content.
 */
export function collapsedBoxes(tablet: Tablet) {
  const isCollapsed = (view: View) =>
    (view.frame.width < 1 || view.frame.height < 1) &&
    (view.layers.length === 0
      ? hasContent(view)
      : view.layers.some(inner => isInFlow(inner) && hasContent(inner)))
  const isInFlow = (view: View) => view.props.position !== 'absolute'
  return inSight(tablet.views())
    .filter(view => isCollapsed(view) && !view.path.slice(1).some(isCollapsed))
    .map(String)
}

/** Returns the buttons and fields that the user can't reach, even by scrolling. */
export function unreachableControls(tablet: Tablet, among = tablet.views()) {
  const { finger } = tablet
  return inSight(among)
    .filter(isControl)
    .filter(view => {
      finger.reveal(view)
      return !isInView(tablet, view)
    })
    .map(String)
}

/** Returns texts with a number, date or code that is cut off or continues on the next line. */
export function brokenNumbers(tablet: Tablet) {
  return inSight(tablet.views())
    .filter(view => (view.isText || view.isField) && hasBrokenNumber(view))
    .map(String)
}

function hasBrokenNumber({ text, textProps, isField, yoga }: View) {
  const { numberOfLines, ...font } = textProps
  const isOneLine = isField ? !font.multiline : numberOfLines === 1
  // A name can be truncated, even if it contains a number.
  const numbers = isOneLine && !/\p{L}/u.test(text) ? [text] : text.match(/[^\s\u200B]*\d[^\s\u200B]*/g)
  const padding = yoga.getComputedPadding(Edge.Left) + yoga.getComputedPadding(Edge.Right)
  const room = yoga.getComputedWidth() - padding
  return numbers?.some(number => measureText(number, font, room).height > lineHeightOf(font))
}

/** Whether enough of the view is visible for the user to tap it. */
export function isInView({ finger }: Tablet, view: View) {
  const part = finger.freePartOf(view)
  const enough = (extent: number) => Math.min(extent - 4, 48)
  return part.width >= enough(view.frame.width) && part.height >= enough(view.frame.height)
}
