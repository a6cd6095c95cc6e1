import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Calls `onActivity` whenever the user taps, swipes, types or presses a key inside `children`. */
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
