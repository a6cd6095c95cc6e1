import { CameraView } from 'expo-camera'
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
// biome-ignore lint/correctness/useReactNativePlatformComponents: this file is only used on Android
import { PermissionsAndroid } from 'react-native'

export type CameraHandle = {
  /** Takes a photo and resolves to its URI, or to undefined if no photo was taken. */
  takePicture: () => Promise<string | undefined>
}
export type CameraProps = {
  ref?: Ref<CameraHandle>
  /** JPEG quality, from 0 to 1. */
  quality: number
  onReady: () => void
  /** Called in the browser if there is no camera, and the user chooses a file that can't be used as a photo. */
  onWrongFile: () => void
}

/**
 * Exif data that keeps photos in landscape. Without this, photos could be rotated, because a tablet held flat
 * over a document can't detect its orientation. The value must be a string: a number has no effect.
 */
const notRotated = { Orientation: '1' }

/**
 * Live view of the rear camera. Fills its parent. If the user denies the camera permission, `onReady` is
 * never called.
 */
export function Camera({ ref, quality, onReady }: CameraProps) {
  const view = useRef<CameraView>(null)
  const [isGranted, setIsGranted] = useState(false)
  useEffect(() => {
    requestCameraPermission().then(setIsGranted)
  }, [])
  useImperativeHandle(ref, () => ({
    takePicture: async () =>
      (await view.current?.takePictureAsync({ quality, additionalExif: notRotated }))?.uri,
  }))
  return isGranted && <CameraView facing="back" onCameraReady={onReady} ref={view} style={{ flex: 1 }} />
}

async function requestCameraPermission() {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, {
    title: 'Permission to use camera',
    message: 'We need your permission to use your camera',
    buttonPositive: 'Ok',
    buttonNegative: 'Cancel',
  })
  return answer === PermissionsAndroid.RESULTS.GRANTED
}
