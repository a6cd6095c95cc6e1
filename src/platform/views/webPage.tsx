import { WebView, type WebViewMessageEvent } from 'react-native-webview'

export type WebPageProps = {
  address: string
  /** Gets what the page itself posts; without it the page has no way to speak to the application. */
  onMessage?: (message: string) => void
}

const originOf = (address: string) => address.match(/^https?:\/\/[^/?#]*/i)?.[0]

/** A page of an outside service with its own scripts; it may not lead to other places. */
export function WebPage({ address, onMessage }: WebPageProps) {
  const isOwn = (url: string) => originOf(url) === originOf(address)
  const receive = ({ nativeEvent: { url, data } }: WebViewMessageEvent) => {
    if (isOwn(url)) onMessage?.(data)
  }
  return (
    <WebView
      onMessage={onMessage ? receive : undefined}
      onShouldStartLoadWithRequest={({ url }) => isOwn(url)}
      originWhitelist={['*']}
      source={{ uri: address }}
    />
  )
}
