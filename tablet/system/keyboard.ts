import { type Box, KEYBOARD, NAVIGATION_BAR, STATUS_BAR } from './display'
import type { Engine } from './engine'
import type { Screen } from './screen'
import { scrollInto } from './scrolling'
import type { View } from './view'

/** Simulates the focus and the soft keyboard. The keyboard covers the window without resizing it. */
export class Keyboard {
  isOpen = false
  focused?: View
  private changes = 0

  constructor(
    private readonly engine: Engine,
    private readonly screen: Screen,
  ) {
    screen.on.mount.push(view => {
      if (view.isModal) this.setOpen(false)
      if (view.isField && view.props.autoFocus) this.focus(view)
    })
    screen.on.unmount.push(view => this.blur(view))
    screen.on.command.push((view, name, [, text]) => {
      if (name === 'focus' && view.isField) this.focus(view)
      if (name === 'blur') this.blur(view)
      if (name === 'setTextAndSelection' && typeof text === 'string') view.typed = text
    })
  }

  /** Area that is not covered by the system bars or the keyboard. */
  get freeArea(): Box {
    const { width, height } = this.screen.size
    return {
      x: 0,
      y: STATUS_BAR,
      width,
      height: height - STATUS_BAR - (this.isOpen ? KEYBOARD : NAVIGATION_BAR),
    }
  }

  focus(field: View) {
    if (field.props.editable === false) return
    if (field !== this.focused) {
      this.endEditing()
      this.focused = field
      this.screen.send(field, 'topFocus')
      // Scroll to the focused field, as `requestChildFocus` of Android's scroll views does. The keyboard may
      // still cover the field.
      for (const view of field.path) if (view.isScroller) scrollInto(this.screen, view, field.box, view.box)
    }
    if (field.props.showSoftInputOnFocus !== false) this.setOpen(true)
  }

  /** Replaces the text of the focused field. */
  write(text: string) {
    const field = this.focused
    if (!field) throw new Error('No text field is focused')
    field.typed = text.slice(0, field.props.maxLength)
    this.screen.send(field, 'topChange', { text: field.typed, eventCount: ++this.changes })
  }

  /**
   * Opens or closes the keyboard and sends the same events as `checkForKeyboardEvents` in ReactRootView.java.
   */
  setOpen(isOpen: boolean) {
    if (isOpen === this.isOpen) return
    this.isOpen = isOpen
    const { y, width, height } = this.freeArea
    const endCoordinates = isOpen
      ? { screenX: 0, screenY: y + height, width, height: KEYBOARD - NAVIGATION_BAR }
      : { screenX: 0, screenY: this.screen.size.height, width, height: 0 }
    const event = { endCoordinates, easing: 'keyboard', duration: 0 }
    this.engine.clock.after(0, () => this.engine.emit(isOpen ? 'keyboardDidShow' : 'keyboardDidHide', event))
  }

  private blur(field: View) {
    if (field !== this.focused) return
    this.endEditing()
    this.setOpen(false)
  }

  private endEditing() {
    const field = this.focused
    this.focused = undefined
    // Unmounted views don't send events.
    if (!field || !this.screen.views.has(field.node.tag)) return
    this.screen.send(field, 'topBlur')
    this.screen.send(field, 'topEndEditing', { text: field.text })
  }
}
