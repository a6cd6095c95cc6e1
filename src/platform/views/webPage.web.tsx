import { useEffect, useEffectEvent, useRef } from 'react'
import { colors } from '#/theme/tokens'
import type { WebPageProps } from './webPage'

/** Shows a web page of another service. The page can't navigate the browser away from the app. */
export function WebPage({ address, onMessage }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isOwn = source === frame.current?.contentWindow && origin === new URL(address, location.href).origin
    if (isOwn && typeof data === 'string') onMessage?.(data)
  })
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event)
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])
  return (
    <iframe
      ref={frame}
      referrerPolicy="no-referrer"
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-downloads"
      src={address}
      style={{ backgroundColor: colors.white, border: 0, flex: 1 }}
      title="Trang bảo hiểm"
    />
  )
}
