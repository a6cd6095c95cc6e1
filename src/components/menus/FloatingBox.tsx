import { type ReactNode, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Keyboard, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppModal } from '#/components/dialogs/AppModal'
import { focusMenu, useMenuKeys } from '#/platform/input/menuKeys'
import { Backdrop } from '#/platform/views/backdrop'
import { borders, colors, motion, radii, shadows, spacing } from '#/theme/tokens'
import { type Frame, menuMargin, placeMenu, type Size } from './positionMenu'

type Props = {
  trigger: RefObject<View | null>
  onClose: () => void
  /**
   * A `marginTop` counts from the trigger's top; without one the box opens just below the trigger. A `width` in
   * percent is a share of the trigger's. A `maxHeight` tells that the content scrolls.
   */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A box at its trigger, in a layer over everything; a touch outside or the back key closes it. */
export function FloatingBox({ trigger, onClose, style, children }: Props) {
  const layer = useRef<View>(null)
  const box = useRef<View>(null)
  const [window, setWindow] = useState<Size>()
  const [anchor, setAnchor] = useState<Frame>()
  const [size, setSize] = useState<Size>()
  useMenuKeys(box)

  const findTrigger = () =>
    layer.current?.measure((_x, _y, _width, _height, left, top) =>
      trigger.current?.measure((_left, _top, width, height, x, y) =>
        setAnchor({ x: x - left, y: y - top, width, height }),
      ),
    )
  // A form that gets the keyboard's room back may scroll, and take the trigger along.
  const findAgain = useEffectEvent(findTrigger)
  useEffect(() => {
    const hidden = Keyboard.addListener('keyboardDidHide', () => setTimeout(() => findAgain(), motion.move))
    return () => hidden.remove()
  }, [])

  const { marginTop, ...boxStyle } = StyleSheet.flatten<ViewStyle>([styles.box, style])
  const place = () => {
    if (!window || !anchor || !size) return styles.unplaced
    const top = typeof marginTop === 'number' ? marginTop : anchor.height + spacing.xs
    return placeMenu(anchor, size, window, anchor.y + top, boxStyle.maxHeight !== undefined)
  }

  return (
    <AppModal onRequestClose={onClose} onShow={() => focusMenu(box)} transparent>
      <AppView
        onLayout={event => {
          setWindow(event.nativeEvent.layout)
          findTrigger()
        }}
        ref={layer}
        style={styles.layer}
      >
        <Backdrop onPress={onClose} />
        <AppView
          onLayout={({ nativeEvent: { layout } }) =>
            // A list that a search makes shorter stays where it is.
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
  // A touch at the corner where it is measured isn't meant for it.
  unplaced: { opacity: 0, pointerEvents: 'none' },
})
