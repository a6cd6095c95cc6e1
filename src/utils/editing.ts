/**
 * The field that is being typed in. A click takes the focus from it before anything else happens, a finger leaves
 * the focus where it is. So the kit's buttons end the editing themselves, and their press waits for what comes of it.
 */
type Editing = { field: string; end: () => void }

let current: Editing | undefined
let isPressWaiting = false

export function beginEditing(editing: Editing) {
  current = editing
}

/** For a field that has lost the focus, or goes. */
export function forgetEditing(field: string) {
  if (current?.field === field) current = undefined
}

/** Makes the field hand its text over now and puts the keyboard away. Tells whether there was such a field. */
export function endEditing() {
  const editing = current
  current = undefined
  editing?.end()
  return editing !== undefined
}

/** Ends the editing for a press, and tells whether that press has to wait until all is drawn anew. */
export function holdPress() {
  isPressWaiting = endEditing()
  return isPressWaiting
}

/** A dialog that the end of editing has opened, such as a refusal of the text, takes the place of the press. */
export function dropPress() {
  isPressWaiting = false
}

/** Whether the press that was held still counts. */
export function releasePress() {
  const counts = isPressWaiting
  isPressWaiting = false
  return counts
}
