import { useRef, useState } from 'react'
import { appError } from '#/api/appError'
import { handleException } from '#/api/createAppError'
import { useDocumentList } from '#/api/useDocumentList'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { askForPlaces } from '#/platform/device/location'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/files/chooseFiles'
import { readFileStart } from '#/platform/files/files'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { convertString } from '#/utils/empty'
import { EXIF_REACH, exifOf } from '#/utils/exif'
import { useIsOpen } from '#/utils/useIsMounted'
import { evidenceUpload } from './evidenceUpload'
import { LocationHelper } from './LocationHelper'
import type { EvidenceEntry, EvidenceFile } from './questionnaireTypes'
import { updateRecord } from './record'
import { useEvidenceContent } from './useEvidenceContent'
import { zoriLendingFormApi } from './zoriLendingFormApi'

const mostFiles = 5

const choices: Record<FileChoice['source'], FileChoice> = {
  camera: { source: 'camera' },
  gallery: { source: 'gallery', multiple: true, limit: 3, quality: 0.9, withPlace: true },
  documents: { source: 'documents', multiple: true, types: ['application/pdf'] },
}

/** What a file is called at the server. */
function nameOf(source: FileChoice['source'], { name }: ChosenFile, index: number) {
  const now = Date.now()
  if (source === 'camera') return `${now}.jpeg`
  return source === 'gallery' ? `${index}_${now}.jpeg` : `${index}_${now}_${name}.pdf`
}

const idOf = ({ ecmFileId }: EvidenceFile) => convertString(ecmFileId)

/** The photographs and documents of the questionnaire: each is stored as soon as it is chosen. */
export function useEvidence(code: string) {
  const { showDialog } = useDialog()
  const { code: userCode, fullName: userName } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const stored = useAppSelector(state => state.zoriLendingFormState.updateParams.fileImage)
  /** What this device knows of the files that it has sent. */
  const [sent, setSent] = useState<Record<string, Pick<EvidenceEntry, 'uri' | 'fileType'>>>({})
  const upload = useRef<Promise<unknown>>(undefined)
  const isOpen = useIsOpen()
  const getContent = useEvidenceContent()
  const list = useDocumentList({
    stored: stored ?? [],
    change: update => updateRecord(({ fileImage = [] }) => ({ fileImage: update(fileImage) })),
    idOf,
    deleteFile: file => zoriLendingFormApi.deleteFile(idOf(file)),
    getFile: file => getContent(idOf(file)),
    onDeleteFailure: message => showDialog(errorDialog(message)),
  })

  const store = async (file: ChosenFile): Promise<EvidenceFile> => {
    const exif = exifOf(await readFileStart(file.uri, EXIF_REACH))
    const location = await LocationHelper.getStringLocation({ exif })
    const ecmFileId = await evidenceUpload.uploadFile(file, code)
    setSent(now => ({ ...now, [ecmFileId]: { uri: file.uri, fileType: file.type } }))
    return { ecmFileId, location, dateTime: exif.DateTime, userCode, userName }
  }

  const choose = async (source: FileChoice['source'], onChosen: () => void) => {
    if (source !== 'documents') await askForPlaces()
    const chosen = (await chooseFiles(choices[source])).map((file, index) => ({
      ...file,
      name: nameOf(source, file, index),
    }))
    if (chosen.length === 0) return
    const fault = evidenceUpload.limitFault(chosen, list.files.length, mostFiles)
    if (fault) return showDialog(errorDialog(fault))
    onChosen()
    // All of them or none.
    upload.current = list
      .add(() => Promise.all(chosen.map(store)))
      .catch(({ description }: { description?: string }) => {
        const failure = appError(description || 'Vui lòng thử lại')
        if (isOpen()) showDialog(errorDialog(failure.message, 'Đã có lỗi xảy ra'))
        throw failure
      })
      .finally(() => {
        upload.current = undefined
      })
    await upload.current
  }

  return {
    files: list.files.map((file): EvidenceEntry => ({ ...file, ecmFileId: idOf(file), ...sent[idOf(file)] })),
    isUploading: list.isUploading,
    /** Whether the answers have yet to follow what shows. */
    isPending: list.isUploading || list.isDeleting,
    /** Ends with the upload under way, if any, and fails with it. */
    uploaded: () => upload.current,
    /** `onChosen` is called as the upload begins. */
    choose: (source: FileChoice['source'], onChosen: () => void) =>
      choose(source, onChosen).catch(handleException),
    removeAt: list.removeAt,
  }
}
