import { colors, type } from '#/theme/tokens'
import { type Links, sanitiseHtml } from '#/utils/sanitiseHtml'

export type StyleLink = { href: string; type: 'text/css'; rel: 'stylesheet' }

/** Props of `HtmlView` on Android and in the browser. */
export type WebViewProps = {
  html: string
  links?: Links
  files?: StyleLink[]
  scrollEnabled?: boolean
  /** Called when the HTML page has rendered, and whenever its height changes. */
  onHeight: (height: number) => void
  /** Called when a link is tapped. The link isn't opened automatically. */
  onLink: (address: string) => void
}

/** Puts HTML from the server into a complete page that can't run scripts. */
export function webViewPage({ html, links, files = [] }: WebViewProps, fonts = '', fontOrigin = '') {
  const policy = `default-src 'none'; img-src https: data:; font-src ${fontOrigin} data:; style-src 'unsafe-inline' https:`
  const sheets = files.map(({ href }) => `<link rel="stylesheet" type="text/css" href="${encodeURI(href)}">`)
  return `<!doctype html><html><head><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<base target="_blank"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>${fonts}
* { box-sizing: border-box; max-width: 100%; }
body { color: ${colors.black}; display: flow-root; font: ${type.body.fontSize}px/${type.body.lineHeight}px Lato, sans-serif; margin: 0; overflow-wrap: anywhere; }
body > :first-child { margin-top: 0; }
body > :last-child { margin-bottom: 0; }
a { color: ${colors.codeLink}; }
img { height: auto; }
table { border-collapse: collapse !important; width: 100% !important; }
table, td, th { border-color: ${colors.borderGrey} !important; }
tr, td, th { padding: 5px; width: auto !important; }
</style>${sheets.join('')}</head><body>${sanitiseHtml(html, links)}</body></html>`
}
