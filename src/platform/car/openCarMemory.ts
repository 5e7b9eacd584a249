import type { KeptText } from '../keptText/KeptText'
import { openKeptText } from '../keptText/openKeptText'
import type { CarSystem } from './Car'

/** What a car of this maker shows before the newsroom has answered. */
export const openCarMemory = (system: CarSystem): KeptText => openKeptText(`${system}-vehicle-snapshot`)

/** Also that of a car which isn't there now. */
export function forgetCarMemories() {
  for (const system of ['android_auto', 'carplay'] as const) openCarMemory(system).write('')
}
