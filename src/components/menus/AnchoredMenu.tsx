import { type ReactNode, useRef } from 'react'
import { type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { radii } from '#/theme/tokens'
import { FloatingBox } from './FloatingBox'

type Props = {
  /** What is touched to open the menu: a plain drawing, since the menu makes the button of it. */
  trigger: MenuTrigger
  /** What the trigger is called where its own text does not say it. */
  accessibilityLabel?: string
  disabled?: boolean
  open: boolean
  onOpen: () => void
  onClose: () => void
  /** Of the floating box; see there for `marginTop`. */
  style?: StyleProp<ViewStyle>
  /** Created anew at every opening. */
  children: ReactNode
}

export type MenuTrigger = ReactNode | ((open: boolean) => ReactNode)

/** A trigger and the box that floats at it while `open`; every menu and picker stands on this. */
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
