type Headers = Record<string, string>

/** Fetches a file for a view of the application and gives its address in the browser, until it is dropped. */
export async function fetchFile(address: string, headers: Headers, type: string): Promise<string> {
  const answer = await fetch(address, { headers })
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`)
  return URL.createObjectURL(new Blob([await answer.arrayBuffer()], { type }))
}

export function dropFile(uri: string) {
  URL.revokeObjectURL(uri)
}
