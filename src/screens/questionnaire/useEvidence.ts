import { useState } from 'react'
import type { AppError } from '#/api/appError'
import { handleException } from '#/api/createAppError'
import { useDialog } from '#/components/AppDialogProvider'
import { errorDialog } from '#/components/errorDialog'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/chooseFiles'
import { readFileStart } from '#/platform/files'
import { askForPlaces } from '#/platform/location'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { EXIF_REACH, exifOf } from '#/utils/exif'
import { useIsOpen } from '#/utils/useIsOpen'
import { evidenceUpload } from './evidenceUpload'
import { LocationHelper } from './LocationHelper'
import type { EvidenceEntry, EvidenceFile } from './questionnaireTypes'
import { readRecord, updateRecord } from './record'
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

/** The photographs and documents of the questionnaire: each is stored as soon as it is chosen. */
export function useEvidence(code: string) {
  const { showDialog } = useDialog()
  const { code: userCode, fullName: userName } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const stored = useAppSelector(state => state.zoriLendingFormState.updateParams.fileImage)
  /** What this device knows of the files that it has sent. */
  const [sent, setSent] = useState<Record<string, Pick<EvidenceEntry, 'uri' | 'fileType'>>>({})
  /** Those that the server is asked to delete. */
  const [leaving, setLeaving] = useState<string[]>([])
  const [isUploading, setIsUploading] = useState(false)
  const isOpen = useIsOpen()

  const isShown = ({ ecmFileId }: EvidenceFile) => !leaving.includes(ecmFileId)
  const files = (stored ?? []).filter(isShown).map(file => ({ ...file, ...sent[file.ecmFileId] }))

  const choose = async (source: FileChoice['source'], onChosen: () => void) => {
    if (source !== 'documents') await askForPlaces()
    const chosen = (await chooseFiles(choices[source])).map((file, index) => ({
      ...file,
      name: nameOf(source, file, index),
    }))
    if (chosen.length === 0) return
    const held = (readRecord().fileImage ?? []).filter(isShown)
    const fault = evidenceUpload.limitFault(chosen, held.length, mostFiles)
    if (fault) return showDialog(errorDialog(fault))
    onChosen()
    setIsUploading(true)
    await storeAll(chosen).catch((refusal: { description?: string } | null) => {
      if (isOpen()) showDialog(errorDialog(refusal?.description || 'Vui lòng thử lại', 'Đã có lỗi xảy ra'))
    })
    setIsUploading(false)
  }

  /** All of them or none. */
  const storeAll = async (chosen: ChosenFile[]) => {
    const added = await Promise.all(chosen.map(store))
    // The answers on the screen may be those of another opportunity by now.
    if (!isOpen()) return
    const known = chosen.map(({ uri, type }, index) => [added[index]?.ecmFileId, { uri, fileType: type }])
    setSent(now => ({ ...now, ...Object.fromEntries(known) }))
    updateRecord(({ fileImage }) => ({ fileImage: [...(fileImage ?? []), ...added] }))
  }

  const store = async (file: ChosenFile): Promise<EvidenceFile> => {
    const exif = exifOf(await readFileStart(file.uri, EXIF_REACH))
    const location = await LocationHelper.getStringLocation({ exif })
    const ecmFileId = await evidenceUpload.uploadFile(file, code)
    // Without an identifier nobody could ever read it.
    if (!ecmFileId) throw new Error('The file was not stored')
    return { ecmFileId, location, dateTime: exif.DateTime, userCode, userName }
  }

  const remove = (ecmFileId: string) => {
    setLeaving(now => [...now, ecmFileId])
    zoriLendingFormApi
      .deleteFile(ecmFileId)
      .then(() => {
        if (!isOpen()) return
        updateRecord(({ fileImage }) => ({
          fileImage: fileImage?.filter(file => file.ecmFileId !== ecmFileId),
        }))
      })
      .catch(({ message }: AppError) => {
        // It is still part of the questionnaire.
        setLeaving(now => now.filter(other => other !== ecmFileId))
        showDialog(errorDialog(message))
      })
  }

  return {
    files,
    isUploading,
    /** Whether the answers have yet to follow what shows. */
    isPending: isUploading || files.length < (stored?.length ?? 0),
    /** `onChosen` is called as the upload begins. */
    choose: (source: FileChoice['source'], onChosen: () => void) =>
      choose(source, onChosen).catch(handleException),
    remove,
  }
}
