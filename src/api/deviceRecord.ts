import { getDeviceInfo } from '#/platform/device/device'
import { authenConfig } from './config'

/** Device data for the login request and the usage log. Filled in when the app starts. */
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
