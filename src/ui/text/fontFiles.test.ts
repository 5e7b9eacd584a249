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

it('has headlines begin above the accent of "Álvaro": phones cut off what leaves the frame of a text', () => {
  const heightOfAccent = 0.9
  const closestLines = 34 / 30
  for (const name of files.filter((name) => name.startsWith('PublicoHeadline'))) {
    const font = readFileSync(join(folder, name))
    const tableAt = (tag: string) => font.readUInt32BE(font.indexOf(tag, 12, 'latin1') + 8)
    const unitsPerEm = font.readUInt16BE(tableAt('head') + 18)
    const [ascender, descender] = [4, 6].map((at) => font.readInt16BE(tableAt('hhea') + at) / unitsPerEm)
    // What a line has more than the letters need is shared between above and below.
    expect((closestLines + ascender! + descender!) / 2, name).toBeGreaterThan(heightOfAccent - 0.03)
  }
})
