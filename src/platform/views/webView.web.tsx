import { useEffect, useEffectEvent, useState } from 'react'
import { type WebViewProps, webViewPage } from './webViewPage'

const fonts = Object.entries({ Regular: 400, Bold: 700 })
  .map(
    ([face, weight]) =>
      `@font-face { font-family: Lato; font-weight: ${weight}; src: url(/fonts/Lato-${face}.woff2); }`,
  )
  .join('')

/** Shows HTML from the server in an iframe without scripts, forms and pop-ups. */
export function HtmlView(props: WebViewProps) {
  const [page, setPage] = useState<Document | null>(null)
  const onHeight = useEffectEvent(props.onHeight)
  const onLink = useEffectEvent(props.onLink)

  useEffect(() => {
    if (!page) return
    const root = page.documentElement
    const observer = new ResizeObserver(() => onHeight(root.offsetHeight))
    observer.observe(root)
    forwardInput(page, href => onLink(href))
    return () => observer.disconnect()
  }, [page])

  return (
    <iframe
      onLoad={event => setPage(event.currentTarget.contentDocument)}
      // Lets the app read the page's height. This is safe only without `allow-scripts`.
      sandbox="allow-same-origin"
      scrolling={props.scrollEnabled === false ? 'no' : 'auto'}
      // The iframe loads the app's fonts from this origin.
      srcDoc={webViewPage(props, fonts, window.location.origin)}
      style={{ border: 0, height: '100%', width: '100%' }}
      // Skip the iframe when navigating with Tab, unless it contains links.
      tabIndex={page?.links.length ? undefined : -1}
      title="Nội dung"
    />
  )
}

function forwardInput(page: Document, onLink: (href: string) => void) {
  for (const link of page.links) {
    link.onclick = event => {
      event.preventDefault()
      onLink(link.href)
    }
  }
  // Forward key events to the app, so that Escape still works after the user has clicked into the iframe.
  page.onkeydown = page.onkeyup = event => document.dispatchEvent(new KeyboardEvent(event.type, event))
}
