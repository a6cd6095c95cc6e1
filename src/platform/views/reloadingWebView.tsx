import { useState } from 'react'
import { WebView, type WebViewProps } from 'react-native-webview'

/**
 * A WebView that loads its page again if Android has ended its process, for example to free memory. Otherwise
 * it would stay white.
 */
export function ReloadingWebView(props: WebViewProps) {
  // A WebView without a process can't be used again, so the new key makes React create another one.
  const [key, setKey] = useState(0)
  return <WebView key={key} {...props} onRenderProcessGone={() => setKey(key + 1)} />
}
