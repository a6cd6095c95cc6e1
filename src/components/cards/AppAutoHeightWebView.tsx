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
  /** Shows a spinner until the HTML has rendered. */
  startInLoadingState?: boolean
  /** Additional style sheets for the HTML. */
  files?: StyleLink[]
  /**
   * Called when a link is tapped. If omitted, the link opens in a browser or another app. The view itself
   * never navigates.
   */
  onShouldStartLoadWithRequest?: (request: { url: string }) => unknown
}

/**
 * Shows HTML from the server. The view is as high as its content, so that only the surrounding screen
 * scrolls.
 */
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
