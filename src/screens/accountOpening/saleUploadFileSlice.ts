import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { deleteCopy } from '#/platform/files/files'
import { uuid } from '#/platform/runtime/random'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { AppConstants } from '#/utils/constants'
import { clearSaleFlowState, setAccount } from './saleFlowSlice'
import { isSameId, type StoredFile, type StoredId, type UploadedFile } from './saleFlowTypes'
import { saleUpload, saleUploadFileApi } from './saleUploadFileApi'

const { PROFILE_SALE_TYPE, SIGNATURE_TYPE } = AppConstants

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

const paperLists: [kind: number, list: FileList][] = [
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

/** Where the files of each kind are held; those of other kinds are not. */
export const listOfKind = new Map([...paperLists, ...signatureLists])
const signatures = new Map(signatureLists)

const initialState = {
  ...noFiles,
  /** The opening file that all of this belongs to. */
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

/** Stores a paper that is listed already; it is then shown as stored, and leaves no copy on the device. */
export const uploadPaper = createAppAsyncThunk('saleUploadFile/uploadPaper', async (upload: Upload) => {
  const { id, uri = '', name = '', type } = upload.file
  const file = { id, uri, name, type: type ?? '' }
  const form = await saleUpload.createFormData(file, upload.onBoardingAccountId, upload.fileType)
  const stored = await saleUploadFileApi.uploadFile(form)
  deleteCopy(uri)
  return stored
})

const findPaper = (state: State, { file, fileType }: Upload) => {
  const list = listOfKind.get(fileType)
  return list && state[list].find(({ id }) => id === file.id)
}

const voidSignatures = (state: State) => {
  for (const list of signatures.values()) state[list] = []
}

/** No customer's papers may count for another. */
const takeUp = (state: State, accountId: StoredId) =>
  isSameId(accountId, state.accountId)
    ? state
    : { ...state, ...noFiles, accountId, loadingList: false, responseError: initialState.responseError }

const saleUploadFileSlice = createSlice({
  name: 'saleUploadFile',
  initialState,
  reducers: {
    /** Adds papers; a signature takes the place of the last one. */
    pushFileLocal(state, { payload }: PayloadAction<{ fileType: number; files: UploadedFile[] }>) {
      const list = listOfKind.get(payload.fileType)
      if (list)
        state[list] = signatures.has(payload.fileType) ? payload.files : [...state[list], ...payload.files]
    },
    deleleLocalFile(state, { payload }: PayloadAction<{ fileType: number; id?: string }>) {
      const list = listOfKind.get(payload.fileType)
      if (!list) return
      state[list] = signatures.has(payload.fileType) ? [] : state[list].filter(({ id }) => id !== payload.id)
    },
    /** Whatever changes an opening file makes what was signed void. */
    removeSignature: voidSignatures,
    setSignedType(state, { payload }: PayloadAction<SignedType>) {
      state.signedType = payload
    },
  },
  extraReducers: builder =>
    builder
      .addCase(setAccount, (state, { payload }) => takeUp(state, payload.id))
      .addCase(clearSaleFlowState, state => takeUp(state, undefined))
      .addCase(fetchListFile.pending, (state, { meta }) => ({
        ...takeUp(state, meta.arg),
        loadingList: true,
      }))
      .addCase(fetchListFile.fulfilled, (state, { meta, payload }) => {
        if (!isSameId(meta.arg, state.accountId)) return
        state.loadingList = false
        state.responseError = initialState.responseError
        for (const [kind, list] of listOfKind) state[list] = filesByType(payload, kind)
      })
      .addCase(fetchListFile.rejected, (state, { error, meta }) => {
        if (!isSameId(meta.arg, state.accountId)) return
        state.loadingList = false
        state.responseError = { error: error.message }
      })
      .addCase(uploadPaper.pending, (state, { meta }) => {
        const paper = findPaper(state, meta.arg)
        if (paper) paper.uploadError = undefined
      })
      .addCase(uploadPaper.fulfilled, (state, { meta, payload }) => {
        const paper = findPaper(state, meta.arg)
        if (!paper) return
        Object.assign(paper, payload, { id: paper.id, uri: undefined })
        voidSignatures(state)
      })
      .addCase(uploadPaper.rejected, (state, { error, meta }) => {
        const paper = findPaper(state, meta.arg)
        if (paper) paper.uploadError = error.message
      }),
})

const filesByType = (files: StoredFile[], kind: number): UploadedFile[] =>
  files.filter(({ fileType }) => fileType === kind).map(file => ({ ...file, id: uuid() }))

export const { pushFileLocal, deleleLocalFile, removeSignature, setSignedType } = saleUploadFileSlice.actions
export const saleUploadFileReducer = saleUploadFileSlice.reducer
