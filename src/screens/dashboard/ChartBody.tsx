import { type ComponentProps, createContext, use, useState } from 'react'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'

type Props = Pick<
  ComponentProps<typeof AppViewWithErrorAndLoading>,
  'loading' | 'errorString' | 'retryPress' | 'isNodata' | 'children'
>

/** Whether the filter above the charts has yet to find out what they are to show. */
export const Settling = createContext(false)

/** A chart, or in its place and as high: the spinner, the error with its retry, or that there is nothing to show. */
export function ChartBody({ height, loading, ...rest }: Props & { height: number }) {
  const [drawnHeight, setDrawnHeight] = useState(0)
  const isSettling = use(Settling)
  const place = { minHeight: height }
  return (
    <AppViewWithErrorAndLoading
      {...rest}
      loading={loading || isSettling}
      onLayout={event => setDrawnHeight(event.nativeEvent.layout.height)}
      style={place}
      styleError={place}
      styleLoading={{ minHeight: Math.max(height, drawnHeight) }}
      styleNodata={place}
    />
  )
}
