import * as Application from 'expo-application'
import Constants from 'expo-constants'
import * as Device from 'expo-device'

/** Device data sent to the server. */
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
    // Not `Device.osName`: on some manufacturers' devices, it contains a build fingerprint.
    systemName: 'Android',
    systemVersion: Device.osVersion ?? '',
    type: Device.deviceType === Device.DeviceType.TABLET ? 'Tablet' : 'Handset',
    userAgent: (await Constants.getWebViewUserAgentAsync().catch(() => null)) ?? '',
  }
}
