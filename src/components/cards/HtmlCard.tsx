import { AppAutoHeightWebView } from './AppAutoHeightWebView'
import { CompWrapper } from './CompWrapper'

/** Card with a text that the bank stores as HTML. */
export function HtmlCard({ title, html }: { title: string; html: string }) {
  return (
    <CompWrapper title={title}>
      <AppAutoHeightWebView scrollEnabled={false} source={{ html }} startInLoadingState />
    </CompWrapper>
  )
}
