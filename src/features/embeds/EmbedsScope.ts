import { serviceScope } from '@/ui/serviceScope'
import type { EmbedDirectory } from './model/networks'

interface EmbedsServices {
  /** Where the networks keep their posts. The same object until something else is published. */
  directory(): EmbedDirectory
}

export const [EmbedsScope, useEmbeds] = serviceScope<EmbedsServices>('Embeds')
