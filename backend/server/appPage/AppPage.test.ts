import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { AppPage } from './AppPage'

const drawing = { width: 390, isDark: false, css: '', html: '<p>Sube el agua</p>' }
const colombia = 300

let app: string
let now: Date
let page: AppPage
beforeEach(async () => {
  app = await mkdtemp(join(tmpdir(), 'app-'))
  await writeFile(join(app, 'index.html'), '<!-- first sight --><script src="one.js"></script>')
  now = new Date('2026-12-31T10:20:00Z')
  page = new AppPage(app, () => now)
})
afterEach(() => rm(app, { recursive: true }))

const textOf = async (address: string) => (await page.forNewReader(address))?.bytes.toString()

test('each page has what others were shown of it, within the hour', async () => {
  page.keep(3500101, colombia, drawing)
  for (const address of ['/economia/el-titular-3500101?utm_source=amiga', '/home/article-detail/3500101'])
    expect(await textOf(address)).toMatch(/Sube el agua.*one\.js/)
  for (const address of ['/home', '/economia/otro-3500102', '/home?x=1', '/3500101', '/tour'])
    expect(await textOf(address)).toBeUndefined()
  now = new Date('2026-12-31T11:00:00Z')
  expect(await textOf('/home/article-detail/3500101')).toBeUndefined()
})

test('hours as they are read elsewhere are not kept', async () => {
  page.keep(undefined, 0, drawing)
  expect(await textOf('/home')).toBeUndefined()
})

test('a later drawing is taken up', async () => {
  page.keep(undefined, colombia, drawing)
  expect(await textOf('/home')).toContain('Sube el agua')
  page.keep(undefined, colombia, { ...drawing, html: '<p>Baja el agua</p>' })
  expect(await textOf('/home')).toContain('Baja el agua')
})
