import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { type FocusEvent, StyleSheet } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppView } from '#/components/basics/AppView'
import { bringFieldInView } from '#/components/scrolling/scrollToFocusedField'
import { keyboardGround } from '#/platform/input/dismissKeyboardProps'
import { useKeyboardTop } from './useKeyboardTop'

/** Screens, pagers and menus take their size some drawings after the area has. */
const settling = 100

/**
 * What the system's bars and the keyboard leave of the window, which Android lays out under them all. It stands
 * around the screens and in every modal layer. The focused field is kept in view: by the scroll view around it,
 * and where that is not enough, by the content's growing out of the area's top.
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
    const lacking = await bringFieldInView(insets.top, height - insets.bottom - covered)
    setLift(Math.max(0, lift + lacking))
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a lift moves the field, which is then looked at again
  useEffect(() => {
    if (!focused || !covered) return
    const timer = setTimeout(() => follow(), settling)
    return () => clearTimeout(timer)
  }, [focused, covered, lift])

  return (
    <AppView
      {...keyboardGround}
      onBlur={() => setFocused(undefined)}
      onFocus={event => {
        // React hands it on to whatever has opened the layer.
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
