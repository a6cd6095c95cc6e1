/*
 * Keeps the files of one account-opening request, with one list for each file type. `accountId`
 * ties the lists to the request: when another request is set or loaded, they are emptied first.
 * New files enter through `pushFileLocal`. `uploadDocument` then finds its entry again by the
 * local id, and either merges the server's data into it or records the error.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { deleteCopy } from '#/platform/files/files'
import { uuid } from '#/platform/runtime/random'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { AppConstants } from '#/utils/constants'
import { clearSaleFlowState, setAccount } from './saleFlowSlice'
import { isSameId, type StoredFile, type StoredId, type UploadedFile } from './saleFlowTypes'
import { saleUpload, saleUploadFileApi } from './saleUploadFileApi'

const { PROFILE_SALE_TYPE, SIGNATURE_TYPE } = AppConstants

/**
 * Both the initial state and `switchAccount` use this object, so a list added here is also emptied
 * when the customer changes. `FileList` is derived from its keys.
 */
const noFiles = {
  dataSigned01: [] as UploadedFile[],
  dataSigned02: [] as UploadedFile[],
  dataSigned03: [] as UploadedFile[],
  dataSigned04: [] as UploadedFile[],
  dataSigned05: [] as UploadedFile[],
  dataSigned06: [] as UploadedFile[],
  dataSignedUsbCa: [] as UploadedFile[],
  dataSignedKTT: [] as UploadedFile[],
  dataSignedNDDHP: [] as UploadedFile[],
  dataSignedRM: [] as UploadedFile[],
}

export type FileList = keyof typeof noFiles
export type SignedType = 'freshly_signed' | 'usb_ca_signed'

const documentLists: [kind: number, list: FileList][] = [
  [PROFILE_SALE_TYPE.DKKD, 'dataSigned01'],
  [PROFILE_SALE_TYPE.HOP_DONG_SDDV, 'dataSigned02'],
  [PROFILE_SALE_TYPE.QUYET_DINH_BN_NDD, 'dataSigned03'],
  [PROFILE_SALE_TYPE.GIAY_UY_QUYEN, 'dataSigned04'],
  [PROFILE_SALE_TYPE.CAM_KET_BS_KTT, 'dataSigned05'],
  [PROFILE_SALE_TYPE.ANH_CSKD, 'dataSigned06'],
  [PROFILE_SALE_TYPE.USB_CA, 'dataSignedUsbCa'],
]
const signatureLists: [kind: number, list: FileList][] = [
  [SIGNATURE_TYPE.CHIEF_ACCOUNTANT_SIGNATURE, 'dataSignedKTT'],
  [SIGNATURE_TYPE.LEGAL_REPRESENTATIVE_SIGNATURE, 'dataSignedNDDHP'],
  [SIGNATURE_TYPE.RM_SIGNATURE, 'dataSignedRM'],
]

/** Maps file types to fields of this slice. For example, 6 (the RM's signature) maps to "dataSignedRM". */
export const listOfKind = new Map([...documentLists, ...signatureLists])
/**
 * Separates signatures from documents. Adding a signature replaces its list, deleting one empties
 * its list, and `clearSignatures` goes through these lists only.
 */
const signatures = new Map(signatureLists)

const initialState = {
  ...noFiles,
  /** The account-opening request that the files belong to. */
  accountId: undefined as StoredId,
  loadingList: false,
  responseError: { error: '' },
  signedType: 'freshly_signed' as SignedType,
}
type State = typeof initialState

export const fetchListFile = createAppAsyncThunk(
  'saleUploadFile/fetchListFile',
  (onBoardingAccountId: StoredId) => saleUploadFileApi.fetchListFile(onBoardingAccountId),
)

type Upload = { file: UploadedFile; onBoardingAccountId: StoredId; fileType: number }

/** Uploads a file, and then deletes the temporary copy on this device. */
export const uploadDocument = createAppAsyncThunk('saleUploadFile/uploadPaper', async (upload: Upload) => {
  // The order matters: the local copy is deleted only after the server has confirmed the file. If
  // building the form or uploading throws, the copy remains and the same file can be uploaded
  // again.
  const { id, uri = '', name = '', type } = upload.file
  const file = { id, uri, name, type: type ?? '' }
  const form = await saleUpload.createFormData(file, upload.onBoardingAccountId, upload.fileType)
  const stored = await saleUploadFileApi.uploadFile(form)
  deleteCopy(uri)
  return stored
})

