import { ReloadingWebView } from './reloadingWebView'
import { type WebViewProps, webViewPage } from './webViewPage'

// Script that reports the page's height. The WebView injects it, because the page's security policy blocks
// scripts in the HTML.
const reportHeight = `
new ResizeObserver(() => ReactNativeWebView.postMessage(String(document.documentElement.offsetHeight)))
  .observe(document.documentElement);
true;`

/** Shows HTML from the server in a WebView. */
export function HtmlView(props: WebViewProps) {
  const { scrollEnabled, onHeight, onLink } = props
  return (
    <ReloadingWebView
      injectedJavaScript={reportHeight}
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
