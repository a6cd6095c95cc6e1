import { buildConfig } from '#/platform/runtime/buildConfig'
import { fetchUnstored } from '#/platform/runtime/fetchNoStore.web'

/** The browser hands over photographs with all that they hold. */
export async function askForPlaces() {}

/** The addresses at a position in degrees, the nearest first. A browser knows none, so the server tells them. */
export async function addressesAt(latitude: number, longitude: number): Promise<string[]> {
  const answer = await fetchUnstored(
    `${buildConfig.BASE_URL}places?latitude=${latitude}&longitude=${longitude}`,
  )
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`)
  return answer.json()
}
