import { type ReactNode, type RefObject, useRef, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { focusMenu, useMenuKeys } from '#/platform/menuKeys'
import { borders, colors, radii, shadows, spacing } from '#/theme/tokens'
import { AppModal } from './AppModal'
import { type Frame, menuMargin, placeMenu, type Size } from './placeMenu'
import { useKeyboardTop } from './useKeyboardTop'

type Props = {
  trigger: RefObject<View | null>
  onClose: () => void
  /** A `marginTop` counts from the trigger's top; without one the box opens just below the trigger. */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

// React hands a click on to the parents of the trigger, such as a table row that opens a screen.
const keepClicks = { onClick: (event: { stopPropagation: () => void }) => event.stopPropagation() }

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
    return placeMenu(anchor, size, { ...window, height }, anchor.y + top)
  }

  return (
    <AppModal transparent onRequestClose={onClose} onShow={() => focusMenu(box)}>
      <View
        {...keepClicks}
        onLayout={event => {
          setWindow(event.nativeEvent.layout)
          trigger.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }))
        }}
        style={styles.layer}
      >
        <View
          ref={box}
          onLayout={({ nativeEvent: { layout } }) =>
            // A list that a search makes shorter stays where it is.
            setSize(seen => ({ width: layout.width, height: Math.max(layout.height, seen?.height ?? 0) }))
          }
          style={[styles.frame, height ? { maxHeight: height - 2 * menuMargin } : undefined, place()]}
        >
          <View style={boxStyle}>{children}</View>
        </View>
        <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.outside} />
      </View>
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
  frame: { position: 'absolute', zIndex: 1 },
  layer: { flex: 1 },
  outside: StyleSheet.absoluteFill,
  unplaced: { opacity: 0 },
})
