/*
 * Runs the upload slice in the real store with a mocked `apiClient`, so that thunks, readers and
 * reducers are tested together. The tests cover the switch between customers and the effects of an
 * upload on documents and signatures.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { apiClient } from '#/api/apiClient'
import { store } from '#/store/store'
import { clearSaleFlowState, setAccount } from './saleFlowSlice'
import { fetchListFile, pushFileLocal, uploadDocument } from './saleUploadFileSlice'

vi.mock('#/api/apiClient', () => ({ apiClient: { get: vi.fn(), post: vi.fn() } }))
const get = vi.mocked(apiClient.get)
const post = vi.mocked(apiClient.post)

const documentOf = (customer: string) => ({ ecmFileId: customer, fileType: 0 })
const signature = { ecmFileId: 'signature', fileType: 6 }
const documents = () => store.getState().saleUploadFileState.dataSigned01
const signatures = () => store.getState().saleUploadFileState.dataSignedRM

// Both tests share one store. Clearing the flow sets the upload slice's `accountId` back to
// undefined, which also empties the file lists of the previous test.
beforeEach(() => {
  store.dispatch(clearSaleFlowState())
})

test('the documents of one customer never appear for another', async () => {
  store.dispatch(setAccount({ id: 1 }))
  get.mockResolvedValueOnce([documentOf('A'), signature])
  await store.dispatch(fetchListFile(1))
  expect([documents().length, signatures().length]).toEqual([1, 1])
  // Only the step changes here. The id is still 1, so the files must stay.
  store.dispatch(setAccount({ id: 1, step: 4 }))
  expect(documents()).toHaveLength(1)

  get.mockImplementationOnce(async () => {
    // The user switches to another customer while the documents are still loading.
    store.dispatch(setAccount({ id: 2 }))
    expect([documents().length, signatures().length]).toEqual([0, 0])
    return [documentOf('A')]
  })
  // The reply for request 1 arrives when the state already belongs to request 2, so it must be
  // dropped.
  await store.dispatch(fetchListFile(1))
  expect(documents()).toEqual([])
})

test('a successful upload updates the document and clears the signatures, a failed upload keeps them', async () => {
  store.dispatch(setAccount({ id: 1 }))
  get.mockResolvedValueOnce([signature])
  await store.dispatch(fetchListFile(1))
  const file = { id: 'local', uri: 'data:,', name: 'dkkd.pdf', type: 'application/pdf' }
  const upload = { file, onBoardingAccountId: 1, fileType: 0 }
  store.dispatch(pushFileLocal({ fileType: 0, files: [file] }))

  post.mockRejectedValueOnce({ code: 500, message: 'refused' })
  await store.dispatch(uploadDocument(upload))
  expect(documents()).toEqual([{ ...file, uploadError: 'refused' }])
  expect(signatures()).toHaveLength(1)

  // The reply carries its own `id` to prove that the local id "local" survives the merge.
  post.mockResolvedValueOnce([{ ...documentOf('A'), id: 99 }])
  await store.dispatch(uploadDocument(upload))
  expect(documents()).toEqual([{ ...file, ...documentOf('A'), uri: undefined, uploadError: undefined }])
  expect(signatures()).toEqual([])
})
