/** Record of an app feature that a user has opened. `endTime` is missing while the feature is open. */
export type UsageRecord = {
  deviceId: string
  deviceName: string
  userId: string
  userName: string
  appCode: string
  appName: string
  createdBy: string
  functionCode: string
  functionName: string
  loginTime?: number
  startTime?: number
  endTime?: number
}
