import { getDeviceInfo } from '#/platform/device/device'
import { authenConfig } from './config'

/** What the login tells of the device; every entry is empty until it has been gathered. */
export const deviceRecord = {
  deviceName: '',
  deviceId: '',
  deviceToken: '',
  manufacturer: '',
  appCode: authenConfig.appCode as string,
  brand: '',
  systemName: '',
  systemVersion: '',
  type: '',
  userAgent: '',
}

export async function gatherDeviceRecord() {
  Object.assign(deviceRecord, await getDeviceInfo())
}
