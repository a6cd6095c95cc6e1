/*
 * Turns the simulated screen into an HTML page and takes a screenshot of it in Chromium. `draw`
 * calls itself for the layers of a view, so the nested `div` elements mirror the view tree, while
 * `textStyle` and `colour` translate properties to CSS. Positions and sizes come from the finished
 * layout, so the browser only has to paint and to break lines of text.
 */
import { mkdirSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { chromium } from '@playwright/test'
import { Edge } from 'yoga-layout'
import { STATUS_BAR } from './system/display'
import { isBold, isIcon, lineHeightOf } from './system/text'
import type { View } from './system/view'
import type { Tablet } from './tablet'

const FOLDER = 'node_modules/.cache/tablet-pictures'
/**
 * An absolute URL, because the page is stored in another folder than the fonts and icons.
 */
const ASSETS = pathToFileURL('src/assets').href
const BLACK = 0xff000000

const styles = `
div { position: absolute; box-sizing: border-box }
@font-face { font-family: text; src: url(${ASSETS}/fonts/Lato-Regular.ttf) }
@font-face { font-family: text; font-weight: bold; src: url(${ASSETS}/fonts/Lato-Bold.ttf) }
@font-face { font-family: icons; src: url(${ASSETS}/fonts/material-icons.ttf) }`

/**
 * Renders the current layout to an image, for debugging. For example, `await drawPicture(tablet, 'login')` in
 * a test creates `node_modules/.cache/tablet-pictures/login.png`. The system bars and the keyboard appear as
 * red areas.
 */
export async function drawPicture({ screen, keyboard }: Tablet, name: string) {
  const { width, height } = screen.size
  const free = keyboard.freeArea
  // The last digit of `#d006` is the opacity, 40 %, so the views underneath remain visible.
  const cover = (top: number, bottom: number) =>
    `<div style="left:0;top:${top}px;width:${width}px;height:${bottom - top}px;background:#d006"></div>`
  // The second area covers everything below the free area. If that starts at 24 and is 700 high on
  // a screen of 800, the cover goes from 724 to 800.
  const covers = cover(0, STATUS_BAR) + cover(free.y + free.height, height)
  const file = resolve(FOLDER, name)
  mkdirSync(FOLDER, { recursive: true })
  writeFileSync(
    `${file}.html`,
    `<meta charset="utf-8"><style>${styles}</style>${screen.windows.map(draw).join('')}${covers}`,
  )
  // With `||`, an empty variable also selects Playwright's own browser.
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || undefined })
  const page = await browser.newPage({ viewport: screen.size })
  await page.goto(pathToFileURL(`${file}.html`).href)
  await page.screenshot({ path: `${file}.png` })
  await browser.close()
}

function draw(view: View): string {
  const { props, box, yoga } = view
  // CSS positions count from the enclosing `div`, but boxes don't, so the outer position is
  // subtracted: 30 inside 20 gives `left:10px`. A view without an outer one subtracts its own box
  // and starts at 0.
  const outer = view.path[1]?.box ?? box
  // Factors for the shadow offsets that draw the borders: a right border of 2 gives `inset -2px
  // 0px`. Unlike CSS borders, inset shadows don't shift the nested elements.
  const edges = { Top: [0, 1], Bottom: [0, -1], Left: [1, 0], Right: [-1, 0] } as const
  const borders = (['Top', 'Bottom', 'Left', 'Right'] as const).map(side => {
    const [x, y] = edges[side].map(way => way * yoga.getComputedBorder(Edge[side]))
    return `inset ${x}px ${y}px ${colour(props[`border${side}Color`] ?? props.borderColor ?? BLACK)}`
  })
  const style = [
    `left:${box.x - outer.x}px;top:${box.y - outer.y}px;width:${box.width}px;height:${box.height}px`,
    `background:${colour(props.backgroundColor)};border-radius:${props.borderRadius ?? 0}px;box-shadow:${borders}`,
    `opacity:${props.opacity ?? 1};rotate:${props.transform?.find(step => step.rotate)?.rotate ?? 'none'}`,
    view.clips ? 'overflow:hidden' : '',
  ]
  let content = view.layers.map(draw).join('')
  if (view.isText || view.isField) {
    style.push(textStyle(view))
    // Replaces the nested views, because `text` is drawn as a whole. An unescaped `<` could start
    // a tag.
    content = (view.text || props.placeholder || '').replaceAll('<', '&lt;')
  } else if (view.name === 'RCTImageView') {
    // Accepts plain and encoded slashes: `icons/home.png` and `icons%2Fhome.png` both give
    // `home.png`.
    const icon = props.source?.[0]?.uri?.match(/icons(?:\/|%2F)([^/?&]+\.png)/)?.[1]
    style.push(`background:url(${ASSETS}/icons/${icon}) center/contain no-repeat`)
  } else if (/SvgView|WebView|Pdf|Camera|ProgressBar/.test(view.name)) {
    // The browser can't draw these native views, so an outlined box shows their name.
    style.push('outline:1px dashed grey;font:12px text;overflow:hidden')
    content = view.name
  }
  return `<div style="${style.join(';')}">${content}</div>`
}

function textStyle({ textProps: props, yoga, isField, text }: View) {
  const padding = [Edge.Top, Edge.Right, Edge.Bottom, Edge.Left].map(
    edge => `${yoga.getComputedPadding(edge)}px`,
  )
  // Fields have one line unless they are `multiline`, whereas other text wraps unless it is
  // limited to one line.
  const isOneLine = isField ? !props.multiline : props.numberOfLines === 1
  return [
    `font:${isBold(props) ? 'bold' : ''} ${props.fontSize ?? 14}px/${lineHeightOf(props)}px ${isIcon(props) ? 'icons' : 'text'}`,
    `color:${colour(text ? (props.color ?? BLACK) : props.placeholderTextColor)};text-align:${props.textAlign ?? 'left'}`,
    `padding:${padding.join(' ')};overflow:hidden;overflow-wrap:anywhere`,
    // The layout ignores kerning and ligatures too.
    'font-kerning:none;font-variant-ligatures:none',
    isOneLine ? 'white-space:pre;text-overflow:ellipsis;align-content:center' : 'white-space:pre-wrap',
  ].join(';')
}

/** Converts a colour from Android's number format, 0xAARRGGBB, to "#rrggbbaa". */
function colour(value: unknown) {
  // `>>> 0` makes negative numbers unsigned: -16777216 becomes `ff000000` and then `#000000ff`.
  // Padding keeps the alpha digits in place if they are zero. Anything but a number becomes
  // transparent.
  const digits = (typeof value === 'number' ? value >>> 0 : 0).toString(16).padStart(8, '0')
  return `#${digits.slice(2)}${digits.slice(0, 2)}`
}
