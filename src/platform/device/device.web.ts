import type { DeviceInfo } from './device'
import { storage } from './storage'

const DEVICE_ID = 'DEVICE_ID'

/** A browser has no identity of its own: it keeps the one it was given at its first visit. */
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
  // Those who ask together at the first visit must not get a number each.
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
