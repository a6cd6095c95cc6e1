import { type RefObject, useEffectEvent, useId, useLayoutEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { beginEditing, forgetEditing } from '#/utils/editing'

/** Follows a field from its focus to the end of its editing, which `onEnd` hears of once, whoever ends it. */
export function useEditing(input: RefObject<TextInput | null>, onEnd: () => void) {
  const field = useId()
  const [isEditing, setIsEditing] = useState(false)
  // Android tells of the lost focus after the editing was ended here.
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
