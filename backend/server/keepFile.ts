import { mkdir, rename, rm, writeFile } from 'node:fs/promises'
import { dirname } from 'node:path'

/**
 * For what was made to be sent, and needn't be made again. False where it can't be kept, as on a full disk. Two newsrooms may
 * share a folder: a half-written file is never found there.
 */
export async function keepFile(file: string, content: Buffer): Promise<boolean> {
  const unfinished = `${file}.${process.pid}`
  try {
    await mkdir(dirname(file), { recursive: true })
    await writeFile(unfinished, content)
    await rename(unfinished, file)
    return true
  } catch (error) {
    console.error(`${file} can’t be kept: ${(error as Error).message}`)
    await rm(unfinished, { force: true }).catch(() => {})
    return false
  }
}
