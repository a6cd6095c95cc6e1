import { useEffect, useEffectEvent, useState } from 'react'
import { type WebViewProps, webViewPage } from './webViewPage'

const fonts = Object.entries({ Regular: 400, Bold: 700 })
  .map(
    ([face, weight]) =>
      `@font-face { font-family: Lato; font-weight: ${weight}; src: url(/fonts/Lato-${face}.woff2); }`,
  )
  .join('')

/** A server's HTML, drawn as a page of its own in a frame without scripts, forms and windows. */
export function HtmlView(props: WebViewProps) {
  const [page, setPage] = useState<Document | null>(null)
  const onHeight = useEffectEvent(props.onHeight)
  const onLink = useEffectEvent(props.onLink)

  useEffect(() => {
    if (!page) return
    const root = page.documentElement
    const observer = new ResizeObserver(() => onHeight(root.offsetHeight))
    observer.observe(root)
    handOverInput(page, href => onLink(href))
    return () => observer.disconnect()
  }, [page])

  return (
    <iframe
      onLoad={event => setPage(event.currentTarget.contentDocument)}
      // Lets this page measure the other; without scripts there is nothing in it that could reach back.
      sandbox="allow-same-origin"
      scrolling={props.scrollEnabled === false ? 'no' : 'auto'}
      // In Firefox, 'self' in the frame's policy doesn't match this page's origin.
      srcDoc={webViewPage(props, fonts, window.location.origin)}
      style={{ border: 0, height: '100%', width: '100%' }}
      // The keyboard has no business in a text without links.
      tabIndex={page?.links.length ? undefined : -1}
      title="Nội dung"
    />
  )
}

function handOverInput(page: Document, onLink: (href: string) => void) {
  for (const link of page.links) {
    link.onclick = event => {
      event.preventDefault()
      onLink(link.href)
    }
  }
  // After a click into the text, Escape still leads back.
  page.onkeydown = page.onkeyup = event => document.dispatchEvent(new KeyboardEvent(event.type, event))
}
