import type { DeviceInfo } from './device'
import { storage } from './storage'

const DEVICE_ID = 'DEVICE_ID'

/** Browsers have no device id, so a random one is generated on the first visit and stored. */
async function getDeviceId() {
  const known = await storage.getItem(DEVICE_ID)
  if (known) return known
  const id = Array.from(crypto.getRandomValues(new Uint8Array(8)), byte =>
    byte.toString(16).padStart(2, '0'),
  ).join('')
  await storage.setItem(DEVICE_ID, id)
  return id
}

let deviceId: Promise<string> | undefined

export async function getDeviceInfo(): Promise<DeviceInfo> {
  // Reuse the promise, so that concurrent calls on the first visit don't generate different ids.
  deviceId ??= getDeviceId()
  return {
    deviceName: location.hostname,
    deviceId: await deviceId,
    manufacturer: '',
    brand: '',
    systemName: navigator.platform,
    systemVersion: '',
    type: 'Desktop',
    userAgent: navigator.userAgent,
  }
}
