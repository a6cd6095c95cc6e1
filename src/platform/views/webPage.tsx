import { WebView, type WebViewMessageEvent } from 'react-native-webview'

export type WebPageProps = {
  address: string
  /** Called with each message that the page sends. If omitted, the page can't send any. */
  onMessage?: (message: string) => void
}

const originOf = (address: string) => address.match(/^https?:\/\/[^/?#]*/i)?.[0]

/** Shows a web page of another service. */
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
