import * as Application from 'expo-application'
import Constants from 'expo-constants'
import * as Device from 'expo-device'

/** What the server is told about the device; a text that is not known is empty. */
export type DeviceInfo = {
  deviceName: string
  deviceId: string
  manufacturer: string
  brand: string
  systemName: string
  systemVersion: string
  type: string
  userAgent: string
}

export async function getDeviceInfo(): Promise<DeviceInfo> {
  return {
    deviceName: Device.deviceName ?? '',
    deviceId: Application.getAndroidId(),
    manufacturer: Device.manufacturer ?? '',
    brand: Device.brand ?? '',
    // The module's own `osName` is a build fingerprint on some makers' devices.
    systemName: 'Android',
    systemVersion: Device.osVersion ?? '',
    type: Device.deviceType === Device.DeviceType.TABLET ? 'Tablet' : 'Handset',
    userAgent: (await Constants.getWebViewUserAgentAsync().catch(() => null)) ?? '',
  }
}
