import type { UsageRecord } from './usageRecord'

const rows = new Map<string, UsageRecord>()

/** Keeps the last use of each function, as long as the page is open. */
export async function saveTrackingToDB(record: UsageRecord): Promise<void> {
  rows.set(record.functionCode, record)
}

export async function clearTracking(): Promise<void> {
  rows.clear()
}
