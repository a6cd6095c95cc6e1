import { vi } from 'vitest'

// The stand-in makes its records up around the present, and a screen must have the same ones in every run.
vi.setSystemTime('2026-12-23T10:00:00+07:00')
