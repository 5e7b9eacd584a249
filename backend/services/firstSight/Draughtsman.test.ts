import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { Draughtsman } from './Draughtsman'

/** Counts its drawings, and drops dead over the narrowest. */
const hand = `
  const { parentPort } = require('node:worker_threads')
  let count = 0
  parentPort.on('message', ({ id, wish }) => {
    if (wish.width === 280) process.exit()
    parentPort.postMessage({ id, drawing: { count: ++count } })
  })`
const wish = { origin: '', width: 390, height: 844, isDark: false, zone: 300 }

let folder: string
let draughtsman: Draughtsman
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'draughtsman-'))
  await writeFile(join(folder, 'hand.cjs'), hand)
  draughtsman = new Draughtsman(join(folder, 'hand.cjs'), () => {})
})
afterEach(async () => {
  await draughtsman.close()
  await rm(folder, { recursive: true })
})

test('a draughtsman who drops dead leaves nobody waiting, and has a successor', async () => {
  const lost = [draughtsman.draw({ ...wish, width: 280 }), draughtsman.draw(wish)]
  expect(await Promise.all(lost)).toEqual([undefined, undefined])
  expect(await draughtsman.draw(wish)).toEqual({ count: 1 })
})

test('a new one takes over now and then, and a crowd is sent on without a drawing', async () => {
  for (let count = 1; count <= 40; count++) expect(await draughtsman.draw(wish)).toEqual({ count })
  expect(await draughtsman.draw(wish)).toEqual({ count: 1 })

  const crowd = await Promise.all(Array.from({ length: 20 }, () => draughtsman.draw(wish)))
  expect(crowd.filter((drawing) => drawing === undefined)).toHaveLength(8)
})
