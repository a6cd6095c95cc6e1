/*
 * Runs the app's SQL with sql.js. `prepareAsync` only stores the source in the statement;
 * `runAsync` executes it and keeps the result, from which the column names are read afterwards.
 */
import initSql, { type Database, type QueryExecResult, type SqlValue } from 'sql.js'
import type { Expo } from './expo'

const sql = await initSql()

/** Simulates expo-sqlite with a real SQLite database in memory. */
export function simulateSqlite(expo: Expo) {
  const databases: Record<string, Database> = {}

  class NativeDatabase {
    readonly database: Database

    constructor(path: string) {
      // Opening the same path again returns the same database. Its data also outlives
      // `closeAsync`, which does nothing.
      databases[path] ??= new sql.Database()
      this.database = databases[path]
    }

    async initAsync() {}

    async closeAsync() {}

    async execAsync(source: string) {
      this.database.exec(source)
    }

    async prepareAsync(statement: NativeStatement, source: string) {
      statement.source = source
    }
  }

  /** Simulated SQL statement. Returns only the first row, because the app never reads more. */
  class NativeStatement {
    source = ''
    private result?: QueryExecResult

    async runAsync({ database }: NativeDatabase, values: Record<string, SqlValue>) {
      // Values are bound by position, in the order of the object's keys. Statements without rows,
      // such as an INSERT, give no result, hence the fallbacks to an empty list.
      this.result = database.exec(this.source, Object.values(values))[0]
      return {
        changes: database.getRowsModified(),
        lastInsertRowId: 0,
        firstRowValues: this.result?.values[0] ?? [],
      }
    }

    async getColumnNamesAsync() {
      return this.result?.columns ?? []
    }

    async stepAsync() {
      // Null means that no more rows follow the one from `runAsync`.
      return null
    }

    async finalizeAsync() {}
  }

  expo.addModule('ExpoSQLite', {
    defaultDatabaseDirectory: '/SQLite',
    ensureDatabasePathExistsAsync: async () => {},
    NativeDatabase,
    NativeStatement,
  })
}
