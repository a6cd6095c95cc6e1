export async function getFileSize(uri: string): Promise<number> {
  const response = await fetch(uri)
  return (await response.blob()).size
}

/** Frees the browser memory that a temporary file uses. */
export function deleteCopy(uri: string) {
  URL.revokeObjectURL(uri)
}

/** Reads up to `length` bytes from the start of a file. */
export async function readFileStart(uri: string, length: number): Promise<Uint8Array> {
  const response = await fetch(uri)
  const content = await response.blob()
  return new Uint8Array(await content.slice(0, length).arrayBuffer())
}
