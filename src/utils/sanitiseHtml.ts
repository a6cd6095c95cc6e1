const tags = new Set(
  `a abbr b blockquote br caption center code col colgroup dd del div dl dt em figcaption figure font h1 h2 h3 h4
  h5 h6 hr i img ins li mark ol p pre s small span strike strong sub sup table tbody td tfoot th thead tr tt u ul`
    .trim()
    .split(/\s+/),
)
const attributes = new Set(
  `align alt bgcolor border cellpadding cellspacing color colspan dir face height rowspan size start style title
  type valign width`
    .trim()
    .split(/\s+/),
)
const addresses: Record<string, RegExp> = {
  href: /^(https?:|mailto:|tel:)/i,
  src: /^(https:|data:image\/)/i,
}

const hidden =
  /<!--[\s\S]*?-->|<(script|style|title|template|noscript|iframe|object|svg|math)\b[\s\S]*?<\/\1\s*>/gi
const tagOrBracket = /<(\/?)([a-z][a-z\d]*)\b((?:"[^"]*"|'[^']*'|[^"'<>])*)>|</gi
const attribute = /([a-z-]+)\s*=\s*("[^"]*"|'[^']*'|[^\s"'>]+)/gi

/**
 * HTML written anew from what is known to be harmless: every bracket of the result opens one of the tags above,
 * and every attribute stands in quotes that its value cannot leave.
 */
export function sanitiseHtml(html: string): string {
  return html
    .replace(hidden, '')
    .replace(tagOrBracket, (found, slash: string, name: string | undefined, rest: string | undefined) => {
      const tag = name?.toLowerCase()
      if (found === '<' || !tag) return '&lt;'
      if (!tags.has(tag)) return ''
      return slash
        ? `</${tag}>`
        : `<${tag}${[...(rest ?? '').matchAll(attribute)].map(keepAttribute).join('')}>`
    })
}

function keepAttribute([, name = '', quoted = '']: RegExpMatchArray) {
  const key = name.toLowerCase()
  const value = quoted.replace(/^(["'])(.*)\1$/s, '$2').trim()
  const isKept = attributes.has(key) || addresses[key]?.test(value)
  return isKept
    ? ` ${key}="${value.replace(/"/g, '&quot;').replace(/</g, '&lt;').replace(/>/g, '&gt;')}"`
    : ''
}
