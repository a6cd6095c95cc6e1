import type { ComponentProps } from 'react'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'

type Props = Pick<
  ComponentProps<typeof AppViewWithErrorAndLoading>,
  'loading' | 'errorString' | 'retryPress' | 'isNodata' | 'children'
>

/** A chart, or in its place and as high: the spinner, the error with its retry, or that there is nothing to show. */
export function ChartBody({ height, ...rest }: Props & { height: number }) {
  const place = { minHeight: height }
  return (
    <AppViewWithErrorAndLoading
      {...rest}
      style={place}
      styleError={place}
      styleLoading={place}
      styleNodata={place}
    />
  )
}
