// What `npm start`, `npm test` and their kin do. Only Node's own modules: it also runs before anything is installed.
import { execFileSync, spawn, spawnSync } from 'node:child_process'
import { existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { networkInterfaces } from 'node:os'

// The one that belongs to this version of Expo; without a name the newest is taken.
const androidTemplate = ['--template', 'expo-template-bare-minimum@56.0.37']
const isRoot = process.getuid?.() === 0
const env = { ...process.env, EXPO_NO_TELEMETRY: '1', DO_NOT_TRACK: '1' }

const commands = {
  /** The browser build and the stand-in back end on one port. */
  async start() {
    const port = await freePort(8100)
    buildForBrowser()
    await serve(port, { NODE_ENV: 'production' })
    welcome(port)
  },

  /** The same, drawn anew as one edits. */
  async dev() {
    const port = await freePort(8100)
    await serve(port, {}, ['--watch'])
    const devPort = await freePort(8081)
    // Its page looks for the back end on the machine that shows it.
    welcome(devPort, false)
    run('npx', ['expo', 'start', '--web', '--port', `${devPort}`], {
      BASE_URL: `http://localhost:${port}/`,
      FOR_BROWSER: '1',
    })
  },

  /** Builds and installs on an emulator or a connected tablet; needs the Android SDK. */
  async android() {
    const port = await freePort(8100)
    await serve(port, {})
    // The emulator's name for the machine that it runs on.
    run('npx', ['expo', 'run:android'], { BASE_URL: env.BASE_URL ?? `http://10.0.2.2:${port}/` })
  },

  build: buildForBrowser,

  async test() {
    run('npx', ['tsc', '--noEmit'])
    run('npx', ['biome', 'check'])
    run('npx', ['vitest', 'run'])
    buildForBrowser()
    await browserTests()
    buildForAndroid()
  },

  async e2e() {
    buildForBrowser()
    await browserTests(process.argv.slice(3))
  },
}

install()
await commands[process.argv[2]]()

/** Installs the locked packages when they are missing or older than the lock. */
function install() {
  const installed = 'node_modules/.package-lock.json'
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return
  console.log('Installing packages …')
  run('npm', ['ci', '--no-audit', '--no-fund'])
}

function buildForBrowser() {
  run('node', ['scripts/subset-icons.mjs'])
  run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist'], {
    CI: '1',
    FOR_BROWSER: '1',
  })
  // The login page does without what the screens share: they fetch it themselves.
  const page = readFileSync('dist/index.html', 'utf8')
  const shared = /<script src="([^"]*__common-[^"]*)" defer><\/script>/
  writeFileSync('dist/index.html', page.replace(shared, '<link rel="shared-code" href="$1">'))
}

/** As far as a machine without the Android SDK can go: the native project and the compiled bundle. */
function buildForAndroid() {
  const target = 'node_modules/.cache/android-bundle'
  mkdirSync(target, { recursive: true })
  run('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install', '--clean', ...androidTemplate], {
    CI: '1',
  })
  run('npx', ['expo', 'export', '--platform', 'android', '--output-dir', target], { CI: '1' })
  rmSync('android', { recursive: true })
}

async function browserTests(args = []) {
  const port = await freePort(8200)
  run('npx', ['playwright', 'test', ...args], { PORT: `${port}`, CHROMIUM: chromium() })
}

/** The browser on this machine; otherwise Debian's, or the one that Playwright brings. */
function chromium() {
  const onPath = () => {
    const names = ['chromium', 'chromium-browser', 'google-chrome']
    return names.map(name => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()).find(Boolean)
  }
  if (env.CHROMIUM || onPath()) return env.CHROMIUM || onPath()
  if (isRoot && existsSync('/usr/bin/apt-get')) {
    run('apt-get', ['update', '-qq'])
    run('apt-get', ['install', '-y', '-qq', 'chromium'])
    return onPath()
  }
  run('npx', ['playwright', 'install', 'chromium'])
  return ''
}

/** Starts the stand-in back end and waits until it listens. */
function serve(port, more, args = []) {
  const server = spawn('node', [...args, '--import', 'tsx', 'sandbox/main.ts'], {
    env: { ...env, ...more, PORT: `${port}` },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  server.on('exit', code => process.exit(code ?? 0))
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))
  return new Promise(resolve => server.stdout.once('data', resolve))
}

function welcome(port, isForOthers = true) {
  const addresses = Object.values(networkInterfaces()).flat()
  const own = isForOthers && addresses.find(({ family, internal }) => family === 'IPv4' && !internal)
  console.log(`
  Velquin CRM is ready at   http://localhost:${port}${own ? `\n  from another device       http://${own.address}:${port}` : ''}

  ha.nt    velquin   relationship manager, one branch
  lan.pt   velquin   manager of several branches, blocks SME and CIB
  minh.lq  velquin   relationship manager with a short menu
`)
}

/** The wanted port, or the next one that nobody listens on. */
async function freePort(wanted) {
  for (let port = Number(process.env.PORT) || wanted; ; port++) {
    const isFree = await new Promise(resolve => {
      const probe = createServer()
      probe.once('error', () => resolve(false))
      probe.listen(port, () => probe.close(() => resolve(true)))
    })
    if (isFree) return port
  }
}

function run(command, args, more = {}) {
  try {
    execFileSync(command, args, { stdio: 'inherit', env: { ...env, ...more } })
  } catch (error) {
    process.exit(error.status ?? 1)
  }
}
