import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'
import type { UsageRecord } from './usageRecord'

const SCHEMA_VERSION = 1

const columns = [
  'functionCode',
  'functionName',
  'deviceId',
  'deviceName',
  'userId',
  'userName',
  'appCode',
  'appName',
  'createdBy',
  'loginTime',
  'startTime',
  'endTime',
] as const satisfies (keyof UsageRecord)[]

let database: Promise<SQLiteDatabase> | undefined

async function openDatabase() {
  const opened = await openDatabaseAsync('KorvelCrm')
  await opened.execAsync(`
    CREATE TABLE IF NOT EXISTS user_tracking (
      functionCode TEXT PRIMARY KEY,
      functionName TEXT, deviceId TEXT, deviceName TEXT, userId TEXT, userName TEXT,
      appCode TEXT, appName TEXT, createdBy TEXT,
      loginTime INTEGER, startTime INTEGER, endTime INTEGER
    );
    PRAGMA user_version = ${SCHEMA_VERSION};
  `)
  return opened
}

/** Runs an SQL statement. Errors are ignored, because the usage log must not interrupt the user's work. */
async function write(statement: string, values: (string | number | null)[] = []) {
  try {
    database ??= openDatabase()
    await (await database).runAsync(statement, values)
  } catch {
    database = undefined
  }
}

/** Saves who last used an app feature, and when. Replaces the feature's previous record. */
export function saveTrackingToDB(record: UsageRecord): Promise<void> {
  return write(
    `INSERT OR REPLACE INTO user_tracking (${columns.join()}) VALUES (${columns.map(() => '?').join()})`,
    columns.map(column => record[column] ?? null),
  )
}

export function clearTracking(): Promise<void> {
  return write('DELETE FROM user_tracking')
}
