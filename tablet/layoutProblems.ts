import type { View } from './system/view'
import type { Tablet } from './tablet'

const hasContent = (view: View): boolean =>
  view.isText
    ? view.text.trim() !== ''
    : view.isField || /Image|SvgView|WebView|Pdf|Camera/.test(view.name) || view.layers.some(hasContent)

const isFoldedAway = ({ props }: View) =>
  [props.width, props.height, props.maxHeight, props.opacity].includes(0)

/** What is drawn inside a drawing has no box. */
const isLaidOut = (view: View) => !view.path.slice(1).some(outer => outer.name.includes('SvgView'))

const isControl = ({ isField, props }: View) =>
  isField ? props.editable !== false : props.focusable === true && props.accessible === true

function inSight(views: View[]) {
  return views.filter(view => isLaidOut(view) && !view.path.some(isFoldedAway))
}

/** Boxes that have something to show and no room for it. A browser gives many of them the size of their content. */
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

/** Buttons and fields that stay cut off, or under a bar or the keyboard, however one scrolls. */
export function outOfReach(tablet: Tablet, among = tablet.views()) {
  const { finger } = tablet
  return inSight(among)
    .filter(isControl)
    .filter(view => {
      finger.reveal(view)
      return !isInView(tablet, view)
    })
    .map(String)
}

/** As much of it as a finger needs, or all but its rim. */
export function isInView({ finger }: Tablet, view: View) {
  const part = finger.freePartOf(view)
  const enough = (extent: number) => Math.min(extent - 4, 48)
  return part.width >= enough(view.frame.width) && part.height >= enough(view.frame.height)
}
