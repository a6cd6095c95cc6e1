import { type RefObject, useEffect } from 'react'
import { removeInvisible } from '#/utils/text'
import type { PasteReader } from './paste'

type TextField = HTMLInputElement | HTMLTextAreaElement

const readers = new WeakMap<object, PasteReader>()

/** Lets a text field change pasted text before the browser inserts it. */
export function usePasteReader(field: RefObject<object | null>, read: PasteReader) {
  useEffect(() => {
    if (field.current) readers.set(field.current, read)
  })
}

/** The last text that was copied in any of the app's open windows, if it is from a number field. */
let copiedFigure: string | undefined

export function watchClipboard() {
  const windows = new BroadcastChannel('copiedFigure')
  windows.onmessage = ({ data }) => {
    copiedFigure = data
  }
  const rememberCopy = ({ target }: ClipboardEvent) => {
    const isNumberField = isTextField(target) && /numeric|decimal/.test(target.inputMode)
    copiedFigure = isNumberField ? splitText(target).selected : undefined
    windows.postMessage(copiedFigure)
  }
  document.addEventListener('copy', rememberCopy)
  document.addEventListener('cut', rememberCopy)
  document.addEventListener('paste', insertPaste)
}

/**
 * Inserts pasted text in the form that the field accepts. If the field changed the text afterwards, users
 * couldn't undo the paste.
 */
function insertPaste(event: ClipboardEvent) {
  const field = event.target
  const read = isTextField(field) && !field.readOnly && readers.get(field)
  if (!read) return
  const lines = event.clipboardData?.getData('text').replaceAll('\r\n', '\n')
  // Ignore a pasted picture. The browser would delete the selected text and insert nothing.
  if (!lines) return event.preventDefault()
  const { before, after } = splitText(field)
  // Replace line breaks as browsers do in a single-line field.
  const original =
    field instanceof HTMLTextAreaElement ? lines : lines.replace(/\n+$/, '').replaceAll('\n', ' ')
  const text = removeInvisible(original)
  const newText = read(before + text + after, { text, isFromNumberField: text === copiedFigure })
  if (newText === before + original + after) return
  event.preventDefault()
  if (newText === undefined) return
  const inserted = newText.slice(before.length, newText.length - after.length)
  const keepsRest = before + inserted + after === newText
  if (!keepsRest) field.select()
  document.execCommand('insertText', false, keepsRest ? inserted : newText)
  const caret = Math.max(newText.length - after.length, 0)
  field.setSelectionRange(caret, caret)
}

const isTextField = (target: unknown): target is TextField =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement

/** Splits a field's text at the selection, or at the cursor. */
function splitText({ value, selectionStart, selectionEnd }: TextField) {
  const start = selectionStart ?? value.length
  const end = selectionEnd ?? value.length
  return { before: value.slice(0, start), selected: value.slice(start, end), after: value.slice(end) }
}
