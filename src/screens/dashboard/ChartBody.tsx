/*
 * Wraps a chart so that its area keeps a minimum height in all its states. It counts as loading
 * while its own data loads or while the filter above it does, which it learns through a context.
 * Without a provider the context is false.
 */
import { type ComponentProps, createContext, use, useState } from 'react'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'

type Props = Pick<
  ComponentProps<typeof AppViewWithErrorAndLoading>,
  'loading' | 'errorString' | 'retryPress' | 'isNodata' | 'children'
>

/** True while the filter above the charts loads. */
export const ChartFilterLoading = createContext(false)

/** Shows a chart, a spinner, an error or "no data". */
export function ChartBody({ height, loading, ...rest }: Props & { height: number }) {
  const [renderedHeight, setRenderedHeight] = useState(0)
  const isFilterLoading = use(ChartFilterLoading)
  const minimumSize = { minHeight: height }
  return (
    <AppViewWithErrorAndLoading
      {...rest}
      loading={loading || isFilterLoading}
      onLayout={event => setRenderedHeight(event.nativeEvent.layout.height)}
      style={minimumSize}
      styleError={minimumSize}
      styleLoading={{ minHeight: Math.max(height, renderedHeight) }}
      styleNodata={minimumSize}
    />
  )
}
