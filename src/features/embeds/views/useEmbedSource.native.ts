import type { Embed } from '../model/Embed'

/** On phones web views are closed boxes by themselves; each kind of page loads as it is. */
export function useEmbedSource(embed: Embed, _isWanted: boolean, _attempt: number) {
  const source = embed.kind === 'text' ? { html: embed.html } : { address: embed.address }
  return { source, scripts: [] as readonly string[], error: undefined }
}

/** A frame within it is the same to others as on the newspaper's site. */
export const textsHaveAnOrigin = true
