import { readFileSync } from 'node:fs'
import opentype from 'opentype.js'
import { PIXELS_PER_POINT, type Size } from './display'
import type { Props } from './view'

function face(weight: string) {
  const font = opentype.parse(new Uint8Array(readFileSync(`src/assets/fonts/Lato-${weight}.ttf`)).buffer)
  /** Returns the width of a character relative to the font size. */
  return (letter: string) => (font.charToGlyph(letter).advanceWidth ?? 0) / font.unitsPerEm
}

const faces = { regular: face('Regular'), bold: face('Bold') }

export const isBold = ({ fontWeight = '' }: Props) => /bold|[6-9]00/.test(fontWeight)
export const isIcon = ({ fontFamily = '' }: Props) => /material/i.test(fontFamily)
export const fontSizeOf = (props: Props) => props.fontSize ?? 14
export const lineHeightOf = (props: Props) =>
  props.lineHeight ?? fontSizeOf(props) * (isIcon(props) ? 1 : 1.2)

/**
 * Text sizes, and their growth per 1.0 of font scale: at scale 1.3, size 14 grows by 0.3 * 16. Android enlarges
 * small texts more than large ones (FontScaleConverterFactory.java). The values are correct up to scale 1.5.
 */
const growths: [size: number, growth: number][] = [
  [12, 12],
  [14, 16],
  [18, 12],
  [20, 12],
  [24, 8],
  [30, 0],
]

function enlarge(size: number, fontScale: number) {
  const [below, least] = growths.findLast(([from]) => from < size) ?? [0, 0]
  const [above, most] = growths.find(([to]) => to >= size) ?? [size, 0]
  return size + (fontScale - 1) * (least + ((most - least) * (size - below)) / (above - below))
}

/** Applies the font scale to the sizes in a text's props. Same as in TextAttributeProps.kt. */
export function scaleText(props: Props, fontScale: number): Props {
  const scale = (size: number) => (props.allowFontScaling === false ? size : enlarge(size, fontScale))
  const fontSize = Math.ceil(scale(fontSizeOf(props)) * PIXELS_PER_POINT) / PIXELS_PER_POINT
  return { ...props, fontSize, lineHeight: props.lineHeight && scale(props.lineHeight) }
}

/** Returns the size of a text that wraps at the width `room`. */
export function measureText(text: string, props: Props, room: number): Size {
  const widthOfLetter = isIcon(props) ? () => 1 : faces[isBold(props) ? 'bold' : 'regular']
  const widthOf = (word: string) =>
    [...word].reduce((sum, letter) => sum + widthOfLetter(letter), 0) * fontSizeOf(props)
  const paragraphs = text.split('\n')
  // Tolerates rounding errors of Yoga.
  const limit = Math.max(room, 1) + 0.5
  let lines = 0
  for (const paragraph of paragraphs) {
    let used = 0
    lines++
    for (const word of paragraph.split(/(?<= )/)) {
      const needed = widthOf(word.trimEnd())
      if (used > 0 && used + needed > limit) {
        lines++
        used = 0
      }
      // A word longer than a line can break anywhere.
      const breaks = Math.floor(needed / limit)
      lines += breaks
      used += widthOf(word) - (breaks && breaks * limit)
    }
  }
  return {
    width: Math.min(Math.ceil(Math.max(...paragraphs.map(widthOf))), room),
    height: Math.min(lines, props.numberOfLines || lines) * lineHeightOf(props),
  }
}
