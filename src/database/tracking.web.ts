import type { UsageRecord } from './usageRecord'

const rows = new Map<string, UsageRecord>()

/** Saves the latest use of an app feature. In the browser, the records are lost when the web page closes. */
export async function saveTrackingToDB(record: UsageRecord): Promise<void> {
  rows.set(record.functionCode, record)
}

export async function clearTracking(): Promise<void> {
  rows.clear()
}
