import type { AppError } from './appError'

type Deletion<Entry> = {
  entries: Entry[]
  index: number
  change: (update: (entries: Entry[]) => Entry[]) => void
  call: (entry: Entry) => Promise<unknown>
  onFailure: (message: string) => void
}

/** Takes an entry out of its list at once. What the server doesn't delete comes back to its place. */
export function deleteAtOnce<Entry>({ entries, index, change, call, onFailure }: Deletion<Entry>) {
  const entry = entries[index]
  if (!entry) return
  change(now => now.filter(other => other !== entry))
  call(entry).catch(({ message }: AppError) => {
    change(now => [...now.slice(0, index), entry, ...now.slice(index)])
    onFailure(message)
  })
}
