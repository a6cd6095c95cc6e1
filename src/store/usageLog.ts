import { handleException } from '#/api/createAppError'
import { deviceRecord } from '#/api/deviceRecord'
import { loginAPI } from '#/api/loginAPI'
import type { UsageRecord } from '#/database/usageRecord'
import { AppConstants } from '#/utils/constants'
import { store } from './store'
import { Ghilog } from './usageLogSlice'

/** A record of one function opened by a user; whoever sends it adds the times. */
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

/** The record of something that the logged-in user opens now. */
export function newUsageRecord(functionCode: string, functionName: string): UsageRecord {
  const { basicUserInfo } = store.getState().userSlice
  return {
    ...saveTrackingV2(basicUserInfo?.username, basicUserInfo?.fullName, functionCode, functionName),
    startTime: Date.now(),
    loginTime: store.getState().usageLogState.loginTime,
  }
}

type Apart = {
  /** For what is over as soon as it is done. */
  endsAtOnce?: boolean
  withoutLoginTime?: boolean
}

/** Logs something outside the chain of `logUsage`: its record closes none, and none closes it. */
export function logApart(functionCode: string, functionName: string, apart: Apart = {}) {
  const record = newUsageRecord(functionCode, functionName)
  if (apart.endsAtOnce) record.endTime = record.startTime
  if (apart.withoutLoginTime) record.loginTime = undefined
  loginAPI.saveTracking([record]).catch(handleException)
}

/** Logs what the user opens and closes the record before it. Nothing waits for it, and a failure shows nothing. */
export async function logUsage(functionCode: string, functionName: string) {
  const [open] = store.getState().usageLogState.Ghilog
  const records = [
    newUsageRecord(functionCode, functionName),
    ...(open ? [{ ...open, endTime: Date.now() }] : []),
  ]
  try {
    store.dispatch(Ghilog(await loginAPI.saveTracking(records)))
  } catch {
    // The next record closes the one that is still open.
  }
}
