import { type ReactNode, useRef } from 'react'
import { type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { radii } from '#/theme/tokens'
import { FloatingBox } from './FloatingBox'

type Props = {
  /**
   * Element that opens the menu when tapped. Don't pass a button: `AnchoredMenu` wraps the element in one.
   */
  trigger: MenuTrigger
  /** Accessibility label of the button that opens the menu. Defaults to the button's text. */
  accessibilityLabel?: string
  disabled?: boolean
  open: boolean
  onOpen: () => void
  onClose: () => void
  /** Style of the menu. `marginTop` is measured from the top of the button that opens the menu. */
  style?: StyleProp<ViewStyle>
  /** Content of the menu. Mounted each time the menu opens. */
  children: ReactNode
}

export type MenuTrigger = ReactNode | ((open: boolean) => ReactNode)

/** A button and the menu that it opens. Base component of popup menus and drop-down lists. */
export function AnchoredMenu({ trigger, open, onOpen, onClose, style, children, ...button }: Props) {
  const anchor = useRef<View>(null)
  if (!trigger) return null
  return (
    <>
      <AppTouchableOpacity
        {...button}
        aria-expanded={open}
        onPress={onOpen}
        ref={anchor}
        style={styles.trigger}
      >
        {typeof trigger === 'function' ? trigger(open) : trigger}
      </AppTouchableOpacity>
      {open && (
        <FloatingBox onClose={onClose} style={style} trigger={anchor}>
          {children}
        </FloatingBox>
      )}
    </>
  )
}

const styles = StyleSheet.create({ trigger: { borderRadius: radii.control } })
