import { defineConfig } from '@playwright/test'
import './e2e/clock'

const port = process.env.PORT ?? '8200'

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  // Long enough for tests on a busy machine.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 1280, height: 800 },
    locale: 'vi-VN',
    timezoneId: 'Asia/Ho_Chi_Minh',
    // Turns animations off. On a busy machine, clicks could miss elements that are still moving.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: process.env.CHROMIUM || undefined },
    // Records the DOM at each step. Screenshots would slow down all tests.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
  webServer: {
    command: 'node --import tsx --import ./e2e/clock.ts sandbox/main.ts',
    env: { PORT: port },
    port: Number(port),
  },
})
