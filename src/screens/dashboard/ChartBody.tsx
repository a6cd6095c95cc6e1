import { type ComponentProps, useState } from 'react'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'

type Props = Pick<
  ComponentProps<typeof AppViewWithErrorAndLoading>,
  'loading' | 'errorString' | 'retryPress' | 'isNodata' | 'children'
>

/** A chart, or in its place and as high: the spinner, the error with its retry, or that there is nothing to show. */
export function ChartBody({ height, ...rest }: Props & { height: number }) {
  const [drawnHeight, setDrawnHeight] = useState(0)
  const place = { minHeight: height }
  return (
    <AppViewWithErrorAndLoading
      {...rest}
      onLayout={event => setDrawnHeight(event.nativeEvent.layout.height)}
      style={place}
      styleError={place}
      styleLoading={{ minHeight: Math.max(height, drawnHeight) }}
      styleNodata={place}
    />
  )
}
