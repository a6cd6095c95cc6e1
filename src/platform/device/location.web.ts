import { buildConfig } from '#/platform/runtime/buildConfig'
import { fetchNoStore } from '#/platform/runtime/fetchNoStore.web'

/** Does nothing. Browsers don't ask for permission to read where a photo was taken. */
export async function requestPhotoLocation() {}

/** Browsers can't look up the street address of a geographic position, so the stand-in server does. */
export async function addressesAt(latitude: number, longitude: number): Promise<string[]> {
  const answer = await fetchNoStore(
    `${buildConfig.BASE_URL}places?latitude=${latitude}&longitude=${longitude}`,
  )
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`)
  return answer.json()
}
