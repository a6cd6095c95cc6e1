import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'

/** Creates a JPEG copy of an image, with the same dimensions. `quality` is from 0 to 1. */
export async function encodeJpeg(uri: string, quality: number): Promise<string> {
  const context = ImageManipulator.manipulate(uri)
  const picture = await context.renderAsync()
  const file = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality })
  // Free the uncompressed image now. It takes several megabytes, and the garbage collector may run much
  // later.
  context.release()
  picture.release()
  return file.uri
}
