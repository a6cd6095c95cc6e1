import { useState } from 'react'
import { isSameText } from '#/utils/empty'
import { useIsMounted } from '#/utils/useIsMounted'
import type { AppError } from './appError'
import { toAppError } from './createAppError'

export type ChangeList<Entry> = (update: (entries: Entry[]) => Entry[]) => void

type DocumentList<Entry> = {
  /** The documents that the server has stored. */
  stored: Entry[]
  /** Changes the `stored` list. Takes a function, so that concurrent changes don't overwrite each other. */
  change: ChangeList<Entry>
  idOf: (entry: Entry) => string | number | null | undefined
  deleteFile: (entry: Entry) => Promise<void>
  /** Loads a document. Used after a failed deletion, to check whether the document still exists. */
  getFile?: (entry: Entry) => Promise<unknown>
  onDeleteFailure: (message: string) => void
}

/**
 * Uploads and deletes the documents of a record. The returned `files` don't include documents that are being
 * deleted.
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
  // Uploaded files must not be added to another record that the user has opened in the meantime.
  const isOpen = useIsMounted()
  const isSame = (one: Entry, other: Entry) => one === other || isSameText(idOf(one), idOf(other))

  /** Calls `upload` and adds the uploaded documents to the `stored` list. */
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
    /** Removes the document at this index in `files`. */
    removeAt: (index: number) => files.slice(index, index + 1).forEach(remove),
  }
}

/** Whether the server itself has sent this error, rather than a proxy or the network. */
const isFromServer = ({ code, subCode }: AppError) => code < 500 || subCode !== undefined
