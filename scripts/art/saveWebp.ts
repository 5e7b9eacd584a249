import { writeFile } from 'node:fs/promises'
import sharp from 'sharp'

const limit = 120_000

/** As good as fits: pictures that every new reader loads must be light. */
export async function saveWebp(svg: string, file: string): Promise<void> {
  const drawn = await sharp(Buffer.from(svg)).png().toBuffer()
  for (let quality = 84; quality >= 40; quality -= 6) {
    const picture = await sharp(drawn)
      .webp({ quality, alphaQuality: 90, effort: 6, smartSubsample: true })
      .toBuffer()
    if (picture.length > limit) continue
    await writeFile(file, picture)
    return
  }
  throw new Error(`${file} is heavier than ${limit} bytes however it is saved`)
}

/** The same once more for phones with fewer points, which are mostly those that pay for each megabyte. */
export async function saveSmaller(file: string): Promise<void> {
  const picture = await sharp(file)
    .resize({ width: 800 })
    .webp({ quality: 74, alphaQuality: 90, effort: 6, smartSubsample: true })
    .toBuffer()
  await writeFile(file.replace(/\.webp$/, '_800.webp'), picture)
}
