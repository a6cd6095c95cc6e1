import type { UsageRecord } from './usageRecord'

const rows = new Map<string, UsageRecord>()

/** Saves who last used an app feature, and when. In the browser, this is lost when the page closes. */
export async function saveTrackingToDB(record: UsageRecord): Promise<void> {
  rows.set(record.functionCode, record)
}

export async function clearTracking(): Promise<void> {
  rows.clear()
}
