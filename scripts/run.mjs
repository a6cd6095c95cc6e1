// What `npm start`, `npm test` and their kin do. Only Node's own modules: it also runs before anything is installed.
import { spawn, spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, mkdirSync, openSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { networkInterfaces } from 'node:os'
import { delimiter, join, resolve } from 'node:path'

// The one that belongs to this version of Expo; without a name the newest is taken.
const androidTemplate = ['--template', 'expo-template-bare-minimum@57.0.28']
const isWindows = process.platform === 'win32'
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
    tool('expo', ['start', '--web', '--port', `${devPort}`], {
      BASE_URL: `http://localhost:${port}/`,
    })
  },

  /** Builds and installs on an emulator or a connected tablet; needs the Android SDK. */
  async android() {
    const port = await freePort(8100)
    await serve(port, {})
    generateAndroidProject()
    // The emulator's name for the machine that it runs on.
    tool('expo', ['run:android'], { BASE_URL: env.BASE_URL ?? `http://10.0.2.2:${port}/` })
  },

  /** The signed package for the bank's tablets; needs the Android SDK and the keys that the README lists. */
  release() {
    if (env.LIVE !== '1' && env.IS_UAT !== '1') fail('A release needs LIVE=1 or IS_UAT=1 in its environment.')
    subsetIcons()
    generateAndroidProject()
    script(`${join('android', 'gradlew')} --project-dir android --no-daemon assembleRelease`, {
      NODE_ENV: 'production',
    })
    console.log('\n  The release is android/app/build/outputs/apk/release/app-release.apk\n')
  },

  build: buildForBrowser,

  async test() {
    subsetIcons()
    // The played tablet has a clock of its own, so a busy machine does it no harm; the other tests get a quiet one.
    const tablet = meanwhile('tablet')
    tool('tsc', ['--noEmit'])
    tool('biome', ['check'])
    exportForBrowser()
    // Compiled as in a release: Hermes has to accept all of it.
    exportForAndroid('node_modules/.cache/android-bundle')
    await tablet()
    tool('vitest', ['run'])
    await browserTests()
  },

  /** As far as a machine without the Android SDK can go: the native project, and the bundle on the played tablet. */
  tablet() {
    const asWritten = ['--dev', '--no-bytecode', '--no-minify']
    exportForAndroid('node_modules/.cache/tablet', asWritten, { BASE_URL: 'http://bank.test/' })
    generateAndroidProject()
    process.on('exit', () => rmSync('android', { recursive: true, force: true }))
    tool('vitest', ['run', '--config', 'tablet/vitest.config.ts', ...process.argv.slice(3)])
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
  script('npm ci')
}

function subsetIcons() {
  run(process.execPath, ['scripts/subset-icons.mjs'])
}

function buildForBrowser() {
  subsetIcons()
  exportForBrowser()
}

function exportForBrowser() {
  tool('expo', ['export', '--platform', 'web', '--output-dir', 'dist'], { CI: '1' })
  // The login page does without what the screens share: they fetch it themselves.
  const page = readFileSync('dist/index.html', 'utf8')
  const shared = /<script src="([^"]*__common-[^"]*)" defer><\/script>/
  writeFileSync('dist/index.html', page.replace(shared, '<link rel="shared-code" href="$1">'))
}

function generateAndroidProject() {
  tool('expo', ['prebuild', '--platform', 'android', '--no-install', '--clean', ...androidTemplate], {
    CI: '1',
  })
}

function exportForAndroid(target, args = [], more = {}) {
  tool('expo', ['export', '--platform', 'android', ...args, '--output-dir', target], { ...more, CI: '1' })
}

/** Starts another of these commands. The function that it returns waits for the end, and shows what it has said. */
function meanwhile(command) {
  mkdirSync('node_modules/.cache', { recursive: true })
  const log = `node_modules/.cache/${command}.log`
  const output = openSync(log, 'w')
  const child = spawn(process.execPath, [process.argv[1], command], { stdio: ['ignore', output, output] })
  const ended = once(child, 'exit')
  process.on('exit', () => child.kill())
  return async () => {
    const [status] = await ended
    console.log(readFileSync(log, 'utf8'))
    if (status !== 0) fail(`npm run ${command} failed.`)
  }
}

async function browserTests(args = []) {
  const port = await freePort(8200)
  tool('playwright', ['test', ...args], { PORT: `${port}`, CHROMIUM: chromium() })
}

/** The browser on this machine; otherwise Debian's, or the one that Playwright brings. */
function chromium() {
  const folders = (process.env.PATH ?? '').split(delimiter)
  const files = ['chromium', 'chromium-browser', 'google-chrome'].flatMap(name =>
    folders.map(folder => resolve(folder, isWindows ? `${name}.exe` : name)),
  )
  const onPath = () => files.find(file => existsSync(file))
  if (env.CHROMIUM || onPath()) return env.CHROMIUM || onPath()
  if (isRoot && existsSync('/usr/bin/apt-get')) {
    run('apt-get', ['update', '-qq'])
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'])
    return onPath()
  }
  tool('playwright', ['install', 'chromium'])
  return ''
}

/** Starts the stand-in back end and waits until it listens. */
function serve(port, more, args = []) {
  const server = spawn(process.execPath, [...args, '--import', 'tsx', 'sandbox/main.ts'], {
    env: { ...env, ...more, PORT: `${port}` },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  server.on('error', error => fail(`The stand-in server could not be started: ${error.message}`))
  server.on('exit', code => (code ? fail(`The stand-in server ended with status ${code}.`) : process.exit()))
  process.on('exit', () => server.kill())
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit())
  return new Promise(done => server.stdout.once('data', done))
}

function welcome(port, isForOthers = true) {
  const addresses = Object.values(networkInterfaces()).flat()
  const own = isForOthers && addresses.find(({ family, internal }) => family === 'IPv4' && !internal)
  console.log(`
  Velquin CRM is ready at   http://localhost:${port}${own ? `\n  from another device       http://${own.address}:${port}` : ''}

  ha.nt    velquin   relationship manager, one branch
  lan.pt   velquin   manager of several branches, divisions SME and CIB
  minh.lq  velquin   relationship manager with a short menu
`)
}

/** The wanted port, or the next one that nobody listens on. */
async function freePort(wanted) {
  for (let port = Number(process.env.PORT) || wanted; ; port++) {
    const isFree = await new Promise(done => {
      const probe = createServer()
      probe.once('error', () => done(false))
      probe.listen(port, () => probe.close(() => done(true)))
    })
    if (isFree) return port
  }
}

/** A package's program, started by Node itself: what npm links for it is a batch file on Windows. */
function tool(name, args, more) {
  const packages = { tsc: 'typescript', biome: '@biomejs/biome', playwright: '@playwright/test' }
  const folder = join('node_modules', packages[name] ?? name)
  const { bin } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'))
  run(process.execPath, [join(folder, bin[name] ?? bin), ...args], more)
}

/** A command that only the system's shell finds on every system. */
function script(line, more) {
  run(line, [], more, { shell: true })
}

function run(command, args, more = {}, options = {}) {
  const { error, signal, status } = spawnSync(command, args, {
    stdio: 'inherit',
    env: { ...env, ...more },
    ...options,
  })
  if (signal === 'SIGINT') process.exit(130)
  if (status !== 0)
    fail(`${[command, ...args].join(' ')}\nfailed: ${error?.message ?? signal ?? `status ${status}`}`)
}

function fail(message) {
  console.error(`\n${message}`)
  process.exit(1)
}
