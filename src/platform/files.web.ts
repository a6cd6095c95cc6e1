export async function getFileSize(uri: string): Promise<number> {
  const response = await fetch(uri)
  return (await response.blob()).size
}

/** Lets go of a copy that the browser holds. */
export function deleteCopy(uri: string) {
  URL.revokeObjectURL(uri)
}

/** The first bytes of a file, at most `length`. */
export async function readFileStart(uri: string, length: number): Promise<Uint8Array> {
  const response = await fetch(uri)
  const content = await response.blob()
  return new Uint8Array(await content.slice(0, length).arrayBuffer())
}

/** Downloads the decoded content as a file; the browser says where it goes, so its name stands for the path. */
export async function saveToDownloads(fileName: string, base64: string, type: string): Promise<string> {
  const bytes = Uint8Array.from(atob(base64), character => character.charCodeAt(0))
  const link = document.createElement('a')
  link.href = URL.createObjectURL(new Blob([bytes], { type }))
  link.download = fileName
  link.click()
  URL.revokeObjectURL(link.href)
  return fileName
}
