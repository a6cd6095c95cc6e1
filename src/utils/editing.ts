/**
 * The text field that the user is editing. On Android, it keeps the focus when the user taps a button. Our
 * buttons therefore call `end`.
 */
type Editing = { field: string; end: () => void }

let current: Editing | undefined
let isPressWaiting = false

export function beginEditing(editing: Editing) {
  current = editing
}

/** Marks a text field as no longer edited. Call this when the field has lost the focus or unmounts. */
export function forgetEditing(field: string) {
  if (current?.field === field) current = undefined
}

/**
 * Ends the editing of the current field and closes the soft keyboard. Returns whether a field was being
 * edited.
 */
export function endEditing() {
  const editing = current
  current = undefined
  editing?.end()
  return editing !== undefined
}

/**
 * Call this when a button is pressed. If a text field is being edited, this ends the editing and returns
 * true. `onPress` must then wait for the next render, because it may still see the old text until then.
 */
export function holdPress() {
  isPressWaiting = endEditing()
  return isPressWaiting
}

/** Cancels the `onPress` that `holdPress` has delayed. Call this when a dialog opens. */
export function dropPress() {
  isPressWaiting = false
}

/**
 * Call this before running a delayed `onPress`. If it returns false, don't run `onPress`, because a dialog
 * has opened since the tap.
 */
export function releasePress() {
  const counts = isPressWaiting
  isPressWaiting = false
  return counts
}
