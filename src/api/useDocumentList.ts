import { useState } from 'react'
import { isSameText } from '#/utils/empty'
import { useIsOpen } from '#/utils/useIsMounted'
import type { AppError } from './appError'
import { toAppError } from './createAppError'

export type ChangeList<Entry> = (update: (entries: Entry[]) => Entry[]) => void

type DocumentList<Entry> = {
  /** What the server holds; its owner keeps it. */
  stored: Entry[]
  /** Changes it as it is by then. */
  change: ChangeList<Entry>
  idOf: (entry: Entry) => string | number | null | undefined
  deleteFile: (entry: Entry) => Promise<void>
  /** Asks for its content. What the server neither deletes nor shows is gone: the answer to a deletion can get lost. */
  getFile?: (entry: Entry) => Promise<unknown>
  onDeleteFailure: (message: string) => void
}

/**
 * The documents of a record. They join its list once the server has them, and leave it once the server has deleted
 * them; `files` leaves those out as soon as that is asked for.
 */
export function useDocumentList<Entry>({
  stored,
  change,
  idOf,
  deleteFile,
  getFile,
  onDeleteFailure,
}: DocumentList<Entry>) {
  const [uploads, setUploads] = useState(0)
  const [leaving, setLeaving] = useState<Entry[]>([])
  // After the list has gone, its owner may hold another record.
  const isOpen = useIsOpen()
  const isSame = (one: Entry, other: Entry) => one === other || isSameText(idOf(one), idOf(other))

  /** `upload` answers with what it has stored. */
  const add = (upload: () => Promise<Entry[]>) => {
    setUploads(count => count + 1)
    return upload()
      .then(added => {
        if (added.length > 0 && isOpen()) change(now => [...now, ...added])
      })
      .finally(() => setUploads(count => count - 1))
  }

  const remove = (entry: Entry) => {
    setLeaving(now => [...now, entry])
    deleteFile(entry)
      .catch(async error => {
        const isGone = isFromServer(error) && (await getFile?.(entry).then(() => false, isFromServer))
        if (!isGone) throw error
      })
      .then(() => {
        if (isOpen()) change(now => now.filter(other => !isSame(other, entry)))
      })
      .catch(error => onDeleteFailure(toAppError(error).message))
      .finally(() => setLeaving(now => now.filter(other => other !== entry)))
  }

  const files = stored.filter(entry => !leaving.some(other => isSame(other, entry)))
  return {
    files,
    isUploading: uploads > 0,
    isDeleting: leaving.length > 0,
    add,
    remove,
    /** Removes one of `files` by its place. */
    removeAt: (index: number) => files.slice(index, index + 1).forEach(remove),
  }
}

/** Whether the server has sent this error itself, rather than a proxy or the network on the way. */
const isFromServer = ({ code, subCode }: AppError) => code < 500 || subCode !== undefined
