import { specialIds } from '../../content/specials'
import type { Block } from '../articleBlocks'
import type { Press } from '../Press'
import { everyBlock } from './everyBlock'
import { liveCoverage } from './liveCoverage'
import { manyEmbeds } from './manyEmbeds'
import { troubledEmbeds } from './troubledEmbeds'

/** Parts of a page that no manuscript can hold, by the story's id. */
export const specialBlocks: Record<number, (press: Press) => Block[]> = {
  [specialIds.everyBlock]: everyBlock,
  [specialIds.liveCoverage]: liveCoverage,
  [specialIds.manyEmbeds]: manyEmbeds,
  [specialIds.troubledEmbeds]: troubledEmbeds,
}
