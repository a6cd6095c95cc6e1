import type { WebViewMessageEvent } from 'react-native-webview'
import { ReloadingWebView } from './reloadingWebView'

export type WebPageProps = {
  address: string
  /** Called when the web page in this view sends a message. */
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
    <ReloadingWebView
      onMessage={onMessage ? receive : undefined}
      onShouldStartLoadWithRequest={({ url }) => isOwn(url)}
      originWhitelist={['*']}
      source={{ uri: address }}
    />
  )
}
