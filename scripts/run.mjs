// Implements `npm start`, `npm test` and most other npm scripts. Imports only Node's own modules, because it
// also runs before the packages are installed.
import { spawn, spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, mkdirSync, openSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { networkInterfaces } from 'node:os'
import { delimiter, join, resolve } from 'node:path'

// Must have the same major version as `expo` in package.json.
const androidTemplate = ['--template', 'expo-template-bare-minimum@57.0.28']
const isWindows = process.platform === 'win32'
const isRoot = process.getuid?.() === 0
const env = { ...process.env, EXPO_NO_TELEMETRY: '1', DO_NOT_TRACK: '1' }
const isRelease = env.LIVE === '1' || env.IS_UAT === '1'

const commands = {
  /** Builds the app for the browser and starts the stand-in server, which also serves the app. */
  async start() {
    const port = await freePort(8100)
    buildForBrowser()
    await serve(port, { NODE_ENV: 'production' })
    welcome(port)
  },

  /** Like `start`, but reloads the app after each change to the code. */
  async dev() {
    const port = await freePort(8100)
    await serve(port, {}, ['--watch'])
    const devPort = await freePort(8081)
    // Only this computer can use the development version, so don't print an address for other devices.
    welcome(devPort, false)
    runPackage('expo', ['start', '--web', '--port', `${devPort}`], {
      BASE_URL: `http://localhost:${port}/`,
    })
  },

  /** Builds the app and installs it on an emulator or a connected tablet. Needs the Android SDK. */
  async android() {
    const port = await freePort(8100)
    await serve(port, {})
    generateAndroidProject()
    // In the emulator, 10.0.2.2 is the address of the computer that the emulator runs on.
    runPackage('expo', ['run:android'], { BASE_URL: env.BASE_URL ?? `http://10.0.2.2:${port}/` })
  },

  /**
   * Builds the signed APK for the bank's tablets. Needs the Android SDK and the settings listed in the
   * README.
   */
  release() {
    if (!isRelease) fail('A release needs LIVE=1 or IS_UAT=1 in its environment.')
    subsetIcons()
    generateAndroidProject()
    runShell(`${join('android', 'gradlew')} --project-dir android --no-daemon assembleRelease`, {
      NODE_ENV: 'production',
    })
    console.log('\n  The release is android/app/build/outputs/apk/release/app-release.apk\n')
  },

  /** Builds the app for the browser. The result is only a release if `LIVE` or `IS_UAT` is set. */
  build() {
    buildForBrowser()
    if (!isRelease)
      console.log('\n  This build is for the stand-in server, because neither LIVE=1 nor IS_UAT=1 is set.\n')
  },

  async test() {
    subsetIcons()
    // Run the tablet tests in parallel with the next steps. Their clock is simulated, so a busy computer
    // causes no timeouts.
    const tablet = runInBackground('tablet')
    runPackage('tsc', ['--noEmit'])
    runPackage('biome', ['check'])
    exportForBrowser()
    // Compiles to bytecode, as in a release, to check that Hermes accepts all of the code.
    exportForAndroid('node_modules/.cache/android-bundle')
    // Wait for the tablet tests, because the next tests could time out on a busy computer.
    await tablet()
    runPackage('vitest', ['run'])
    await browserTests()
  },

  /** Tests the Android app on a simulated tablet. Doesn't need the Android SDK. */
  tablet() {
    const asWritten = ['--dev', '--no-bytecode', '--no-minify']
    exportForAndroid('node_modules/.cache/tablet', asWritten, { BASE_URL: 'http://bank.test/' })
    generateAndroidProject()
    process.on('exit', () => rmSync('android', { recursive: true, force: true }))
    runPackage('vitest', ['run', '--config', 'tablet/vitest.config.ts', ...process.argv.slice(3)])
  },

  async e2e() {
    buildForBrowser()
    await browserTests(process.argv.slice(3))
  },
}

install()
await commands[process.argv[2]]()

/** Installs the packages if they are missing or older than the lock file. */
function install() {
  const installed = 'node_modules/.package-lock.json'
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return
  console.log('Installing packages …')
  runShell('npm ci')
}

function subsetIcons() {
  run(process.execPath, ['scripts/subset-icons.mjs'])
}

function buildForBrowser() {
  subsetIcons()
  exportForBrowser()
}

function exportForBrowser() {
  // With `BUILD_PLATFORM`, the build doesn't need the settings of the Android app.
  runPackage('expo', ['export', '--platform', 'web', '--output-dir', 'dist'], {
    CI: '1',
    BUILD_PLATFORM: 'web',
  })
  // The login page doesn't need the `__common` script, so `fetchSharedCode` loads it later.
  const page = readFileSync('dist/index.html', 'utf8')
  const shared = /<script src="([^"]*__common-[^"]*)" defer><\/script>/
  writeFileSync('dist/index.html', page.replace(shared, '<link rel="shared-code" href="$1">'))
}

function generateAndroidProject() {
  runPackage('expo', ['prebuild', '--platform', 'android', '--no-install', '--clean', ...androidTemplate], {
    CI: '1',
  })
}

function exportForAndroid(target, args = [], more = {}) {
  runPackage('expo', ['export', '--platform', 'android', ...args, '--output-dir', target], {
    ...more,
    CI: '1',
  })
}

/**
 * Starts one of the `commands` in the background. Returns a function that waits until the command has
 * finished.
 */
function runInBackground(command) {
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
  runPackage('playwright', ['test', ...args], { PORT: `${port}`, CHROMIUM: chromium() })
}

/**
 * Returns the path of an installed browser for the tests, or "" to use Playwright's own browser, which is
 * installed if necessary.
 */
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
  runPackage('playwright', ['install', 'chromium'])
  return ''
}

/** Starts the stand-in server and waits until it is ready. */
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

/** Returns the first free port, starting at `wanted`. The environment variable `PORT` overrides `wanted`. */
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

/** Runs the command of an installed npm package, such as `tsc`. */
function runPackage(name, args, more) {
  const packages = { tsc: 'typescript', biome: '@biomejs/biome', playwright: '@playwright/test' }
  const folder = join('node_modules', packages[name] ?? name)
  const { bin } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'))
  run(process.execPath, [join(folder, bin[name] ?? bin), ...args], more)
}

function runShell(line, more) {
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
