/** Records which app feature a user has used, and when. */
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
