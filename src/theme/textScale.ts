import { PixelRatio } from 'react-native'
import { type } from './tokens'

/**
 * Returns how much wider a text is than at the default system font size, or 1 if the user has selected a
 * smaller font.
 */
export function textScale() {
  const fontScale = PixelRatio.getFontScale()
  if (fontScale <= 1) return 1
  // Android enlarges body text slightly more than the font scale, for example by 1.34 at a scale of 1.3, and
  // rounds its size up to whole pixels.
  const { fontSize } = type.body
  const fontPixels = fontSize * (fontScale + (fontScale - 1) / 7) * PixelRatio.get()
  return Math.ceil(fontPixels) / (fontSize * PixelRatio.get())
}
