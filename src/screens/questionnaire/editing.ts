type Editing = { field: string; finish: () => void }

let current: Editing | undefined

/**
 * The text that is being typed. It becomes an answer when its editing ends, but a touch on a button leaves the
 * cursor where it is: whoever reads or changes the answers ends the editing first.
 */
export const editing = {
  /** Called for every change, as `finish` knows the text. */
  begin(field: string, finish: () => void) {
    if (current?.field !== field) editing.end()
    current = { field, finish }
  },
  end(field = current?.field) {
    if (!current || current.field !== field) return
    const { finish } = current
    current = undefined
    finish()
  },
  /** Forgets the text. */
  drop() {
    current = undefined
  },
}
