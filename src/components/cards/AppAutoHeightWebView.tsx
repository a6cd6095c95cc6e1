import { useState } from 'react'
import { StyleSheet, type ViewProps } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { openAddress } from '#/platform/device/openAddress'
import { HtmlView } from '#/platform/views/webView'
import type { StyleLink } from '#/platform/views/webViewPage'
import type { Links } from '#/utils/sanitiseHtml'

type Props = ViewProps & {
  source: { html: string }
  links?: Links
  scrollEnabled?: boolean
  /** Shows a spinner until the page is drawn. */
  startInLoadingState?: boolean
  /** Style sheets that the page gets besides its own. */
  files?: StyleLink[]
  /** Gets the address of a touched link in place of the device, which opens it; the view stays on its page. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => unknown
}

/** A server's HTML, as high as its content, so that the screen around it does the scrolling. */
export function AppAutoHeightWebView(props: Props) {
  const {
    source,
    links,
    scrollEnabled,
    startInLoadingState,
    files,
    onShouldStartLoadWithRequest,
    style,
    ...rest
  } = props
  const onLink = (url: string) =>
    onShouldStartLoadWithRequest ? onShouldStartLoadWithRequest({ url }) : openAddress(url)
  const [height, setHeight] = useState<number>()
  return (
    <AppView {...rest} style={[styles.view, style, { height }]}>
      <HtmlView
        files={files}
        html={source.html}
        links={links}
        onHeight={setHeight}
        onLink={onLink}
        scrollEnabled={scrollEnabled}
      />
      {startInLoadingState && height === undefined && <AppLoadingIndicator style={StyleSheet.absoluteFill} />}
    </AppView>
  )
}

const styles = StyleSheet.create({ view: { minHeight: 50 } })
