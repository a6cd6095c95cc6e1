import { AppAutoHeightWebView } from './AppAutoHeightWebView'
import { CompWrapper } from './CompWrapper'

/** A text that the bank keeps as HTML, under its title. */
export function HtmlCard({ title, html }: { title: string; html: string }) {
  return (
    <CompWrapper title={title}>
      <AppAutoHeightWebView scrollEnabled={false} source={{ html }} startInLoadingState />
    </CompWrapper>
  )
}
