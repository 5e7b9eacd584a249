import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { expect, it } from 'vitest'

it('gives phones plain TrueType files: they can not open the compressed ones of the browser', () => {
  const folder = join(__dirname, '../../../assets/fonts')
  const files = readdirSync(folder).filter((name) => name.endsWith('.ttf'))
  const compressed = files.filter((name) => readFileSync(join(folder, name)).readUInt32BE(0) !== 0x00010000)
  expect(files.length).toBeGreaterThan(0)
  expect(compressed).toEqual([])
})
