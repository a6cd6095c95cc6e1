import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Calls `onActivity` when the user taps, swipes or types in `children`. */
export function UserActivity({ onActivity, children }: { onActivity: () => void; children: ReactNode }) {
  const noticeOnly = () => {
    onActivity()
    return false
  }
  // Keyboards and screen readers send no touch events, only clicks and text changes.
  const otherInput = { onChangeCapture: onActivity, onClickCapture: onActivity }
  return (
    <View
      {...otherInput}
      style={{ flex: 1 }}
      onStartShouldSetResponderCapture={noticeOnly}
      onMoveShouldSetResponderCapture={noticeOnly}
    >
      {children}
    </View>
  )
}
