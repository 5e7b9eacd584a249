import { mkdtemp, readdir, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { Darkroom } from './Darkroom'

const drawing = {
  spec: 'square',
  natural: { width: 8, height: 8 },
  draw: () => '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><rect width="8" height="8"/></svg>',
}
const print = (darkroom: Darkroom, width: number, name = 'square') =>
  darkroom.print({ ...drawing, spec: name }, { width, height: 8 }, 'png')

test('made-up sizes push nothing off the disk, and what had to go is drawn again', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'darkroom-'))
  try {
    const darkroom = new Darkroom(folder, 10)
    await print(darkroom, 8)
    const kept = await readdir(folder)
    for (let width = 9; width < 40; width++) await print(darkroom, width)
    expect(await readdir(folder)).toEqual(kept)
    for (let number = 0; number < 30; number++) await print(darkroom, 8, `other ${number}`)
    expect((await readdir(folder)).length).toBe(10)
    expect((await print(new Darkroom(folder, 10), 8)).bytes.length).toBeGreaterThan(0)
  } finally {
    await rm(folder, { recursive: true })
  }
})

test('a picture that can’t be kept is seen all the same', async () => {
  expect((await print(new Darkroom(join(__filename, 'pictures')), 8)).bytes.length).toBeGreaterThan(0)
})
