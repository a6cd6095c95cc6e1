import { Parser } from 'htmlparser2'

const words = (text: string) => new Set(text.split(/\s+/))

const tags = words(
  `a abbr b blockquote br caption center code col colgroup dd del div dl dt em figcaption figure font h1 h2 h3 h4
  h5 h6 hr i img ins li mark ol p pre s small span strike strong sub sup table tbody td tfoot th thead tr tt u ul`,
)
const tagsWithoutEnd = words('br col hr img')
/** HTML tags that are removed together with their content. */
const tagsThatHide = words('iframe math noscript object script style svg template title')
const attributes = words(
  `align alt bgcolor border cellpadding cellspacing color colspan dir face height rowspan size start style title
  type valign width`,
)

const pictureAddress = /^(https:|data:image\/)/i
const linkAddresses = { usual: /^(https?:|mailto:|tel:)/i, https: /^https:/i }

/** Which links are allowed: web, email and phone links ("usual"), or only secure web links ("https"). */
export type Links = keyof typeof linkAddresses

/** Rebuilds HTML with only the allowed tags and attributes, so that it contains no scripts. */
export function sanitiseHtml(html: string, links: Links = 'usual'): string {
  let result = ''
  let hiding = 0

  const attribute = ([name, text]: [string, string]) => {
    const value = text.trim()
    const isKept =
      attributes.has(name) ||
      (name === 'href' && linkAddresses[links].test(value)) ||
      (name === 'src' && pictureAddress.test(value))
    return isKept ? ` ${name}="${escaped(value)}"` : ''
  }

  new Parser(
    {
      onopentag(name, values) {
        if (tagsThatHide.has(name)) hiding += 1
        else if (!hiding && tags.has(name))
          result += `<${name}${Object.entries(values).map(attribute).join('')}>`
      },
      onclosetag(name) {
        if (tagsThatHide.has(name)) hiding -= 1
        else if (!hiding && tags.has(name) && !tagsWithoutEnd.has(name)) result += `</${name}>`
      },
      ontext(text) {
        if (!hiding) result += escaped(text)
      },
    },
    // Otherwise, everything after `<iframe … />` would be treated as its content and removed.
    { recognizeSelfClosing: true },
  ).end(html)
  return result
}

const escaped = (text: string) =>
  text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/"/g, '&quot;')
