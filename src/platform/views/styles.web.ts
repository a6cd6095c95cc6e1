/** Prevents clicks and keyboard focus on content that is hidden but still mounted. */
export const inertStyle = { pointerEvents: 'none', visibility: 'hidden' }

/** Style for a view that handles pinch gestures itself. Otherwise, the browser would zoom the page. */
export const handlesPinch = { touchAction: 'pan-x' }

/** Keeps the browser from zooming or scrolling the page while the user draws. */
export const handlesStrokes = { touchAction: 'none' }

/** Lets the user select and copy the text of a menu row. By default, `public/index.html` prevents that. */
export const selectableText = { userSelect: 'text' }

export const gradientBackground = (gradient: string) => ({ backgroundImage: gradient })

export const showsHorizontalScrollBars = true

export const isolatedLayout = { contain: 'strict' }

let arePermanent: boolean | undefined

export function scrollBarSpace() {
  arePermanent ??= hasPermanentScrollBars()
  if (!arePermanent) return { header: {}, rows: {} }
  const scrollbarGutter = 'stable'
  return { header: { overflow: 'hidden', scrollbarGutter }, rows: { scrollbarGutter } }
}

/**
 * Returns false if scroll bars cover the content, as on tablets, or if they are hidden. Chromium would reserve
 * space for hidden ones, too.
 */
function hasPermanentScrollBars() {
  const box = document.createElement('div')
  box.style.overflow = 'scroll'
  document.body.append(box)
  const isNarrower = box.clientWidth < box.offsetWidth
  box.remove()
  return isNarrower
}
