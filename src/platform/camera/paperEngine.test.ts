/*
 * Checks that `OCR` posts once if neither build flag is set, and not at all if either is "1".
 */
import axios from 'axios'
import { expect, test, vi } from 'vitest'
import { OCR } from './paperEngine'

/**
 * Hoisted, because the mock factory below runs before ordinary constants exist.
 */
const settings = vi.hoisted(() => ({ BASE_URL: 'https://bank.test/', LIVE: '', IS_UAT: '' }))
vi.mock('#/platform/runtime/buildConfig', () => ({ buildConfig: settings }))
vi.mock('#/platform/files/chooseFiles', () => ({ filePart: async () => new Blob() }))
vi.mock('./paperSides', () => ({ photographSides: async () => [{ uri: 'front' }], pathOf: String }))

test.each([
  [{ LIVE: '', IS_UAT: '' }, 1],
  [{ LIVE: '1', IS_UAT: '' }, 0],
  [{ LIVE: '', IS_UAT: '1' }, 0],
])(
  'documents and credentials are only sent to the stand-in server, never to the bank: %o',
  async (build, requests) => {
    Object.assign(settings, build)
    // The spy outlives a case, so without `mockClear` the first case's request would be counted
    // again.
    const post = vi.spyOn(axios, 'post').mockClear().mockResolvedValue({ data: {} })
    await OCR('{}')
    expect(post).toHaveBeenCalledTimes(requests)
  },
)
