/*
 * Lets the user attach photos and PDFs to a questionnaire, uploads them at once and keeps their
 * details in the Redux record. A choice passes through permission, picker, type check, renaming
 * and limit check before useDocumentList runs the uploads and changes the stored list through
 * updateRecord. The running upload is also kept in a ref, so that other code can wait for it.
 * Local copies stay in component state and are merged into the returned files by ID.
 */
import { useRef, useState } from 'react'
import { appError } from '#/api/appError'
import { handleException } from '#/api/createAppError'
import { useDocumentList } from '#/api/useDocumentList'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { translate } from '#/i18n/translate'
import { requestPhotoLocation } from '#/platform/device/location'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/files/chooseFiles'
import { readFileStart } from '#/platform/files/files'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { convertString } from '#/utils/empty'
import { EXIF_BYTES, readExif } from '#/utils/exif'
import { useIsMounted } from '#/utils/useIsMounted'
import { evidenceUpload } from './evidenceUpload'
import { LocationHelper } from './LocationHelper'
import type { EvidenceEntry, EvidenceFile } from './questionnaireTypes'
import { updateRecord } from './record'
import { useEvidenceContent } from './useEvidenceContent'
import { zoriLendingFormApi } from './zoriLendingFormApi'

const PDF = 'application/pdf'
const maxFiles = 5

/**
 * `limit` bounds a single pick from the gallery, whereas maxFiles is checked together with the
 * files already attached.
 */
const pickerOptions: Record<FileChoice['source'], FileChoice> = {
  camera: { source: 'camera' },
  gallery: { source: 'gallery', multiple: true, limit: 3, quality: 0.9, withLocation: true },
  documents: { source: 'documents', multiple: true, types: [PDF] },
}

/** Returns the name that a file is uploaded with. */
function uploadName(source: FileChoice['source'], { name }: ChosenFile, index: number) {
  // Files of one pick can be named within the same millisecond, so the index keeps their names
  // apart, as in "0_1000.jpeg" and "1_1000.jpeg".
  const now = Date.now()
  if (source === 'camera') return `${now}.jpeg`
  return source === 'gallery' ? `${index}_${now}.jpeg` : `${index}_${now}_${name}.pdf`
}

/**
 * The server may send an ID as a number. Converting it to text gives one form for requests and for
 * the keys of localFiles.
 */
const idOf = ({ ecmFileId }: EvidenceFile) => convertString(ecmFileId)

/** Manages the photos and documents of a questionnaire. Files are uploaded as soon as they are chosen. */
export function useEvidence(code: string) {
  const { showDialog } = useDialog()
  const { code: userCode, fullName: userName } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const stored = useAppSelector(state => state.zoriLendingFormState.updateParams.fileImage)
  /** Local copies of the files that were uploaded from this screen, by file ID. */
  const [localFiles, setLocalFiles] = useState<Record<string, Pick<EvidenceEntry, 'uri' | 'fileType'>>>({})
  // A ref rather than state, so waitForUpload sees the current promise even from an older render.
  const upload = useRef<Promise<unknown>>(undefined)
  const isMounted = useIsMounted()
  const getContent = useEvidenceContent()
  const list = useDocumentList({
    stored: stored ?? [],
    // `update` gets the list from the store at that moment, not the `stored` list of the last
    // render.
    change: update => updateRecord(({ fileImage = [] }) => ({ fileImage: update(fileImage) })),
    idOf,
    deleteFile: file => zoriLendingFormApi.deleteFile(idOf(file)),
    getFile: file => getContent(idOf(file)),
    onDeleteFailure: message => showDialog(errorDialog(message)),
  })

  const uploadEvidence = async (file: ChosenFile): Promise<EvidenceFile> => {
    const exif = readExif(await readFileStart(file.uri, EXIF_BYTES))
    const location = await LocationHelper.getStringLocation({ exif })
    const ecmFileId = await evidenceUpload.uploadFile(file, code)
    // Uploads of one pick run in parallel, so each adds to the latest state instead of overwriting
    // the others' entries.
    setLocalFiles(now => ({ ...now, [ecmFileId]: { uri: file.uri, fileType: file.type } }))
    return { ecmFileId, location, dateTime: exif.DateTime, userCode, userName }
  }

  const choose = async (source: FileChoice['source'], onChosen: () => void) => {
    if (source !== 'documents') await requestPhotoLocation()
    const files = await chooseFiles(pickerOptions[source])
    // Documents must be PDFs, while a photo only needs a known type. One unsupported file rejects
    // the whole pick.
    const unsupported = files.filter(({ type }) => (source === 'documents' ? type !== PDF : !type))
    if (unsupported.length > 0) {
      const names = unsupported.map(({ name }) => `${name}\n`).join()
      return showDialog(errorDialog(translate('file_format_failed') + names))
    }
    const chosenFiles = files.map((file, index) => ({ ...file, name: uploadName(source, file, index) }))
    if (chosenFiles.length === 0) return
    const limitError = evidenceUpload.limitError(chosenFiles, list.files.length, maxFiles)
    if (limitError) return showDialog(errorDialog(limitError))
    onChosen()
    // If one upload fails, none of the files is added to the list.
    upload.current = list
      .add(() => Promise.all(chosenFiles.map(uploadEvidence)))
      .catch(({ description }: { description?: string }) => {
        const failure = appError(description || 'Vui lòng thử lại')
        if (isMounted()) showDialog(errorDialog(failure.message, 'Đã có lỗi xảy ra'))
        // Thrown again so that waitForUpload rejects too, even if the screen is gone and no dialog
        // was shown.
        throw failure
      })
      .finally(() => {
        // Runs after success and failure alike, so a later waitForUpload doesn't meet an old
        // error.
        upload.current = undefined
      })
    await upload.current
  }

  return {
    files: list.files.map(
      (file): EvidenceEntry => ({ ...file, ecmFileId: idOf(file), ...localFiles[idOf(file)] }),
    ),
    isUploading: list.isUploading,
    isPending: list.isUploading || list.isDeleting,
    /** Waits for the current upload, if any. Rejects if the upload fails. */
    waitForUpload: () => upload.current,
    /** Lets the user choose files, then uploads them. `onChosen` is called when the upload starts. */
    choose: (source: FileChoice['source'], onChosen: () => void) =>
      choose(source, onChosen).catch(handleException),
    removeAt: list.removeAt,
  }
}
