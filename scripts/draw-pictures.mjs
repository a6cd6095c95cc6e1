// Generates the images in src/assets/icons and the favicon.
// Usage: npx tsx scripts/draw-pictures.mjs [KEY ...]
// KEY is the name of an entry in `pictures`, such as IC_PDF. Without a KEY, all images are generated.
// To add an image, add an entry to `pictures` and a line to src/utils/images.ts.
import { execSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { chromium } from '@playwright/test'
import { COLORS, colors } from '../src/theme/tokens.ts'

/**
 * Ends with a slash, so `read` and `draw` can append a path directly. It is based on the location
 * of the script, so the current directory doesn't matter.
 */
const root = fileURLToPath(new URL('..', import.meta.url))
const read = (file, encoding = 'utf8') => readFileSync(root + file, encoding)

/**
 * The colours become part of the images, so a change to the tokens shows in them after the script
 * has run again.
 */
const { white, label: ink, primary: blue, lightBlue: soft, backgroundButton: pale, texasRose: brown } = colors
const { labelTextColor: grey, primaryGreen: green, primaryRed: red, tealCustom: teal } = COLORS

/**
 * `width` and `height` set the size of the screenshot, and `viewBox` sets the coordinates of
 * `content`. The SVG has no size of its own and fills the width of the page, so both need the same
 * proportions: 12 × 8 goes with '6 8 12 8'. A taller `viewBox` would be cut off at the bottom.
 */
const picture = (width, height, content, viewBox = `0 0 ${width} ${height}`) => ({
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${content}</svg>`,
})

// `mark` draws a Material Design icon. `badge` draws a circle with an icon on it.
const mark = (name, colour, x, y, size) => {
  // Takes the path out of the icon's file without the element around it, so that the new one can
  // set place, size and colour. A name without a file in the package throws here. Because
  // `pictures` builds its entries at startup, this stops the script even if another KEY was given.
  const shape = read(`node_modules/@mdi/svg/svg/${name}.svg`).match(/<path.*\/>/)[0]
  return `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 24 24" fill="${colour}">${shape}</svg>`
}
/**
 * Sits at the lower right of a `scene`, in its 100 × 100 coordinates. The icon is 20 wide and
 * starts at 62, which centres it on 72.
 */
const badge = (name, colour) =>
  `<circle cx="72" cy="72" r="16" fill="${colour}" stroke="${white}" stroke-width="2" />${mark(name, white, 62, 62, 20)}`

/** An icon without a background. `crop` is the visible part of the 24 × 24 icon, as an SVG `viewBox`. */
const icon = (name, colour, width = 24, height = width, crop = '0 0 24 24') =>
  picture(width, height, mark(name, colour, 0, 0, 24), crop)

/** An icon on a rounded square. */
const tile = (name, size, colour = blue, ground = pale) =>
  picture(
    size,
    size,
    `<rect width="40" height="40" rx="8" fill="${ground}" />${mark(name, colour, 8, 8, 24)}`,
    '0 0 40 40',
  )

/** A status icon on a circle of a similar colour. */
const state = (name, colour, halo) =>
  picture(
    80,
    80,
    `<circle cx="20" cy="20" r="20" fill="${halo}" />${mark(name, colour, 5, 5, 30)}`,
    '0 0 40 40',
  )

/** An illustration on a round background, with a badge. */
const scene = (size, drawing, ...badgeOf) =>
  picture(
    size,
    size,
    `<circle cx="50" cy="50" r="48" fill="${pale}" />
    <g fill="${white}" stroke="${blue}" stroke-width="${1 + 100 / size}" stroke-linejoin="round">${drawing}</g>${badge(...badgeOf)}`,
    '0 0 100 100',
  )

/**
 * `path` can hold several strokes. 'M37 32h26M37 43h26', for example, draws two bars of 26 units,
 * the second 11 units below the first.
 */
const lines = path => `<path d="${path}" stroke="${soft}" stroke-width="4" stroke-linecap="round" />`
/**
 * This drawing, `person`, `screen` and `bankCard` use the 100 × 100 coordinates of `scene`. They
 * leave out most colours because `scene` puts them in a group with a white fill and a blue
 * outline. Outside such a group, SVG would fill the shapes with black.
 */
const sheet = `<rect x="27" y="18" width="46" height="60" rx="5" />${lines('M37 32h26M37 43h26M37 54h14')}`
const person = `<circle cx="50" cy="36" r="13" /><path d="M24 78c0-14 11-22 26-22s26 8 26 22z" />`
const screen = `<rect x="15" y="22" width="70" height="54" rx="5" /><path d="M15 34h70" />
  <path d="M23 42h14v26H23z" fill="${pale}" stroke="none" />${lines('M22 28h8M46 45h30M46 55h30M46 65h18')}`
const bankCard = `<rect x="16" y="28" width="68" height="44" rx="6" /><path d="M16 38h68v9H16z" fill="${soft}" />${lines('M26 60h14')}`
/**
 * Unlike the drawings for `scene`, this one sets its own colours, because it goes straight into
 * `picture`. It is laid out for 96 × 64. The card covers 12 to 84 across and 10 to 54 down, which
 * leaves a margin around it.
 */
const idCard = `<g fill="${white}" stroke="${blue}" stroke-width="2">
  <rect x="12" y="10" width="72" height="44" rx="5" />
  <rect x="19" y="18" width="20" height="28" rx="2" fill="${pale}" stroke="none" />
  ${mark('account', blue, 19, 22, 20)}${lines('M49 22h26M49 32h26M49 42h14')}</g>`

/** A file icon with the file type written on it. */
const file = (kind, colour) =>
  picture(
    32,
    40,
    `<path d="M6 1h14l9 9v26a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3z" fill="${white}" stroke="${colour}" stroke-width="2" />
    <path d="M20 1v9h9" fill="none" stroke="${colour}" stroke-width="2" />
    ${kind && `<rect y="18" width="32" height="14" rx="2" fill="${colour}" /><text x="16" y="29" fill="${white}">${kind}</text>`}`,
  )

const star = (fill, stroke) =>
  picture(
    32,
    32,
    `<path d="M12 2.6l2.9 6.2 6.8.8-5 4.6 1.3 6.7-6-3.3-6 3.3 1.3-6.7-5-4.6 6.8-.8z" fill="${fill}" stroke="${stroke}" stroke-linejoin="round" />`,
    '0 0 24 24',
  )

/**
 * Covers 32 × 28 units, and the margins of the app icons below depend on that. The colours must be
 * `#` codes, because the notification icon is made by replacing them by pattern.
 */
const logo = `<path d="M0 0h11l9 28H9z" fill="${colors.primaryBlue}" /><path d="M21 0h11l-9 28h-5l-3-9z" fill="${colors.BluePrimary}" />`

/**
 * Each key becomes the name of a PNG in src/assets/icons, so renaming a key writes a new image and
 * leaves the old one in place.
 */
const pictures = {
  // The logo, and the background of the login page
  IC_CRM_VELQUIN: picture(32, 28, logo),
  BG_LOGIN: picture(
    800,
    500,
    `<path d="M0 0h1280v800H0z" fill="${colors.clearBlue}" /><path d="M820 0h396L959 800H563z" fill="${pale}" />
    <path d="M64 0h396l257 800H321z" fill="${colors.clearBlue50}" />`,
    '0 0 1280 800',
  ),

  // Illustrations for messages and results
  IC_ERROR: scene(70, sheet, 'exclamation-thick', red),
  IC_NOT_FOUND: scene(120, person, 'magnify', grey),
  NOT_PERMISSON: scene(250, screen, 'lock', ink),
  IC_KYC_DONE: scene(160, sheet, 'check-bold', green),
  OPEN_VISA: scene(100, bankCard, 'account', blue),
  NEW: scene(100, person, 'plus-thick', blue),
  EXIST: scene(100, person, 'check-bold', green),
  EXIST_T24: scene(100, person, 'lock', brown),
  IN_PROGRESS: state('clock', brown, colors.lightYellow),
  SUCCESS: state('check-circle', green, colors.lightGreen),
  FAILED: state('close-circle', red, colors.lightRed),

  // Tiles and cards
  IC_OPEN_ACCOUNT: tile('briefcase-account-outline', 80),
  ONBOARDING_QELTO: tile('laptop-account', 80),
  IC_TEVO: tile('umbrella-outline', 80),
  LEGAL_REP: tile('account-tie-outline', 80),
  CHIEF_ACC: tile('account-star-outline', 80),
  ACCOUNTANT: tile('calculator-variant-outline', 80),
  IC_TARIFF: tile('receipt-text-outline', 70),
  IC_INTEREST: tile('percent-circle-outline', 90),
  IC_EXCHANGE_RATE: tile('swap-horizontal-circle-outline', 70),
  IC_INTERBANK_RATE: tile('bank-outline', 70),
  IC_CREDIT: tile('piggy-bank-outline', 40),
  IC_CARD: tile('credit-card-outline', 40),
  IC_INSURRANCE: tile('shield-check-outline', 40),
  IC_RAISE_CAPITAL: tile('hand-coin-outline', 40),
  IC_SPS: tile('package-variant-closed', 40),
  IC_BH: tile('umbrella-outline', 40),
  IC_COMMERCE: tile('storefront-outline', 40),
  IC_OPP_COMPANY: tile('office-building-outline', 40, blue, colors.clearBlue),
  IC_COMPANY: icon('office-building-outline', blue, 30),
  IC_GAY: tile('account-outline', 40, blue, colors.clearBlue),

  // Identity documents
  ID_CARD: picture(144, 96, idCard, '0 0 96 64'),
  ID_CARD_BLUR: picture(96, 64, `<g style="filter: blur(1.5px)">${idCard}</g>`),
  ID_CARD_ROTATE: picture(
    96,
    64,
    `<clipPath id="frame"><path d="M8 4h80v56H8z" /></clipPath>
    <g clip-path="url(#frame)"><g transform="translate(22 6) rotate(14 48 32)">${idCard}</g></g>
    <path d="M8 16V4h12M76 4h12v12M88 48v12H76M20 60H8V48" fill="none" stroke="${red}" stroke-width="2" />`,
  ),
  IDEA: picture(
    32,
    32,
    mark('lightbulb-on', colors.darkYellow, 0, 0, 24) + mark('lightbulb-on-outline', brown, 0, 0, 24),
    '0 0 24 24',
  ),

  // File icons
  IC_PDF: file('PDF', red),
  IC_DOC: file('DOC', blue),
  IC_XLS: file('XLS', green),
  IC_TXT: file('TXT', grey),
  IC_ZIP: file('ZIP', brown),
  IC_APK: file('APK', ink),
  IC_IPA: file('IPA', ink),
  IC_JPG: file('JPG', teal),
  IC_BMP: file('BMP', teal),
  IC_DEFAULT_FILE: file('', grey),
  IC_PDF_SM: icon('file-pdf-box', red),
  IC_IMAGE_UPLOAD: icon('image', teal),
  IC_DOCS: icon('file-document-outline', blue, 20),

  // Actions
  ADD: icon('plus', white),
  IC_ADD: icon('plus', white, 20),
  PLUS: icon('plus', blue, 20),
  NODE_BOOK: icon('note-text-outline', blue),
  EDIT: icon('pencil-outline', blue, 20),
  EDITV2: icon('pencil-outline', blue, 20),
  DELETE: icon('trash-can-outline', red, 20),
  TRASH: icon('trash-can-outline', red, 20),
  IC_SAVE: icon('tray-arrow-up', blue, 20),
  REFRESH: icon('refresh', blue),
  RESEND: icon('refresh', blue, 20),
  SORT: icon('sort', blue),
  CAMERA: icon('camera-outline', blue, 20),
  ICON_LIST: icon('format-list-checks', white),
  CLOSE: icon('close', ink),
  IC_CLOSE: icon('close', grey, 14, 14, '4 4 16 16'),
  BACK: icon('arrow-left', ink),
  LEFT_ARROW: icon('arrow-left', ink),
  IC_BACK: icon('arrow-left', blue, 20),
  IC_NEXT: icon('arrow-right', white, 20),
  IC_SALE_MANAGER: icon('file-certificate-outline', grey),
  IC_BIRTHDAY: icon('cake-variant-outline', blue),
  IC_NEW_BIRTHDAY: picture(
    24,
    24,
    `${mark('cake-variant-outline', blue, 0, 0, 24)}<circle cx="20" cy="4" r="4" fill="${red}" />`,
  ),

  // Fields, menus and tables
  SEARCH: icon('magnify', grey, 20),
  SEARCH_V2: icon('magnify', grey, 20),
  DROP_DOWN: icon('chevron-down', grey, 12, 8, '6 8 12 8'),
  DROP_DOWN_V2: icon('chevron-down', grey, 12, 8, '6 8 12 8'),
  IC_SHOW_ALL: icon('chevron-down', blue),
  CALENDAR: icon('calendar', grey, 20, 22, '2 0 20 22'),
  IC_SORT_DEFAULT: icon('swap-vertical', grey, 20),
  IC_SORT_ASC: icon('arrow-up', blue, 20),
  IC_SORT_DESC: icon('arrow-down', blue, 20),

  // Icons for statuses, priorities and notifications
  CHECK_DONE: icon('check-bold', white, 16),
  IC_TICK: icon('check-bold', white, 16),
  CHECK_MARK: icon('check', blue, 20),
  CHECK_DONE_V2: icon('check-circle-outline', green),
  CHECK_GREEN: icon('check-circle', green),
  CIRCLE_CHECK: icon('check-circle', blue),
  CHECK: icon('check-circle', blue),
  UNCHECK: icon('circle-outline', grey),
  CHECKED_BOX: icon('checkbox-marked', blue),
  UNCHECKED_BOX: icon('checkbox-blank-outline', grey),
  CHECK_OK: icon('check-circle', green, 16),
  COMBINED_SHAPE: icon('close-circle', red, 16),
  ERROR_DONE: icon('message-alert-outline', red, 20),
  ENABLE_PRIORITY: star(colors.darkYellow, brown),
  DISABLE_PRIORITY: star('none', grey),
  VTD: icon('cash-sync', grey),
  VTD_ACTIVE: icon('cash-sync', blue, 30),

  // Icons for appointments, people and sales
  CALENDARV3: icon('calendar-clock-outline', grey),
  DESCRIPTION: icon('text', grey),
  RM_PROFILE: icon('account-tie-outline', grey),
  LOCATION: icon('map-marker-outline', grey),
  USER: icon('account-outline', grey),
  CHAT_BUBBLE: icon('message-text-outline', grey),
  COMMENT: icon('comment', grey, 10, 10, '2 2 20 20'),
  REPEAT: icon('repeat', grey, 20),
  IC_MAN: icon('account', grey, 20),
  IC_OPP_CODE: icon('bullseye-arrow', grey, 16),
  IC_SALE_CODE: icon('tag-outline', grey, 16),
}

/**
 * The font is embedded because the page is set from text and has no folder against which a
 * relative font path could be resolved. Without a margin, and with `display: block`, the drawing
 * starts in the corner of the screenshot. `text-anchor` centres the labels of `file` on x = 16,
 * the middle of its 32 units.
 */
const style = `<style>
  @font-face { font-family: Lato; src: url(data:font/ttf;base64,${read('src/assets/fonts/Lato-Bold.ttf', 'base64')}) }
  body { margin: 0 } svg { display: block } text { font: 11px Lato; text-anchor: middle }
</style>`

/**
 * Needs a shell that knows `command`, and Chromium on the PATH. Otherwise `execSync` throws and
 * nothing is drawn.
 */
const executablePath = execSync('command -v chromium', { encoding: 'utf8' }).trim()
const browser = await chromium.launch({ executablePath })

/**
 * The screenshot covers the viewport, so the viewport gets the picture's size first.
 * `omitBackground` keeps unpainted parts transparent. Calls that share a page must be awaited one
 * after the other, because each replaces the page's content.
 */
async function draw(page, path, { width, height, svg }) {
  await page.setViewportSize({ width, height })
  await page.setContent(style + svg)
  await page.screenshot({ path: root + path, omitBackground: true })
}

const chosen = process.argv.slice(2)
/**
 * With a scale of 3, an icon of 24 × 24 becomes a PNG of 72 × 72 pixels.
 */
const sharp = await browser.newPage({ deviceScaleFactor: 3 })
for (const [key, drawing] of Object.entries(pictures)) {
  if (chosen.length === 0 || chosen.includes(key)) await draw(sharp, `src/assets/icons/${key}.png`, drawing)
}
// These images have no KEY, so they are made only in a full run. `plain` has a scale of 1, so 1024
// here means 1024 pixels in the file.
if (chosen.length === 0) {
  const plain = await browser.newPage()
  // The white square fills the `viewBox` exactly, from -16 to 48 across and from -18 to 46 down,
  // so this icon has no transparent parts. The logo is in the middle, with 16 units at each side
  // and 18 above and below.
  const onWhite = `<path d="M-16-18h64v64h-64z" fill="${white}" />${logo}`
  await draw(plain, 'src/assets/icons/app-icon.png', picture(1024, 1024, onWhite, '-16 -18 64 64'))
  await draw(plain, 'public/favicon.png', picture(64, 64, logo, '-2 -4 36 36'))
  // Android shows a notification icon in one colour.
  const shape = logo.replace(/#\w+/g, white)
  // The `viewBox` adds 2 units at each side and 4 above and below, which centres the 32 × 28 logo
  // in a square of 36.
  await draw(plain, 'src/assets/icons/notification-icon.png', picture(96, 96, shape, '-2 -4 36 36'))
}
// Ends the browser process, which could otherwise keep the script from exiting.
await browser.close()
