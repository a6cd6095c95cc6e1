let loading: Promise<void> | undefined

/**
 * Loads the code that several screens share. The app starts without it, because the login screen doesn't need
 * it.
 */
export function fetchSharedCode(): Promise<void> {
  loading ??= addScript(document.querySelector<HTMLLinkElement>('link[rel="shared-code"]')?.href).catch(
    error => {
      loading = undefined
      throw error
    },
  )
  return loading
}

function addScript(address?: string) {
  return new Promise<void>((resolve, reject) => {
    // In development, the shared code has no file of its own, so there is nothing to load.
    if (!address) return resolve()
    const script = document.createElement('script')
    script.src = address
    script.onload = () => resolve()
    script.onerror = () => reject(new Error(`${address} could not be loaded`))
    document.head.append(script)
  })
}
