// Creates a small icon font for production builds, with the icons whose names appear in quotes in src/.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import subsetFont from 'subset-font'

const library = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons'
const glyphs = JSON.parse(readFileSync(`${library}/glyphmaps/MaterialCommunityIcons.json`, 'utf8'))

const used = new Set()
for (const file of readdirSync('src', { recursive: true })) {
  if (!/\.tsx?$/.test(file)) continue
  // Every quoted lowercase word of two or more characters is a candidate, such as 'message-text'.
  // A name pieced together at run time isn't found.
  for (const [, text] of readFileSync(`src/${file}`, 'utf8').matchAll(/['"]([a-z][a-z0-9-]+)['"]/g)) {
    // An own-property check keeps out words such as 'constructor', which every object inherits.
    if (Object.hasOwn(glyphs, text)) used.add(text)
  }
}

/**
 * Sorting makes the output independent of the order in which files are read.
 */
const subset = Object.fromEntries([...used].sort().map(name => [name, glyphs[name]]))
const font = readFileSync(`${library}/Fonts/MaterialCommunityIcons.ttf`)
/**
 * The glyph map's values are code points, so this string holds one character per glyph to keep.
 */
const letters = String.fromCodePoint(...Object.values(subset))
writeFileSync(
  'src/assets/fonts/material-icons.ttf',
  await subsetFont(font, letters, { targetFormat: 'truetype' }),
)
writeFileSync('src/components/basics/materialIcons.json', `${JSON.stringify(subset, null, 2)}\n`)
