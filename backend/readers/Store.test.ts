import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync } from 'node:sqlite'
import { Worker } from 'node:worker_threads'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { Readers } from './Readers'
import { Store } from './Store'

const clock = () => new Date('2026-12-31T10:20:00Z')

let folder: string
let file: string
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'store-'))
  file = join(folder, 'readers.db')
})
afterEach(() => rmSync(folder, { recursive: true }))

/** As another program, or another release, works with the same file. */
function elsewhere<Result>(work: (database: DatabaseSync) => Result): Result {
  const database = new DatabaseSync(file)
  try {
    return work(database)
  } finally {
    database.close()
  }
}
const numberOf = (database: DatabaseSync) => database.prepare('PRAGMA user_version').get()?.user_version

/** Something of every kind. */
async function keepAll({ accounts, browsers, comments, identity, saved, sessions, ...readers }: Readers) {
  const ana = accounts.findByEmail('ana@example.test')!
  const { refreshToken } = await sessions.open(ana)
  const session = await sessions.nameOf(refreshToken)
  readers.pushDevices.giveTo('device', ana.uid, session)
  readers.preferences.set(ana.uid, 'topics', ['agua'])
  browsers.keep('browser', new Map([['name', 'token']]), session)
  saved.add(ana.uid, 'article', { id: 1, title: 'El agua', url: '', thumbnail: '', lead: '' })
  comments.add(ana.uid, 1, 'Sube', null)
  comments.toggleLike(ana.uid, 1)
  await identity.adapter('Grant').upsert('grant', { accountId: ana.uid }, 60)
  return { uid: ana.uid, letter: accounts.keyForNewPassword(ana)! }
}

test('a release that was taken back and came again finds all that was kept', async () => {
  const before = new Readers(file, clock)
  const { uid, letter } = await keepAll(before)
  before.close()
  const today = elsewhere(numberOf)
  // So old that it didn't know how to leave the number alone, nor that devices belong to sessions.
  elsewhere((older) =>
    older.exec(
      "PRAGMA user_version = 3; INSERT INTO push_devices (id, uid, seen_at) SELECT 'old', uid, 1 FROM accounts LIMIT 1",
    ),
  )

  const readers = new Readers(file, clock)
  expect(readers.accounts.opensPasswordPage(letter)).toBe(true)
  expect(readers.browsers.find('browser', 'name')).toBe('token')
  expect(readers.pushDevices.see('device').uid).toBe(uid)
  expect(readers.pushDevices.see('old').uid).toBeNull()
  readers.close()
  expect(elsewhere(numberOf)).toBe(today)
})

test('what a newer release has added stays, and everything can still be kept', async () => {
  new Readers(file, clock).close()
  elsewhere((newer) => {
    const tables = newer.prepare("SELECT name FROM sqlite_schema WHERE sql LIKE 'CREATE TABLE%STRICT'").all()
    expect(tables.length).toBeGreaterThan(9)
    for (const { name } of tables) newer.exec(`ALTER TABLE ${name} ADD COLUMN since_then TEXT`)
    newer.exec('PRAGMA user_version = 99')
  })
  const readers = new Readers(file, clock)
  await keepAll(readers)
  readers.close()
  expect(elsewhere(numberOf)).toBe(99)
})

test('whatever is wrong with the file is said together with its name', () => {
  writeFileSync(file, 'Words, and no accounts. '.repeat(100))
  expect(() => new Store(file)).toThrow(`${file}: file is not a database`)
})

test('a full disk is not hidden behind what it ended', () => {
  const store = new Store(file)
  store.one('PRAGMA max_page_count = 1')
  const write = () =>
    store.run('INSERT INTO secrets (name, value) VALUES (?, ?)', 'long', 'x'.repeat(1_000_000))
  expect(() => store.atOnce(write)).toThrow(`${file}: database or disk is full`)
  store.close()
})

test('another program that writes keeps the newspaper waiting for a moment only', () => {
  const readers = new Readers(file, clock)
  elsewhere((other) => {
    other.exec('BEGIN IMMEDIATE')
    const start = Date.now()
    // All of a crowd together, not each of them.
    for (let count = 0; count < 50; count++)
      expect(() => readers.pushDevices.see('device')).toThrow(expect.objectContaining({ statusCode: 503 }))
    expect(Date.now() - start).toBeLessThan(2_000)
  })
  expect(readers.pushDevices.see('device').uid).toBeNull()
  readers.close()
})

test('beside another program that writes nearly without a pause every writing finds its moment', async () => {
  const readers = new Readers(file, clock)
  const other = new Worker(
    `const { parentPort, workerData } = require('node:worker_threads')
     const database = new (require('node:sqlite').DatabaseSync)(workerData, { timeout: 1000 })
     const wait = (ms) => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, ms)
     parentPort.postMessage('begins')
     for (;;) {
       database.exec('BEGIN IMMEDIATE')
       wait(14)
       database.exec('COMMIT')
       wait(1)
     }`,
    { eval: true, workerData: file },
  )
  await new Promise((begun) => other.once('message', begun))
  for (let count = 0; count < 60; count++) readers.pushDevices.see('device')
  await other.terminate()
  readers.close()
})
