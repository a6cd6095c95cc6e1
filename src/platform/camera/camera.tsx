import { CameraView } from 'expo-camera'
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
// biome-ignore lint/correctness/useReactNativePlatformComponents: this is the Android side
import { PermissionsAndroid } from 'react-native'

export type CameraHandle = {
  /** The address of a new JPEG. */
  takePicture: () => Promise<string | undefined>
}
export type CameraProps = {
  ref?: Ref<CameraHandle>
  /** The quality of its pictures, from 0 to 1. */
  quality: number
  onReady: () => void
}

/**
 * Pictures stay in landscape as the sensor sees them: a tablet held flat over a paper can't tell which way is up.
 * As a text, for the module writes a number as "1.0", which Android drops.
 */
const unturned = { Orientation: '1' }

/** What the camera at the back sees; it fills the box that it is given, and is never ready if the user refuses it. */
export function Camera({ ref, quality, onReady }: CameraProps) {
  const view = useRef<CameraView>(null)
  const [isGranted, setIsGranted] = useState(false)
  useEffect(() => {
    askForCamera().then(setIsGranted)
  }, [])
  useImperativeHandle(ref, () => ({
    takePicture: async () =>
      (await view.current?.takePictureAsync({ quality, additionalExif: unturned }))?.uri,
  }))
  return isGranted && <CameraView facing="back" onCameraReady={onReady} ref={view} style={{ flex: 1 }} />
}

async function askForCamera() {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, {
    title: 'Permission to use camera',
    message: 'We need your permission to use your camera',
    buttonPositive: 'Ok',
    buttonNegative: 'Cancel',
  })
  return answer === PermissionsAndroid.RESULTS.GRANTED
}
