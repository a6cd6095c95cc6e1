import { putInCache } from './cache.web'

/** A JPEG copy of the picture at its own width and height; the quality runs from 0 to 1. */
export async function encodeJpeg(uri: string, quality: number): Promise<string> {
  const response = await fetch(uri)
  const picture = await createImageBitmap(await response.blob())
  const canvas = new OffscreenCanvas(picture.width, picture.height)
  const context = canvas.getContext('2d')
  if (context) {
    // A JPEG shows as black what is transparent.
    context.fillStyle = 'white'
    context.fillRect(0, 0, picture.width, picture.height)
    context.drawImage(picture, 0, 0)
  }
  return putInCache(await canvas.convertToBlob({ type: 'image/jpeg', quality }))
}
