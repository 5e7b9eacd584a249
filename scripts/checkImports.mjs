import { readdir, readFile } from 'node:fs/promises'
import { dirname, join, relative, resolve } from 'node:path'
import { root } from './steps/run.mjs'

/**
 * Keeps the floors of the house: a file imports from its own floor or from those below it. Features stand on a
 * ladder of their own, where a higher one may use a lower one.
 */
const floors = ['platform', 'core', 'ui', 'navigation', 'features', 'app']
/** What a floor may use besides those below it. Navigation and ui don't know each other. */
const strangers = [
  ['ui', 'navigation'],
  ['navigation', 'ui'],
]
const ladder = [
  ['account', 'ads', 'indicators', 'welcome'],
  ['news'],
  ['menu', 'audio', 'video', 'web'],
  ['documents', 'embeds', 'notifications'],
  ['comments'],
  ['articles', 'saved'],
  ['boards', 'express', 'playlist'],
  ['home', 'sections', 'opinion'],
  ['car'],
]

const source = join(root, 'src')
const problems = []
const names = new Map()

for (const entry of await readdir(source, { recursive: true, withFileTypes: true })) {
  const file = join(entry.parentPath ?? entry.path, entry.name)
  // A disk that does not tell capitals apart would keep only one of the two.
  const twin = names.get(file.toLowerCase())
  if (twin) problems.push(`${relative(root, file)} and ${relative(root, twin)} differ only in capitals`)
  names.set(file.toLowerCase(), file)
  if (!entry.isFile() || !/\.tsx?$/.test(entry.name)) continue
  const text = await readFile(file, 'utf8')
  for (const [statement, target] of importsOf(text)) check(file, target, statement)
  checkSpoken(file, text)
}

const services = join(root, 'backend/services')
for (const entry of await readdir(services, { recursive: true, withFileTypes: true })) {
  const file = join(entry.parentPath ?? entry.path, entry.name)
  const [service, inside] = relative(services, file).split('/')
  if (!inside || !/\.ts$/.test(entry.name)) continue
  for (const [, target] of importsOf(await readFile(file, 'utf8'))) {
    const path = relative(services, resolve(dirname(file), target))
    if (target.startsWith('.') && !/^\.\.\//.test(path) && path.split('/')[0] !== service)
      report(file, target, 'services do not know each other')
  }
}

function importsOf(text) {
  const pattern =
    /^[ \t]*(?:import|export)\b[^'"\n;]*?(?:\{[^}]*\}[^'"\n;]*?)?['"]([^'"]+)['"]|import\(['"]([^'"]+)['"]\)/gm
  return [...text.matchAll(pattern)].map((match) => [match[0], match[1] ?? match[2]])
}

function check(file, target, statement) {
  const path = target.startsWith('@/')
    ? join(source, target.slice(2))
    : target.startsWith('.')
      ? resolve(dirname(file), target)
      : undefined
  if (!path?.startsWith(source)) return
  const [from, fromFeature] = relative(source, file).split('/')
  const [to, toFeature] = relative(source, path).split('/')
  const here = floors.indexOf(from)
  const there = floors.indexOf(to)
  if (here < 0 || there < 0) return
  const isType = /^\s*(import|export) type\b/.test(statement)
  const isTest = /\.test\.tsx?$/.test(file)
  if (strangers.some(([a, b]) => a === from && b === to))
    return report(file, target, `${from} doesn't know ${to}`)
  // A platform facility may take small helpers of the core that know nothing of the app.
  if (there > here && !(from === 'platform' && to === 'core'))
    report(file, target, `${from} stands below ${to}`)
  if (from === 'features' && to === 'features' && fromFeature !== toFeature && !isTest) {
    if (rungOf(toFeature) >= rungOf(fromFeature))
      report(file, target, `${fromFeature} may not use ${toFeature}${isType ? ' (not even its types)' : ''}`)
  }
}

/** A feature that no other one uses needs no rung: it stands above them all. */
function rungOf(feature) {
  const rung = ladder.findIndex((features) => features.includes(feature))
  return rung < 0 ? ladder.length : rung
}

/** Phones ignore these, or some of them on some elements: `src/platform/screenReader/spoken` says it to all. */
function checkSpoken(file, text) {
  const [raw] = /\baria-(?:pressed|live)\b/.exec(text) ?? []
  if (raw && !relative(source, file).startsWith('platform'))
    problems.push(`${relative(root, file)} uses ${raw}: take it from @/platform/screenReader/spoken`)
}

function report(file, target, reason) {
  problems.push(`${relative(root, file)} imports ${target}: ${reason}`)
}

if (problems.length > 0) {
  console.error(problems.join('\n'))
  process.exit(1)
}
