import { buildConfig } from '#/platform/runtime/buildConfig'
import { fetchNoStore } from '#/platform/runtime/fetchNoStore.web'

/** Not needed: browsers don't remove the location from photos that the user selects. */
export async function requestPhotoLocation() {}

/** Returns the addresses at a position. Browsers can't look up addresses, so the server does. */
export async function addressesAt(latitude: number, longitude: number): Promise<string[]> {
  const answer = await fetchNoStore(
    `${buildConfig.BASE_URL}places?latitude=${latitude}&longitude=${longitude}`,
  )
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`)
  return answer.json()
}
