import { defineConfig } from '@playwright/test'

const port = process.env.PORT ?? '8200'

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 1280, height: 800 },
    locale: 'vi-VN',
    timezoneId: 'Asia/Ho_Chi_Minh',
    launchOptions: { executablePath: process.env.CHROMIUM || undefined },
    trace: 'retain-on-failure',
  },
  webServer: { command: 'node --import tsx sandbox/main.ts', env: { PORT: port }, port: Number(port) },
})
