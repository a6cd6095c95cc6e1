import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Calls `onActivity` whenever the user taps or swipes inside `children`. */
export function UserActivity({ onActivity, children }: { onActivity: () => void; children: ReactNode }) {
  const noticeOnly = () => {
    onActivity()
    return false
  }
  return (
    <View
      style={{ flex: 1 }}
      onStartShouldSetResponderCapture={noticeOnly}
      onMoveShouldSetResponderCapture={noticeOnly}
    >
      {children}
    </View>
  )
}
