import { createHash } from 'node:crypto'
import { readdir, readFile, rm, stat } from 'node:fs/promises'
import { join } from 'node:path'
import { isDeepStrictEqual } from 'node:util'
import type { Size } from '../../../edition/Addresses'
import { isUsual } from '../../../edition/pictureSizes'
import { keepFile } from '../../../server/keepFile'
import { Shelf } from '../../../server/Shelf'
import { Turns } from '../../../server/Turns'
import type { Drawing } from './PictureCatalogue'

export type Format = 'jpg' | 'png' | 'webp' | 'avif'

interface Print {
  bytes: Buffer
  etag: string
}

/** Fine enough for drawings with grain, light enough for a phone's data plan. */
const recipes = {
  jpg: { quality: 78, mozjpeg: true },
  png: { palette: true },
  webp: { quality: 76 },
  avif: { quality: 56, effort: 3 },
}
/** The paper itself needs some thousand. Whoever makes up sizes could fill the disk with more. */
const mostFiles = 5_000
/** The threads that draw also read files and try passwords. No picture of the paper is ever turned away. */
const turns = new Turns(1, mostFiles)
/** Sizes and places on the map can be made up without end: those come after all others. */
const weightOf = (size: Size) => size.width * size.height * (isUsual(size) ? 1 : 1e6)
const drawingCode = join(__dirname, '..', '..', '..', 'pictures')

/** Turns drawings into pictures for screens, each once: kept in memory and on disk until the drawing changes. */
export class Darkroom {
  private readonly kept = new Shelf<Print>(96 * 1024 * 1024)
  private readonly underway = new Map<string, Promise<Print>>()
  private code: Promise<string> | undefined
  private exposed = 0

  constructor(
    private readonly folder: string,
    private readonly limit = mostFiles,
  ) {}

  async print(drawing: Drawing, size: Size, format: Format): Promise<Print> {
    this.code ??= hashOfFolder(drawingCode).catch((error) => {
      // Someone may be saving a drawing right now; the next picture tries again.
      this.code = undefined
      throw error
    })
    const key = createHash('sha1')
      .update(JSON.stringify([await this.code, drawing.spec, size, format, recipes[format]]))
      .digest('hex')

    const kept = this.kept.get(key)
    if (kept) return kept
    let print = this.underway.get(key)
    if (!print) {
      print = this.develop(key, drawing, size, format).finally(() => this.underway.delete(key))
      this.underway.set(key, print)
    }
    return print
  }

  private async develop(key: string, drawing: Drawing, size: Size, format: Format): Promise<Print> {
    const file = join(this.folder, `${key}.${format}`)
    const bytes = await readFile(file).catch(() =>
      turns.take(weightOf(size), () => this.expose(file, drawing, size, format)),
    )
    const print = { bytes, etag: `"${key}"` }
    this.kept.put(key, print, bytes.length)
    return print
  }

  private async expose(
    file: string,
    drawing: Drawing,
    { width, height }: Size,
    format: Format,
  ): Promise<Buffer> {
    // Loaded with the first picture: a start must not wait for them.
    const [{ default: sharp }, artist] = await Promise.all([import('sharp'), import('../../../pictures')])
    const svg = drawing.draw(artist, { width, height })
    const image = sharp(Buffer.from(svg)).resize(width, height, { fit: 'cover' })
    const printers = {
      jpg: () => image.flatten({ background: '#ffffff' }).jpeg(recipes.jpg),
      png: () => image.png(recipes.png),
      webp: () => image.webp(recipes.webp),
      avif: () => image.avif(recipes.avif),
    }
    const bytes = await printers[format]().toBuffer()
    const isOwnSize = isUsual({ width, height }) || isDeepStrictEqual({ width, height }, drawing.natural)
    const isKept = isOwnSize && (await keepFile(file, bytes))
    // Looked at now and then: the folder may be a little too full meanwhile.
    if (isKept && this.exposed++ % Math.ceil(this.limit / 50) === 0) await this.clearUp()
    return bytes
  }

  /** The oldest pictures go. One that is wanted again is drawn again. */
  private async clearUp(): Promise<void> {
    const files = (await readdir(this.folder)).map((name) => join(this.folder, name))
    if (files.length <= this.limit) return
    const ages = await Promise.all(
      files.map(async (file) => ({ file, made: (await stat(file).catch(() => undefined))?.mtimeMs ?? 0 })),
    )
    ages.sort((one, other) => one.made - other.made)
    await Promise.all(ages.slice(0, files.length - this.limit).map(({ file }) => rm(file, { force: true })))
  }
}

async function hashOfFolder(folder: string): Promise<string> {
  const names = (await readdir(folder, { recursive: true })).filter(
    (name) => name.endsWith('.ts') && !name.endsWith('.test.ts'),
  )
  const hash = createHash('sha1')
  for (const name of names.sort()) hash.update(name).update(await readFile(join(folder, name)))
  return hash.digest('hex')
}
