/*
 * Shows the browser's camera stream in a video element and turns its current frame into a cached
 * JPEG. One stream is requested on mount, and whether it reached `srcObject` decides which way
 * `takePicture` goes.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { putInCache } from '#/platform/files/cache.web'
import { chooseFiles } from '#/platform/files/chooseFiles'
import type { CameraProps } from './camera'

/**
 * Live view of the camera. If there is no camera or no permission for it, `takePicture` opens a file dialog
 * instead.
 */
export function Camera({ ref, quality, onReady, onWrongFile }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const ready = useEffectEvent(onReady)

  useEffect(() => {
    const view = video.current
    const opening = openCamera()
    opening.then(stream => {
      // Without a stream the video never starts playing, so `ready` is called here instead of by
      // `onPlaying`.
      if (view && stream) view.srcObject = stream
      else ready()
    })
    return () => {
      // Goes through the promise, so that a stream granted only after unmounting is stopped too.
      opening.then(stream => stream?.getTracks().forEach(track => void track.stop()))
    }
  }, [])

  useImperativeHandle(ref, () => ({
    takePicture: async () => {
      if (video.current?.srcObject) return putInCache(await drawFrame(video.current, quality))
      const [file] = await chooseFiles({ source: 'camera' })
      if (file?.type === '') return void onWrongFile()
      return file?.uri
    },
  }))
  return (
    <video
      autoPlay
      muted
      onPlaying={onReady}
      playsInline
      ref={video}
      style={{ flex: 1, minHeight: 0, objectFit: 'cover' }}
    />
  )
}

async function openCamera() {
  try {
    return await navigator.mediaDevices.getUserMedia({
      video: { facingMode: 'environment', width: 1920, height: 1080 },
    })
  } catch {
    return undefined
  }
}

function drawFrame(video: HTMLVideoElement, quality: number) {
  // The requested 1920 by 1080 is only a preference, so the canvas takes the size that the stream
  // really has.
  const canvas = new OffscreenCanvas(video.videoWidth, video.videoHeight)
  canvas.getContext('2d')?.drawImage(video, 0, 0)
  return canvas.convertToBlob({ type: 'image/jpeg', quality })
}
