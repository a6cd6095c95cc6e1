/** One record of what a user opened and when; the one without `endTime` is still open. */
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
