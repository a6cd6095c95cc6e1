import { type ReactNode, type RefObject, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native'
import { Backdrop } from '#/platform/backdrop'
import { focusMenu, useMenuKeys } from '#/platform/menuKeys'
import { borders, colors, radii, shadows, spacing } from '#/theme/tokens'
import { AppModal } from './AppModal'
import { AppView } from './AppView'
import { type Frame, menuMargin, placeMenu, type Size } from './placeMenu'
import { useKeyboardTop } from './useKeyboardTop'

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
  const box = useRef<View>(null)
  const [window, setWindow] = useState<Size>()
  const [anchor, setAnchor] = useState<Frame>()
  const [size, setSize] = useState<Size>()
  const keyboardTop = useKeyboardTop()
  useMenuKeys(box)

  const { marginTop, ...boxStyle } = StyleSheet.flatten<ViewStyle>([styles.box, style])
  const height = window && Math.min(window.height, keyboardTop ?? window.height)
  const place = () => {
    if (!window || !height || !anchor || !size) return styles.unplaced
    const top = typeof marginTop === 'number' ? marginTop : anchor.height + spacing.xs
    return placeMenu(anchor, size, { ...window, height }, anchor.y + top, boxStyle.maxHeight !== undefined)
  }

  return (
    <AppModal onRequestClose={onClose} onShow={() => focusMenu(box)} transparent>
      <AppView
        onLayout={event => {
          setWindow(event.nativeEvent.layout)
          trigger.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }))
        }}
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
            height ? { maxHeight: height - 2 * menuMargin } : undefined,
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
  unplaced: { opacity: 0 },
})
