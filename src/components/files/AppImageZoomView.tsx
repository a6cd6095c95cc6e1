import { type ReactNode, useRef, useState } from 'react'
import { type GestureResponderEvent, type ImageStyle, StyleSheet, useWindowDimensions } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import type { MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { Pager } from '#/components/tabs/Pager'
import { handlesPinch } from '#/platform/views/styles'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { unzoomed, type Zoom, zoomAfter, zoomAfterResize, zoomBy } from './zoom'

type Props = {
  /** URLs of the images. Data URLs work, too. */
  images: string[]
  /** Index of the image to show first. Defaults to 0. */
  index?: number
  /** Element that is shown on top of the images, such as a close button. */
  header?: ReactNode
  /** Called when the user swipes down. Use it to close the viewer. */
  onSwipeDown?: () => void
}

const swipe = 100

/** Full-screen image viewer. Pinch to zoom, swipe for the next image. */
export function AppImageZoomView({ images, index = 0, header, onSwipeDown }: Props) {
  const size = useWindowDimensions()
  const [shown, setShown] = useState(index)
  // The latest zoom, and the size that the window had at that time.
  const [last, setLast] = useState({ zoom: unzoomed, size })
  const zoom = zoomAfterResize(last.zoom, last.size, size)
  const setZoom = (changed: Zoom) => setLast({ zoom: changed, size })
  const fingers = useRef<GestureResponderEvent['nativeEvent']['touches']>([])
  const isZoomed = zoom.scale > 1

  const show = (page: number) => {
    setShown(page)
    setZoom(unzoomed)
  }
  const remember = ({ nativeEvent }: GestureResponderEvent) => {
    fingers.current = nativeEvent.touches
  }
  const isDownwards = ({ nativeEvent }: GestureResponderEvent) => {
    const [start] = fingers.current
    const down = start ? nativeEvent.pageY - start.pageY : 0
    return down > 10 && down > 2 * Math.abs(nativeEvent.pageX - (start?.pageX ?? 0))
  }

  return (
    <AppView
      onMoveShouldSetResponder={event =>
        isZoomed || event.nativeEvent.touches.length > 1 || (onSwipeDown !== undefined && isDownwards(event))
      }
      onResponderMove={event => {
        const { touches } = event.nativeEvent
        if (!isZoomed && touches.length < 2) return
        // Adding or lifting a finger must not move the image.
        if (touches.length === fingers.current.length)
          setZoom(zoomAfter(zoom, fingers.current, touches, size))
        remember(event)
      }}
      onResponderRelease={({ nativeEvent }) => {
        const [start] = fingers.current
        if (!isZoomed && start && nativeEvent.pageY - start.pageY > swipe) onSwipeDown?.()
      }}
      onStartShouldSetResponder={event => {
        remember(event)
        return isZoomed || event.nativeEvent.touches.length > 1
      }}
      style={[styles.viewer, handlesPinch]}
    >
      <Pager onSwipe={isZoomed ? undefined : show} page={shown}>
        {images.map((address, page) => (
          <Picture
            address={address}
            key={page}
            transform={
              page === shown ? [{ translateX: zoom.x }, { translateY: zoom.y }, { scale: zoom.scale }] : []
            }
          />
        ))}
      </Pager>
      <AppView style={styles.top}>
        <AppText accessibilityLiveRegion="polite" size="title" style={styles.position}>
          {`${shown + 1}/${images.length}`}
        </AppText>
        {header}
      </AppView>
      <AppView style={styles.tools}>
        <Tool disabled={shown === 0} icon="chevron-left" label="Ảnh trước" onPress={() => show(shown - 1)} />
        <Tool
          disabled={!isZoomed}
          icon="minus"
          label="Thu nhỏ"
          onPress={() => setZoom(zoomBy(zoom, 1 / 1.5, size))}
        />
        <Tool icon="plus" label="Phóng to" onPress={() => setZoom(zoomBy(zoom, 1.5, size))} />
        <Tool
          disabled={shown === images.length - 1}
          icon="chevron-right"
          label="Ảnh sau"
          onPress={() => show(shown + 1)}
        />
      </AppView>
    </AppView>
  )
}

function Picture({ address, transform }: { address: string; transform: ImageStyle['transform'] }) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  return (
    <AppView style={styles.picture}>
      {state === 'loading' && <AppLoadingIndicator color={colors.white} size="large" />}
      {state === 'failed' ? (
        <AppText style={styles.light}>Lỗi tải file</AppText>
      ) : (
        <AppImage
          onError={() => setState('failed')}
          onLoad={() => setState('shown')}
          resizeMode="contain"
          source={{ uri: address }}
          style={[StyleSheet.absoluteFill, { transform }]}
        />
      )}
    </AppView>
  )
}

type ToolProps = { icon: MaterialIconName; label: string; disabled?: boolean; onPress: () => void }

function Tool({ icon, label, disabled, onPress }: ToolProps) {
  return (
    <AppButton
      accessibilityLabel={label}
      color={colors.white}
      disabled={disabled}
      icon={icon}
      mode="plain"
      onPress={onPress}
      allowsDoubleTap
    />
  )
}

const styles = StyleSheet.create({
  light: { color: colors.white },
  picture: { alignItems: 'center', flex: 1, justifyContent: 'center', overflow: 'hidden' },
  position: {
    color: colors.white,
    left: 0,
    lineHeight: sizes.touch,
    position: 'absolute',
    right: 0,
    textAlign: 'center',
  },
  tools: {
    alignSelf: 'center',
    backgroundColor: colors.busyDim,
    borderRadius: radii.round,
    bottom: spacing.normal,
    flexDirection: 'row',
    paddingHorizontal: spacing.sm,
    position: 'absolute',
  },
  top: {
    backgroundColor: colors.busyDim,
    left: 0,
    minHeight: sizes.touch,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
    top: 0,
  },
  viewer: { backgroundColor: colors.black, flex: 1 },
})
