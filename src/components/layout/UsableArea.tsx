import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { type FocusEvent, StyleSheet } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppView } from '#/components/basics/AppView'
import { scrollToFocusedField } from '#/components/scrolling/scrollToFocusedField'
import { dismissKeyboardProps } from '#/platform/input/dismissKeyboardProps'
import { useKeyboardTop } from './useKeyboardTop'

/**
 * Milliseconds to wait before scrolling to the focused field. After the soft keyboard opens, screens, pagers
 * and menus need several renders to reach their final size.
 */
const settling = 100

/**
 * The part of the window that is not covered by the system bars or the soft keyboard. Wraps all screens, and
 * the content of every modal. To keep the focused field visible, it scrolls the surrounding scroll view and,
 * if that isn't enough, shifts the content up.
 */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: after `lift` has moved the field, check again whether it is visible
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
