import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'

/** A JPEG copy of the picture at its own width and height; the quality runs from 0 to 1. */
export async function encodeJpeg(uri: string, quality: number): Promise<string> {
  const context = ImageManipulator.manipulate(uri)
  const picture = await context.renderAsync()
  const file = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality })
  // Some megabytes of pixels each, which the garbage collector would not hurry to free.
  context.release()
  picture.release()
  return file.uri
}
