import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { expect, it } from 'vitest'

const folder = join(__dirname, '../../../assets/fonts')
const files = readdirSync(folder).filter((name) => name.endsWith('.ttf'))

it('gives phones plain TrueType files: they can not open the compressed ones of the browser', () => {
  const compressed = files.filter((name) => readFileSync(join(folder, name)).readUInt32BE(0) !== 0x00010000)
  expect(files.length).toBeGreaterThan(0)
  expect(compressed).toEqual([])
})

it('gives each cut the name by which phones ask for it, in the file as well: Apple goes by that one', () => {
  for (const name of files) {
    const text = readFileSync(join(folder, name)).toString('latin1').replaceAll('\0', '')
    expect(text, name).toContain(name.replace('.ttf', ''))
  }
})
