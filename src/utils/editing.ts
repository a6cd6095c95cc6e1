/**
 * The text field that the user is editing. On Android, a tap on a button doesn't end the editing, so buttons
 * call `end`.
 */
type Editing = { field: string; end: () => void }

let current: Editing | undefined
let isPressWaiting = false

export function beginEditing(editing: Editing) {
  current = editing
}

/**
 * Records that the user has stopped typing in a field. Call this when the field loses the focus or unmounts.
 */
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
 * Call this when a button is pressed. If it returns true, delay the button's `onPress` until the next render,
 * so that `onPress` uses the text that the user has just typed.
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
