import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type GestureResponderEvent, StyleSheet } from 'react-native'
import Svg, { Path, Rect } from 'react-native-svg'
import { AppView } from '#/components/basics/AppView'
import { handlesStrokes } from '#/platform/views/styles'
import { colors } from '#/theme/tokens'

export type SignatureHandle = {
  /** Returns the drawing as the data URL of a PNG that fits into the given size. */
  toPicture: (maxWidth: number, maxHeight: number) => Promise<string>
}

type Props = {
  ref: Ref<SignatureHandle>
  /** SVG path of each stroke of the signature. */
  strokes: string[]
  onChange: (update: (strokes: string[]) => string[]) => void
}

/** Drawing area for a signature. Fills its container. */
export function SignatureArea({ ref, strokes, onChange }: Props) {
  const drawing = useRef<Svg>(null)
  const [size, setSize] = useState({ width: 1, height: 1 })
  // If the area has become smaller since the latest stroke, zoom out to show the whole drawing.
  const [drawn, setDrawn] = useState(size)
  const zoom = strokes.length > 0 ? Math.max(drawn.width / size.width, drawn.height / size.height, 1) : 1
  const width = size.width * zoom
  const height = size.height * zoom

  useImperativeHandle(ref, () => ({
    toPicture: (maxWidth, maxHeight) => {
      const scale = Math.min(maxWidth / width, maxHeight / height, 1)
      const fitted = { width: Math.round(width * scale), height: Math.round(height * scale) }
      return new Promise(resolve => {
        drawing.current?.toDataURL(content => resolve(`data:image/png;base64,${content}`), fitted)
      })
    },
  }))

  const pointOf = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) =>
    `${Math.round(locationX * zoom)} ${Math.round(locationY * zoom)}`
  // Don't use `event` in the function passed to `onChange`. The function may run after the event's data is
  // gone.
  const begin = (event: GestureResponderEvent) => {
    // A press without movement leaves a dot.
    const dot = `M${pointOf(event)}l0 0`
    setDrawn({ width, height })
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
      style={[styles.sheet, handlesStrokes]}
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

const styles = StyleSheet.create({
  // Presses must go to the container, because `locationX` and `locationY` are relative to the pressed view.
  drawing: { pointerEvents: 'none' },
  sheet: { flex: 1 },
})
