import type { ComponentPropsWithRef } from 'react'
import { ScrollView } from 'react-native'
import { scrollByKeys } from '#/platform/input/scrollKeys'
import { registerScroller } from './scrollToFocusedField'

/** Scroll view whose buttons react to the first tap, even while the soft keyboard is open. */
export function AppScrollView(props: ComponentPropsWithRef<typeof ScrollView>) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      // On Android, a vertical scroll view inside another one needs this to scroll.
      nestedScrollEnabled={!props.horizontal}
      onFocus={props.horizontal ? undefined : registerScroller}
      {...props}
      onLayout={event => {
        scrollByKeys(event)
        props.onLayout?.(event)
      }}
    />
  )
}
