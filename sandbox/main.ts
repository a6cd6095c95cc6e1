/*
 * Starts the HTTP server and, if the build directory exists, serves the web app from it after the
 * routes of `createApp`.
 */
import { existsSync } from 'node:fs'
import { serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { compress } from 'hono/compress'
import { createApp } from './app'

/**
 * A missing, non-numeric or zero PORT falls back to 8100.
 */
const port = Number(process.env.PORT) || 8100
const root = process.env.DIST || 'dist'

function cacheControl(path: string) {
  if (path.endsWith('.html')) return 'no-cache'
  // A name with 32 hex digits between a dot or hyphen and a dot changes with its content, so
  // browsers may keep it for a year.
  const isHashed = /[.-][0-9a-f]{32}\./.test(path)
  return isHashed ? 'public, max-age=31536000, immutable' : 'public, max-age=3600'
}

const app = createApp()

if (existsSync(root)) {
  const serveFile = serveStatic({ root, onFound: (path, c) => c.header('Cache-Control', cacheControl(path)) })
  const servePage = serveStatic({
    root,
    path: 'index.html',
    onFound: (_, c) => c.header('Cache-Control', 'no-cache'),
  })
  app.use(compress())
  app.get('*', serveFile)
  // Returns index.html for all URLs of the app. Requests for missing files still get status 404.
  app.get('*', (c, next) => (/\.\w+$/.test(c.req.path) ? next() : servePage(c, next)))
}

serve({ fetch: app.fetch, port }, () => console.log(`The stand-in server listens on port ${port}`))
