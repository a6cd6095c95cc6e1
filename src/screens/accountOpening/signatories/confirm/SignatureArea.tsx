import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type GestureResponderEvent, StyleSheet } from 'react-native'
import Svg, { Path, Rect } from 'react-native-svg'
import { AppView } from '#/components/basics/AppView'
import { colors } from '#/theme/tokens'

export type SignatureHandle = {
  /** The address of the drawing as a PNG that fits into a box. */
  toPicture: (maxWidth: number, maxHeight: number) => Promise<string>
}

type Props = {
  ref: Ref<SignatureHandle>
  /** Each is the path of one stroke. */
  strokes: string[]
  onChange: (update: (strokes: string[]) => string[]) => void
}

/** A sheet to draw on with a finger; it fills the box that it is given. */
export function SignatureArea({ ref, strokes, onChange }: Props) {
  const drawing = useRef<Svg>(null)
  const [{ width, height }, setSize] = useState({ width: 1, height: 1 })

  useImperativeHandle(ref, () => ({
    toPicture: (maxWidth, maxHeight) => {
      const scale = Math.min(maxWidth / width, maxHeight / height, 1)
      const size = { width: Math.round(width * scale), height: Math.round(height * scale) }
      return new Promise(resolve => {
        drawing.current?.toDataURL(content => resolve(`data:image/png;base64,${content}`), size)
      })
    },
  }))

  // The point is taken at once: Android has emptied the event by the time the strokes are updated.
  const begin = (event: GestureResponderEvent) => {
    // A touch that doesn't move leaves a dot.
    const dot = `M${pointOf(event)}l0 0`
    onChange(now => [...now, dot])
  }
  const extend = (event: GestureResponderEvent) => {
    const line = `L${pointOf(event)}`
    onChange(now => [...now.slice(0, -1), `${now.at(-1)}${line}`])
  }
  return (
    <AppView
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onResponderGrant={begin}
      onResponderMove={extend}
      onResponderTerminationRequest={() => false}
      onStartShouldSetResponder={() => true}
      style={styles.sheet}
    >
      <Svg height="100%" ref={drawing} style={styles.drawing} viewBox={`0 0 ${width} ${height}`} width="100%">
        <Rect fill={colors.white} height={height} width={width} />
        {strokes.map((path, index) => (
          <Path
            d={path}
            fill="none"
            key={index}
            stroke={colors.black}
            strokeLinecap="round"
            strokeLinejoin="round"
            strokeWidth={4}
          />
        ))}
      </Svg>
    </AppView>
  )
}

const pointOf = ({ nativeEvent }: GestureResponderEvent) =>
  `${Math.round(nativeEvent.locationX)} ${Math.round(nativeEvent.locationY)}`

const styles = StyleSheet.create({
  // So that a touch is measured from the sheet's own corner.
  drawing: { pointerEvents: 'none' },
  sheet: { flex: 1 },
})
