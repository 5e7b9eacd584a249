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
  [specialIds.electionNight]: ({ addresses }) => [
    { type: 'subtitle-h2', content: 'Así va el conteo' },
    { type: 'iframe', content: `${addresses.origin}/elecciones-envivo/articulo/index.html` },
  ],
}
