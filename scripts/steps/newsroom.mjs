import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { root } from './run.mjs'

/** Starts the newsroom beside an app that is built with what stands in `.env`: it must know that by the same keys. */
export const newsroom = [
  ...(existsSync(join(root, '.env')) ? ['--env-file=.env'] : []),
  '--import',
  'tsx',
  'backend/main.ts',
]
