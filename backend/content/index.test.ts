import { readdirSync } from 'node:fs'
import { expect, test } from 'vitest'
import { stories } from '.'
import type { Story } from './types'

test('the paper prints every story that lies in the folder', async () => {
  const folder = new URL('./stories/', import.meta.url)
  const files = readdirSync(folder).filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'))
  const printed = new Set(stories)
  for (const file of files) {
    const written: Record<string, Story[]> = await import(new URL(file, folder).href)
    expect(
      Object.values(written)
        .flat()
        .filter((story) => !printed.has(story)),
      file,
    ).toEqual([])
  }
})
