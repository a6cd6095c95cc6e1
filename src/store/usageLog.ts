import { handleException } from '#/api/createAppError'
import { deviceRecord } from '#/api/deviceRecord'
import { loginAPI } from '#/api/loginAPI'
import type { UsageRecord } from '#/database/usageRecord'
import { AppConstants } from '#/utils/constants'
import { store } from './store'
import { Ghilog } from './usageLogSlice'

/** Creates a usage record but, despite the function's name, doesn't save it. */
export function saveTrackingV2(
  userName = '',
  fullName = '',
  functionCode: string,
  functionName: string,
): UsageRecord {
  return {
    deviceId: deviceRecord.deviceId,
    deviceName: deviceRecord.deviceName,
    userId: userName.toLowerCase(),
    userName: fullName,
    appCode: AppConstants.DEVICE_CONFIG.appCode,
    appName: AppConstants.DEVICE_CONFIG.appName,
    createdBy: fullName,
    functionCode,
    functionName,
  }
}

/** Creates a usage record for the logged-in user, with the current time as its start. */
export function newUsageRecord(functionCode: string, functionName: string): UsageRecord {
  const { basicUserInfo } = store.getState().userSlice
  return {
    ...saveTrackingV2(basicUserInfo?.username, basicUserInfo?.fullName, functionCode, functionName),
    startTime: Date.now(),
    loginTime: store.getState().usageLogState.loginTime,
  }
}

type StandaloneOptions = {
  /** If true, sets `endTime` to the start time. For actions without a duration. */
  endsAtOnce?: boolean
  withoutLoginTime?: boolean
}

/**
 * Logs the use of an app feature. Unlike `logUsage`, this doesn't log that the user has left the previous
 * feature.
 */
export function logStandaloneUsage(
  functionCode: string,
  functionName: string,
  options: StandaloneOptions = {},
) {
  const record = newUsageRecord(functionCode, functionName)
  if (options.endsAtOnce) record.endTime = record.startTime
  if (options.withoutLoginTime) record.loginTime = undefined
  loginAPI.saveTracking([record]).catch(handleException)
}

/** Logs that the user has opened an app feature and left the previous one. */
export async function logUsage(functionCode: string, functionName: string) {
  const [open] = store.getState().usageLogState.Ghilog
  const records = [
    newUsageRecord(functionCode, functionName),
    ...(open ? [{ ...open, endTime: Date.now() }] : []),
  ]
  try {
    store.dispatch(Ghilog(await loginAPI.saveTracking(records)))
  } catch {
    // Ignore the error, because the usage log must not interrupt the user's work.
  }
}
