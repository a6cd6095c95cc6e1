import { readdirSync } from 'node:fs'
import { expect, test } from 'vitest'
import { overrides } from './biome.json'

test('biome.json lists every feature folder', () => {
  const patterns = overrides[0]?.linter.rules.style.noRestrictedImports.options.patterns
  const named = patterns?.find(({ message }) => message.startsWith('Another feature'))?.group
  const features = readdirSync('src/screens').sort().join(',')
  expect(named).toEqual([`{..,../..,../../..}/{${features}}/**`])
})
