import { type RefObject, useEffectEvent, useId, useLayoutEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { beginEditing, forgetEditing } from '#/utils/editing'

/** Tracks whether a field is being edited. Calls `onEnd` once when the editing ends. */
export function useEditing(input: RefObject<TextInput | null>, onEnd: () => void) {
  const field = useId()
  const [isEditing, setIsEditing] = useState(false)
  // Whether the field is still being edited. Pressing a button ends the editing, but Android may report the
  // blur afterwards, which must not call `onEnd` again.
  const isOpen = useRef(false)

  const end = () => {
    if (!isOpen.current) return
    isOpen.current = false
    setIsEditing(false)
    onEnd()
  }
  const begin = () => {
    isOpen.current = true
    setIsEditing(true)
  }

  const leave = useEffectEvent(() => {
    end()
    input.current?.blur()
  })
  useLayoutEffect(() => {
    if (!isEditing) return
    beginEditing({ field, end: () => leave() })
    return () => forgetEditing(field)
  }, [field, isEditing])

  return { isEditing, begin, end }
}
