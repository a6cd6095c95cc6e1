import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { type FocusEvent, StyleSheet } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppView } from '#/components/basics/AppView'
import { scrollToFocusedField } from '#/components/scrolling/scrollToFocusedField'
import { dismissKeyboardProps } from '#/platform/input/dismissKeyboardProps'
import { useKeyboardTop } from './useKeyboardTop'

/** Milliseconds that the layout needs to settle after the soft keyboard has opened. */
const settling = 100

/** Area that isn't covered by the system bars or the soft keyboard. Also keeps the focused field visible. */
export function UsableArea({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets()
  const { height } = useSafeAreaFrame()
  const keyboardTop = useKeyboardTop()
  const covered = Math.max(0, height - insets.bottom - (keyboardTop ?? height))
  const [focused, setFocused] = useState<FocusEvent['target']>()
  const [lift, setLift] = useState(0)
  if (lift > covered) setLift(covered)

  const follow = useEffectEvent(async () => {
    const lacking = await scrollToFocusedField(insets.top, height - insets.bottom - covered)
    setLift(Math.max(0, lift + lacking))
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: when `lift` changes, the field has moved, so check again whether it is visible
  useEffect(() => {
    if (!focused || !covered) return
    const timer = setTimeout(() => follow(), settling)
    return () => clearTimeout(timer)
  }, [focused, covered, lift])

  return (
    <AppView
      {...dismissKeyboardProps}
      onBlur={() => setFocused(undefined)}
      onFocus={event => {
        // Without this, a focus event inside a modal would also reach the `UsableArea` outside the modal.
        event.stopPropagation()
        setFocused(event.target)
      }}
      style={[
        styles.area,
        {
          marginBottom: insets.bottom + covered,
          marginLeft: insets.left,
          marginRight: insets.right,
          marginTop: insets.top,
        },
      ]}
    >
      <AppView style={[styles.content, { marginTop: -lift }]}>{children}</AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
})
