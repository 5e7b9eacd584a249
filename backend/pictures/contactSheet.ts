/*
 * Renders the chosen scenes as small pictures and joins them into one PNG. The arguments fix the
 * selection when the module loads, and the grid's columns and cell size follow from the number of
 * scenes. Main then renders the tiles concurrently, composes them on a white sheet, writes the
 * file and prints its path.
 */
import { mkdir } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'
import type { Mood, SceneName } from '../content/types'
import { sceneNames } from '../content/types'
import { drawPicture } from './index'

/**
 * Lays all scenes out on one sheet in `.cache/`, for whoever draws the next one:
 *   npx tsx backend/pictures/contactSheet.ts [mood] [variant] [part of a scene's name]
 */
const [mood = 'day', variant = '0', wanted = ''] = process.argv.slice(2)
/**
 * Takes several parts separated by commas; a scene matching one of them is enough.
 */
const chosen = sceneNames.filter((name) => wanted.split(',').some((part) => name.includes(part)))
/**
 * Cells are 320, 640 or 960 wide for 6, 3 or 2 columns.
 */
const columns = chosen.length > 16 ? 6 : chosen.length > 4 ? 3 : 2
const width = Math.floor(1920 / columns)
const height = Math.round((width * 9) / 16)

async function tile(scene: SceneName, index: number) {
  const values = [3.2, 4.1, 3.8, 5.2, 6.9, 6.1, 7.4]
  // Six pixels less than the cell leave a white gap between neighbours.
  const svg = drawPicture(
    { scene, mood: mood as Mood, variant: Number(variant), values },
    width - 6,
    height - 6,
  )
  const input = await sharp(Buffer.from(svg)).png().toBuffer()
  // With 3 columns, index 7 goes to column 1 of row 2: left 640, top 720.
  return { input, left: (index % columns) * width, top: Math.floor(index / columns) * height }
}

async function main() {
  const tiles = await Promise.all(chosen.map(tile))
  const sheet = {
    width: width * columns,
    height: height * Math.ceil(chosen.length / columns),
    channels: 3 as const,
    background: '#ffffff',
  }
  const folder = join(__dirname, '..', '..', '.cache')
  await mkdir(folder, { recursive: true })
  const file = join(folder, `scenes-${mood}-${variant}${wanted && `-${wanted}`}.png`)
  await sharp({ create: sheet }).composite(tiles).png().toFile(file)
  process.stdout.write(`${file}\n`)
}

void main()
