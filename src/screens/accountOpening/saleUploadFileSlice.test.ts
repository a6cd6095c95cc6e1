import { beforeEach, expect, test, vi } from 'vitest'
import { apiClient } from '#/api/apiClient'
import { store } from '#/store/store'
import { clearSaleFlowState, setAccount } from './saleFlowSlice'
import { fetchListFile, pushFileLocal, uploadPaper } from './saleUploadFileSlice'

vi.mock('#/api/apiClient', () => ({ apiClient: { get: vi.fn(), post: vi.fn() } }))
const get = vi.mocked(apiClient.get)
const post = vi.mocked(apiClient.post)

const paperOf = (customer: string) => ({ ecmFileId: customer, fileType: 0 })
const signature = { ecmFileId: 'signature', fileType: 6 }
const papers = () => store.getState().saleUploadFileState.dataSigned01
const signatures = () => store.getState().saleUploadFileState.dataSignedRM

beforeEach(() => {
  store.dispatch(clearSaleFlowState())
})

test('the papers of one customer never count for another', async () => {
  store.dispatch(setAccount({ id: 1 }))
  get.mockResolvedValueOnce([paperOf('A'), signature])
  await store.dispatch(fetchListFile(1))
  expect([papers().length, signatures().length]).toEqual([1, 1])
  store.dispatch(setAccount({ id: 1, step: 4 }))
  expect(papers()).toHaveLength(1)

  get.mockImplementationOnce(async () => {
    // Taken up while the answer about the first one is on its way.
    store.dispatch(setAccount({ id: 2 }))
    expect([papers().length, signatures().length]).toEqual([0, 0])
    return [paperOf('A')]
  })
  await store.dispatch(fetchListFile(1))
  expect(papers()).toEqual([])
})

test('a stored paper is completed in its place, and voids what was signed', async () => {
  store.dispatch(setAccount({ id: 1 }))
  get.mockResolvedValueOnce([signature])
  await store.dispatch(fetchListFile(1))
  const file = { id: 'local', uri: 'data:,', name: 'dkkd.pdf', type: 'application/pdf' }
  const upload = { file, onBoardingAccountId: 1, fileType: 0 }
  store.dispatch(pushFileLocal({ fileType: 0, files: [file] }))

  post.mockRejectedValueOnce({ code: 500, message: 'refused' })
  await store.dispatch(uploadPaper(upload))
  expect(papers()).toEqual([{ ...file, uploadError: 'refused' }])
  expect(signatures()).toHaveLength(1)

  post.mockResolvedValueOnce([{ ...paperOf('A'), id: 99 }])
  await store.dispatch(uploadPaper(upload))
  expect(papers()).toEqual([{ ...file, ...paperOf('A'), uri: undefined, uploadError: undefined }])
  expect(signatures()).toEqual([])
})
