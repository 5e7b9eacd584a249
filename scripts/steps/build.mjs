import { createHash } from 'node:crypto'
import { existsSync } from 'node:fs'
import { readdir, readFile, rename, rm, utimes, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, gzip } from 'node:zlib'
import { bundleForNewsroom } from './bundleForNewsroom.mjs'
import { clearBuilds } from './clearBuilds.mjs'
import { checkScripts } from './forBrowsers.mjs'
import { gatherPieces } from './gatherPieces.mjs'
import { placePdfReader } from './pdfReader.mjs'
import { root, run, step } from './run.mjs'

const sources = [
  'src',
  'assets',
  'public',
  'index.mjs',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'scripts',
  'tsconfig.json',
  'package-lock.json',
  '.env',
]
/** Each build lies here under a name that says what it is made of, so that a running newsroom can stay with its own. */
const builds = join(root, 'dist')

/** Builds the app for browsers, unless what it is made of is unchanged. Gives the folder that the world may see. */
export async function ensureBuilt() {
  await placePdfReader()
  const name = await fingerprint()
  const build = join(builds, name)
  if (!existsSync(build)) {
    await step('Building the app', () => make(build))
    await clearBuilds(builds)
    // Somebody has gone on writing meanwhile: it may be made of the old and the new.
    if ((await fingerprint()) !== name) {
      await rm(build, { recursive: true })
      return ensureBuilt()
    }
  }
  // Newsrooms take the latest. Where we may not write, nobody else builds.
  const now = new Date()
  await utimes(build, now, now).catch(() => {})
  return join(build, 'app')
}

/** It gets its name once it is complete. */
async function make(build) {
  const draft = `${build}.${process.pid}`
  const app = join(draft, 'app')
  await run('expo', ['export', '--platform', 'web', '--output-dir', app])
  await shortenNames(app)
  await gatherPieces(join(app, '_expo/static/js/web'), join(app, 'index.html'))
  await letScriptsWait(app)
  await Promise.all([
    checkScripts(app),
    compressFiles(app),
    bundleForNewsroom(join(draft, 'first-sight.cjs')),
  ])
  await rename(draft, build).catch(async (error) => {
    // Somebody else was faster with the same.
    if (!existsSync(build)) throw error
    await rm(draft, { recursive: true })
  })
}

/**
 * The first script names all that may follow, each with a fingerprint that no compression makes smaller: a quarter of
 * it tells two versions of a file apart as well.
 */
async function shortenNames(app) {
  const folder = join(app, '_expo/static/js/web')
  const shorten = (text) => text.replace(/(-[0-9a-f]{8})[0-9a-f]{24}(?=\.js)/g, '$1')
  const names = (await readdir(folder)).filter((name) => name.endsWith('.js'))
  await Promise.all([
    ...names.map(async (name) => {
      const code = await readFile(join(folder, name), 'utf8')
      await writeFile(join(folder, name), shorten(code))
      await rename(join(folder, name), join(folder, shorten(name)))
    }),
    readFile(join(app, 'index.html'), 'utf8').then((page) =>
      writeFile(join(app, 'index.html'), shorten(page)),
    ),
  ])
}

/** The page itself starts the app's scripts, once it has shown what it can show without them. */
async function letScriptsWait(app) {
  const file = join(app, 'index.html')
  const page = await readFile(file, 'utf8')
  const tag = /<script src="([^"]+)" defer><\/script>/g
  const scripts = [
    await joinScripts(
      app,
      [...page.matchAll(tag)].map(([, address]) => address),
    ),
  ]
  const early = scripts.map(
    (address) => `<link rel="preload" as="script" fetchpriority="low" href="${address}">`,
  )
  const start = `<script>startWith(${JSON.stringify(scripts)}, ${JSON.stringify(await articleScripts(app, scripts))})</script>`
  await writeFile(
    file,
    page
      .replace(tag, '')
      .replace('</head>', `${early.join('')}</head>`)
      .replace('</body>', `${start}</body>`),
  )
}

/** The bundler gives its own few lines a file, and the reader a request, of their own. */
async function joinScripts(app, addresses) {
  const files = addresses.map((address) => join(app, address))
  const code = (await Promise.all(files.map((file) => readFile(file, 'utf8')))).join('\n')
  await Promise.all(files.map((file) => rm(file)))
  const digest = createHash('sha256').update(code).digest('hex').slice(0, 8)
  const address = addresses.at(-1).replace(/-[^-]+$/, `-${digest}.js`)
  await writeFile(join(app, address), code)
  return address
}

/** What the app loads when it opens an article: few files, which hold all that they need. */
async function articleScripts(app, scripts) {
  const code = await Promise.all(scripts.map((address) => readFile(join(app, address), 'utf8')))
  const addresses = code.join('').match(/(?<=")\/_expo[^"]+(?=")/g) ?? []
  return ['DetailArticleView', 'LateServices', 'laterIcons'].flatMap((name) => {
    const found = addresses.filter((address) => address.includes(`/${name}-`))
    if (found.length === 0)
      throw new Error(`No script is called ${name} any more. The build has to know what articles load first.`)
    return [...new Set(found)]
  })
}

/** As small as can be, which takes seconds: once here, not with every reader. */
async function compressFiles(app) {
  const folders = ['_expo/static', 'pdf'].map((folder) => filesOf(join(app, folder)))
  const scripts = (await Promise.all(folders)).flat().filter((file) => /\.(?:m?js|css)$/.test(file))
  const files = [join(app, 'index.html'), ...scripts]
  const compressors = { br: promisify(brotliCompress), gz: promisify(gzip) }
  await Promise.all(
    files.flatMap((file) =>
      Object.entries(compressors).map(async ([ending, compress]) =>
        writeFile(`${file}.${ending}`, await compress(await readFile(file))),
      ),
    ),
  )
}

async function fingerprint() {
  const hash = createHash('sha256')
  for (const source of sources) {
    for (const file of await filesOf(join(root, source))) hash.update(file).update(await readFile(file))
  }
  // Settings that the bundler writes into the app.
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  return hash.update(JSON.stringify(settings.sort())).digest('hex').slice(0, 16)
}

async function filesOf(path) {
  if (!existsSync(path)) return []
  try {
    const entries = await readdir(path, { recursive: true, withFileTypes: true })
    return entries
      .filter((entry) => entry.isFile() && !/\.(?:test\.tsx?|text\.ts)$/.test(entry.name))
      .map((entry) => join(entry.parentPath ?? entry.path, entry.name))
      .sort()
  } catch {
    return [path]
  }
}
