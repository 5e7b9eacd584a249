import type { Embed } from '../model/Embed'
import { openLinks } from '../page/openLinks.text'

/** On phones web views are closed boxes by themselves; each kind of page loads as it is. */
export function useEmbedSource(embed: Embed, _isWanted: boolean, _attempt: number) {
  const source = embed.kind === 'text' ? { html: embed.html } : { address: embed.address }
  const hasAddress = embed.kind === 'page'
  const scripts = embed.kind === 'foreign' ? [] : [openLinks({ areUnheard: false, hasAddress })]
  return { source, scripts, error: undefined }
}

/** A frame within it is the same to others as on the newspaper's site. */
export const textsHaveAnOrigin = true
