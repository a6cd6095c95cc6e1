import type { ComponentPropsWithRef } from 'react'
import { ScrollView } from 'react-native'
import { scrollByKeys } from '#/platform/input/scrollKeys'
import { noteScroller } from './scrollToFocusedField'

/** A button in it answers to the first touch, also while the keyboard is open. */
export function AppScrollView(props: ComponentPropsWithRef<typeof ScrollView>) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      // Or on Android a scroll view around it would take every drag.
      nestedScrollEnabled={!props.horizontal}
      onFocus={props.horizontal ? undefined : noteScroller}
      {...props}
      onLayout={event => {
        scrollByKeys(event)
        props.onLayout?.(event)
      }}
    />
  )
}
