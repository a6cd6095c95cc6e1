/*
 * Checks how the pie and its legend treat empty and unnamed categories, with four points that
 * cover the combinations.
 */
import { expect, test } from 'vitest'
import { mappingDataChart, mappingWithComonData } from './pieMappings'

const item = (code: string, name: string, description: string) => ({
  commonCategoryCode: 'C',
  code,
  name,
  description,
})
/**
 * The second description isn't valid JSON, so B gets its name from here but keeps the colour of
 * its point.
 */
const items = [item('A', 'Hoạt động', '{"color":"#111111"}'), item('B', 'Ngủ đông', 'no JSON')]
const points = [
  { label: 'A', value: 0, color: '#aaaaaa' },
  { label: 'B', value: 3, color: '#bbbbbb' },
  { label: 'C', value: 0, color: '#cccccc' },
  { label: 'D', value: 5, color: '#dddddd' },
]

// C has neither a value nor a name, so both results drop it.
test('the pie leaves out empty categories, the legend only those without a name', () => {
  const dormant = { label: 'Ngủ đông', value: 3, color: '#bbbbbb' }
  const unknown = { label: 'D', value: 5, color: '#dddddd' }
  expect(mappingDataChart(points, items)).toEqual({
    values: [dormant, unknown],
    colors: ['#bbbbbb', '#dddddd'],
  })
  expect(mappingWithComonData(points, items)).toEqual([
    { label: 'Hoạt động', value: 0, color: '#111111' },
    dormant,
    unknown,
  ])
})
