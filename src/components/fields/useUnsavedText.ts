import { NavigationRouteContext } from '@react-navigation/native'
import { useContext, useEffect, useId, useRef } from 'react'
import { unsavedFields } from '#/utils/unsavedFields'

/**
 * Returns a function to call when the user changes the text of a field. Until the text is saved or the field
 * is unmounted, the browser asks for confirmation before closing the page.
 */
export function useUnsavedText(text: string) {
  const field = useId()
  const { key: screen, name } = useContext(NavigationRouteContext) ?? {}
  const savedText = useRef(text)
  const isTyped = useRef(false)
  useEffect(() => () => void unsavedFields.delete(field), [field])
  // Wait until the text has changed, because the app may reject a typed character.
  useEffect(() => {
    // A field that was saved empty and is empty again has nothing to save.
    if (isTyped.current && (text || savedText.current)) unsavedFields.set(field, screen)
    else if (!text) unsavedFields.delete(field)
    isTyped.current = false
  }, [field, screen, text])
  return () => {
    if (!unsavedFields.has(field)) savedText.current = text
    // The login page has nothing to save.
    isTyped.current = name !== 'Login'
  }
}

/** Returns a function to call when the texts of this screen have been saved. */
export function useMarkSaved() {
  const screen = useContext(NavigationRouteContext)?.key
  return () => {
    for (const [field, owner] of unsavedFields) if (owner === screen) unsavedFields.delete(field)
  }
}
