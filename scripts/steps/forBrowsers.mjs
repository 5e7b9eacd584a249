import { readdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { Problem } from './run.mjs'

/**
 * The oldest browsers that get the app; still older ones get the site's own pages (`public/index.html`). They read the
 * JavaScript of 2022, except that no class has a static block and no expression looks behind.
 */
export const browsers = ['safari15.4', 'chrome93', 'firefox98']

const lookBehind = /\(\?<[=!]/
/** What one of them lacks and a script would fail at. Types know no browsers, and nothing of libraries. */
const lacking =
  /\.(?:findLast(?:Index)?|to(?:Sorted|Reversed|Spliced)|groupBy|fromAsync|withResolvers|canParse|checkVisibility|(?:show|hide|toggle)Popover|moveBefore)\(|AbortSignal\.(?:any|timeout)\(|\bstructuredClone\(|:modal\b/

/** Fails at a script of the built app that one of those browsers can't read: its reader would get nothing at all. */
export async function checkScripts(app) {
  let holdsTexts = false
  const names = (await readdir(app, { recursive: true })).filter((name) => /\.(?:m?js|html)$/.test(name))
  for (const name of names) {
    const text = await readFile(join(app, name), 'utf8')
    if (name.endsWith('.html')) {
      // Its own few lines decide what older browsers get, so those must read them too.
      for (const [, code] of text.matchAll(/<script>(.*?)<\/script>/gs)) await checkScript(code, name, 5)
    } else if (/^pdf\b/.test(name)) await checkScript(text, name, 2022, 'module')
    else {
      await checkScript(text, name)
      refuse(lacking, text, name, 'calls what some browsers that get the app don’t have')
      holdsTexts ||= /\.createElement\(.span.\),\{textContent:\w+\}\),\w+\.stateNode=/.test(text)
    }
  }
  if (!holdsTexts)
    throw new Problem(
      'React holds its texts by themselves again, and fails where browsers translate the page: see holdTextsInElements in babel.config.js.',
    )
}

export async function checkScript(code, name, year = 2022, sourceType = 'script') {
  // Here, since this file is loaded before the packages are installed.
  const { parse } = await import('acorn')
  refuse(lookBehind, code, name, 'Safari can’t look behind before 16.4')
  const read = (text) => parse(text, { ecmaVersion: year, sourceType })
  let place
  const visit = (node) => {
    if (node.type === 'StaticBlock')
      throw Object.assign(new SyntaxError('Safari has no static blocks before 16.4'), { pos: node.start })
    // Scripts that the app puts into pages are texts here.
    const text = node.value?.cooked ?? node.value
    const script = typeof text === 'string' && /\(function\(\)\{"use strict".*\}\)/s.exec(text)
    if (script) readInner(node, () => script[0])
    const [pattern, flags = ''] = node.callee?.name === 'RegExp' ? node.arguments.map(constant) : []
    if (pattern !== undefined) readInner(node, () => `/${new RegExp(pattern, flags).source}/${flags}`)
    for (const inner of Object.values(node)) if (inner && typeof inner === 'object') visit(inner)
  }
  const readInner = (node, text) => {
    place = node.start
    visit(read(text()))
    place = undefined
  }
  try {
    visit(read(code))
  } catch (error) {
    if (!(error instanceof SyntaxError)) throw error
    throw fault(
      code,
      name,
      place ?? error.pos,
      `some browsers that get the app can’t read this: ${error.message}`,
    )
  }
}

const constant = ({ value, quasis }) => value ?? (quasis?.length === 1 ? quasis[0].value.cooked : undefined)

function refuse(pattern, text, name, reason) {
  const found = pattern.exec(text)
  if (found) throw fault(text, name, found.index, reason)
}

const fault = (text, name, place, reason) =>
  new Problem(`${name}: ${reason}\n… ${text.slice(Math.max(0, place - 80), place + 80)} …`)
