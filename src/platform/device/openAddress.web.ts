import { openApp } from '#/platform/runtime/unload.web'

/**
 * Opens a URL. Web pages open in a new tab. Other URLs, such as "tel:", open another app and leave this page
 * unchanged.
 */
export async function openAddress(address: string): Promise<boolean> {
  try {
    if (/^https?:/.test(address)) window.open(address, '_blank', 'noopener')
    else openApp(address)
    return true
  } catch {
    return false
  }
}
