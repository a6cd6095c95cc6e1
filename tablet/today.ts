import { vi } from 'vitest'

// The stand-in server generates data relative to the current date. A fixed date gives every run the same
// data.
vi.setSystemTime('2026-12-23T10:00:00+07:00')
