let arrival: Promise<void> | undefined

/** The code that several screens share; the page names it, but the login does without. */
export function fetchSharedCode(): Promise<void> {
  arrival ??= addScript(document.querySelector<HTMLLinkElement>('link[rel="shared-code"]')?.href).catch(
    error => {
      arrival = undefined
      throw error
    },
  )
  return arrival
}

function addScript(address?: string) {
  return new Promise<void>((resolve, reject) => {
    // The development server has none.
    if (!address) return resolve()
    const script = document.createElement('script')
    script.src = address
    script.onload = () => resolve()
    script.onerror = () => reject(new Error(`${address} could not be loaded`))
    document.head.append(script)
  })
}
