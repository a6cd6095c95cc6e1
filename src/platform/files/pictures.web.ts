import { putInCache } from './cache.web'

/** Creates a JPEG copy of an image, with the same dimensions. `quality` is from 0 to 1. */
export async function encodeJpeg(uri: string, quality: number): Promise<string> {
  const response = await fetch(uri)
  const picture = await createImageBitmap(await response.blob())
  const canvas = new OffscreenCanvas(picture.width, picture.height)
  const context = canvas.getContext('2d')
  if (context) {
    // Without a background, transparent areas would become black.
    context.fillStyle = 'white'
    context.fillRect(0, 0, picture.width, picture.height)
    context.drawImage(picture, 0, 0)
  }
  return putInCache(await canvas.convertToBlob({ type: 'image/jpeg', quality }))
}
