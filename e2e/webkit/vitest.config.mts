import { readFileSync } from 'node:fs'
import { defineConfig } from 'vitest/config'
import allJourneys from '../vitest.config.mjs'
import { miniBrowser } from './miniBrowser.mjs'

/** Journeys for which Chromium can't stand are made in Safari's engine too. By file: what tells each by its name. */
const chosen: Record<string, string[]> = {
  account: [
    'the way back to a page that the browser has kept',
    'a sign-in leads to what its reader came for',
  ],
  articles: [
    'a corrected article gets new paragraphs',
    'an article with every kind of block is read to its end',
  ],
  browser: ['a reload in the middle of an article', 'after a reload far down in'],
  home: ['whoever reloads the front page at'],
  keyboard: ['hears an article while they read on', 'turns the pages of the bulletin'],
  layers: ['a keyboard moves nothing on the page'],
  myNews: ['an article whose topics come late'],
  start: ['a new reader passes the splash'],
  video: ['turns one page for each notch'],
}

const files = Object.keys(chosen).map((name) => `e2e/${name}.test.ts`)
const names = Object.values(chosen).flat()
const journeys = files.map((file) => readFileSync(file, 'utf8')).join()
for (const name of names)
  if (!journeys.includes(name)) throw new Error(`No journey tells of "${name}" any more`)

if (!miniBrowser)
  console.log('There is no WebKitGTK, or no Xvfb: the journeys in Safari’s engine are left out.')

export default defineConfig({
  ...allJourneys,
  test: {
    ...allJourneys.test,
    include: miniBrowser ? files : [],
    passWithNoTests: true,
    testNamePattern: names.join('|'),
    env: { BROWSER: 'webkit' },
    // Its sound fails now and then, and nothing of ours with it.
    retry: 2,
  },
})
