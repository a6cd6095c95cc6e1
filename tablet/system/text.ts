import { readFileSync } from 'node:fs'
import opentype from 'opentype.js'
import type { Size } from './display'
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
