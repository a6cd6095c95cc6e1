import { removeInvisible } from '#/utils/text'

/**
 * Removes invisible characters from a pasted text before the browser inserts it. Users couldn't undo the paste
 * if a field changed the text afterwards.
 */
export function cleanPaste(event: ClipboardEvent) {
  const text = event.clipboardData?.getData('text') ?? ''
  const visibleText = removeInvisible(text)
  if (visibleText === text) return
  event.preventDefault()
  document.execCommand('insertText', false, visibleText)
}
