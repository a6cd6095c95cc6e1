import { WebView } from 'react-native-webview'
import { type WebViewProps, webViewPage } from './webViewPage'

// Runs beside the page, whose own scripts its policy forbids.
const tellHeight = `
new ResizeObserver(() => ReactNativeWebView.postMessage(String(document.documentElement.offsetHeight)))
  .observe(document.documentElement);
true;`

/** A server's HTML, drawn as a page of its own. */
export function HtmlView(props: WebViewProps) {
  const { scrollEnabled, onHeight, onLink } = props
  return (
    <WebView
      injectedJavaScript={tellHeight}
      onMessage={({ nativeEvent }) => onHeight(Number(nativeEvent.data))}
      onShouldStartLoadWithRequest={({ url }) => {
        if (url !== 'about:blank') onLink(url)
        return false
      }}
      originWhitelist={['*']}
      scrollEnabled={scrollEnabled}
      setSupportMultipleWindows={false}
      source={{ html: webViewPage(props) }}
    />
  )
}
