/** Web pages open in a new tab; the others go to the system's application and leave this page as it is. */
export async function openAddress(address: string): Promise<boolean> {
  try {
    if (/^https?:/.test(address)) window.open(address, '_blank', 'noopener')
    else window.open(address, '_self')
    return true
  } catch {
    return false
  }
}