/**
 * Returns the entry inside the state draft, so the reducers can change it directly. The result is
 * undefined if the type has no list, or if the file was removed or the customer switched during
 * the upload. The reducers then leave the state as it is.
 */
const findDocument = (state: State, { file, fileType }: Upload) => {
  const list = listOfKind.get(fileType)
  return list && state[list].find(({ id }) => id === file.id)
}

const clearSignatures = (state: State) => {
  for (const list of signatures.values()) state[list] = []
}

/** Removes the files in the state unless they belong to the account-opening request `accountId`. */
const switchAccount = (state: State, accountId: StoredId) =>
  isSameId(accountId, state.accountId)
    ? state
    : { ...state, ...noFiles, accountId, loadingList: false, responseError: initialState.responseError }

const saleUploadFileSlice = createSlice({
  name: 'saleUploadFile',
  initialState,
  reducers: {
    /** Adds files. A new signature file replaces the person's previous signature. */
    pushFileLocal(state, { payload }: PayloadAction<{ fileType: number; files: UploadedFile[] }>) {
      const list = listOfKind.get(payload.fileType)
      // For example, adding two files of type 0 to a list of one gives three, while a file of type
      // 6 replaces the content of `dataSignedRM`. Types without a list are ignored.
      if (list)
        state[list] = signatures.has(payload.fileType) ? payload.files : [...state[list], ...payload.files]
    },
    deleleLocalFile(state, { payload }: PayloadAction<{ fileType: number; id?: string }>) {
      const list = listOfKind.get(payload.fileType)
      if (!list) return
      // `id` matters only for documents. For a signature, the file type alone says what to remove.
      state[list] = signatures.has(payload.fileType) ? [] : state[list].filter(({ id }) => id !== payload.id)
    },
    /** A changed account-opening request must be signed again. */
    removeSignature: clearSignatures,
    setSignedType(state, { payload }: PayloadAction<SignedType>) {
      state.signedType = payload
    },
  },
  // `setAccount` also runs when the same request is updated, and the files then stay. Ids are
  // compared as text, so 1 and "1" are the same request. A change from undefined to a first id
  // counts as a switch and empties the lists.
  extraReducers: builder =>
    builder
      .addCase(setAccount, (state, { payload }) => switchAccount(state, payload.id))
      .addCase(clearSaleFlowState, state => switchAccount(state, undefined))
      .addCase(fetchListFile.pending, (state, { meta }) => ({
        ...switchAccount(state, meta.arg),
        loadingList: true,
      }))
      .addCase(fetchListFile.fulfilled, (state, { meta, payload }) => {
        // Drops late replies. If the load for request 1 ends after the user has switched to
        // request 2, its files must not appear there. The switch has already reset `loadingList`.
        if (!isSameId(meta.arg, state.accountId)) return
        state.loadingList = false
        state.responseError = initialState.responseError
        // Replaces each list, so a type without files in the reply ends up empty, and entries that
        // exist only on this device are dropped.
        for (const [kind, list] of listOfKind) state[list] = filesByType(payload, kind)
      })
      .addCase(fetchListFile.rejected, (state, { error, meta }) => {
        if (!isSameId(meta.arg, state.accountId)) return
        state.loadingList = false
        state.responseError = { error: error.message }
      })
      .addCase(uploadDocument.pending, (state, { meta }) => {
        const file = findDocument(state, meta.arg)
        if (file) file.uploadError = undefined
      })
      .addCase(uploadDocument.fulfilled, (state, { meta, payload }) => {
        const file = findDocument(state, meta.arg)
        if (!file) return
        // `id` comes last so that the local id wins over one in the payload. Lists and
        // `findDocument` rely on it. `uri` is cleared because `uploadDocument` has deleted the
        // local copy.
        Object.assign(file, payload, { id: file.id, uri: undefined })
        clearSignatures(state)
      })
      .addCase(uploadDocument.rejected, (state, { error, meta }) => {
        const file = findDocument(state, meta.arg)
        if (file) file.uploadError = error.message
      }),
})

/**
 * Each load creates new ids, so an id from before a reload no longer finds its file.
 */
const filesByType = (files: StoredFile[], kind: number): UploadedFile[] =>
  files.filter(({ fileType }) => fileType === kind).map(file => ({ ...file, id: uuid() }))

export const { pushFileLocal, deleleLocalFile, removeSignature, setSignedType } = saleUploadFileSlice.actions
export const saleUploadFileReducer = saleUploadFileSlice.reducer
