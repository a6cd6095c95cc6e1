import { type ReactNode, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Keyboard, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppModal } from '#/components/dialogs/AppModal'
import { focusMenu, useMenuKeys } from '#/platform/input/menuKeys'
import { Backdrop } from '#/platform/views/backdrop'
import { borders, colors, motion, radii, shadows, spacing } from '#/theme/tokens'
import { type Frame, menuMargin, positionMenu, type Size } from './positionMenu'

type Props = {
  trigger: RefObject<View | null>
  onClose: () => void
  /** Style of the popup. A `width` in percent is relative to the button that opens the popup. */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Popup near the button that opens it. Closes when the user taps outside or presses the back key. */
export function FloatingBox({ trigger, onClose, style, children }: Props) {
  const layer = useRef<View>(null)
  const box = useRef<View>(null)
  const [window, setWindow] = useState<Size>()
  const [anchor, setAnchor] = useState<Frame>()
  const [size, setSize] = useState<Size>()
  useMenuKeys(box)

  const measureTrigger = () =>
    layer.current?.measure((_x, _y, _width, _height, left, top) =>
      trigger.current?.measure((_left, _top, width, height, x, y) =>
        setAnchor({ x: x - left, y: y - top, width, height }),
      ),
    )
  // The button that opens the menu may move when the soft keyboard closes.
  const measureAgain = useEffectEvent(measureTrigger)
  useEffect(() => {
    const hidden = Keyboard.addListener('keyboardDidHide', () =>
      setTimeout(() => measureAgain(), motion.move),
    )
    return () => hidden.remove()
  }, [])

  const { marginTop, ...boxStyle } = StyleSheet.flatten<ViewStyle>([styles.box, style])
  const place = () => {
    if (!window || !anchor || !size) return styles.unplaced
    const top = typeof marginTop === 'number' ? marginTop : anchor.height + spacing.xs
    return positionMenu(anchor, size, window, anchor.y + top, boxStyle.maxHeight !== undefined)
  }

  return (
    <AppModal onRequestClose={onClose} onShow={() => focusMenu(box)} transparent>
      <AppView
        onLayout={event => {
          setWindow(event.nativeEvent.layout)
          measureTrigger()
        }}
        ref={layer}
        style={styles.layer}
      >
        <Backdrop onPress={onClose} />
        <AppView
          onLayout={({ nativeEvent: { layout } }) =>
            // Keep the largest height, so that the box doesn't move when a search shortens the list.
            setSize(seen => ({ width: layout.width, height: Math.max(layout.height, seen?.height ?? 0) }))
          }
          ref={box}
          style={[
            styles.frame,
            typeof boxStyle.width === 'string' && { width: anchor?.width },
            window && { maxHeight: window.height - 2 * menuMargin },
            place(),
          ]}
        >
          <AppView style={boxStyle}>{children}</AppView>
        </AppView>
      </AppView>
    </AppModal>
  )
}

const styles = StyleSheet.create({
  box: {
    ...shadows.float,
    backgroundColor: colors.white,
    borderColor: colors.greyBorder,
    borderRadius: radii.menu,
    borderWidth: borders.thin,
    flexShrink: 1,
    overflow: 'hidden',
  },
  frame: { position: 'absolute' },
  layer: { flex: 1 },
  // Hides the popup until its position is known.
  unplaced: { opacity: 0, pointerEvents: 'none' },
})
