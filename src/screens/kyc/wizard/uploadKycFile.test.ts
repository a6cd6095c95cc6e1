/*
 * Uploads a file per row through a mocked `post` and reads the form that was sent, to tell whether
 * the original or the compressed content went out.
 */
import { expect, test, vi } from 'vitest'
import { apiClient } from '#/api/apiClient'
import { uploadKycFile } from './uploadKycFile'

// The mocked encoder returns other content than the input, so "light" proves that compression ran.
// One byte above 2,000,000 triggers it, while exactly 2,000,000 doesn't.
vi.mock('#/platform/files/pictures', () => ({ encodeJpeg: async () => 'data:,light' }))

test.each([
  ['image/PNG', 2_000_001, 'light'],
  ['image/jpeg', 2_000_000, 'heavy'],
  ['application/pdf', 4_000_000, 'heavy'],
])('a file of type %s with %d bytes is uploaded as "%s"', async (type, size, content) => {
  const post = vi.spyOn(apiClient, 'post').mockResolvedValue({ fileId: 'KYC-1' })
  await uploadKycFile({ id: type, uri: 'data:,heavy', name: '1.jpeg', type, size }, 6)
  const form = post.mock.lastCall?.[1] as FormData
  expect([...form.keys()]).toEqual(['file', 'fileId', 'fileType'])
  expect(form.get('fileType')).toBe('6')
  const file = form.get('file') as File
  expect([file.name, file.type, await file.text()]).toEqual(['1.jpeg', type.toLowerCase(), content])
})
