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
