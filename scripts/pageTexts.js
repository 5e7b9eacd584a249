const { readFileSync, writeFileSync } = require('node:fs')
const { basename } = require('node:path')

// Only when it is needed: the commands that install the packages load this file before they are there.
const esbuild = () => require('esbuild')

/** What runs inside web pages, down to the oldest web views that the app supports. */
const options = {
  absWorkingDir: `${__dirname}/..`,
  entryPoints: ['src/**/*.page.ts'],
  outdir: 'src',
  outbase: 'src',
  write: false,
  bundle: true,
  minify: true,
  format: 'iife',
  globalName: 'page',
  target: ['chrome80', 'safari14.1'],
  define: { __DEV__: 'false' },
  logLevel: 'warning',
}

/** Writes `thing.text.ts` beside each `thing.page.ts`: a function that takes its options and gives the script. */
function write({ outputFiles }) {
  for (const { path, text } of outputFiles ?? []) {
    const name = basename(path, '.page.js')
    const script = JSON.stringify(`(function(){${text.trim()}page.default.apply(null,arguments)})`)
    const module = `import type page from './${name}.page'

const script = ${script}

export const ${name} = (...options: Parameters<typeof page>) =>
  \`try{\${script}(\${options.map((each) => JSON.stringify(each))})}catch(error){console.error(error)}\`
`
    const file = path.replace(/\.page\.js$/, '.text.ts')
    if (read(file) !== module) writeFileSync(file, module)
  }
}

function read(file) {
  try {
    return readFileSync(file, 'utf8')
  } catch {}
}

exports.writePageTexts = () => write(esbuild().buildSync(options))

/** Goes on writing after each change, until it is told to stop. */
exports.watchPageTexts = async () => {
  const writer = { name: 'page texts', setup: (build) => void build.onEnd(write) }
  const watcher = await esbuild().context({ ...options, plugins: [writer] })
  await watcher.watch()
  return () => watcher.dispose()
}
