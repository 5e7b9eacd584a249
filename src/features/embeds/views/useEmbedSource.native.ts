import { useWeb } from '@/features/web/WebScope'
import type { Embed } from '../model/Embed'
import { fittingPosts } from '../model/embedAddress'
import { foreignSource } from '../model/foreignSource'
import { openLinks } from '../page/openLinks.text'

/** On phones web views are closed boxes by themselves; each kind of page loads as it is. */
export function useEmbedSource(embed: Embed, _isWanted: boolean, _attempt: number) {
  const { siteOrigin } = useWeb()
  if (embed.kind === 'text')
    return { source: { html: embed.html }, scripts: [openLinks({ areUnheard: false })], error: undefined }
  const { kind, address } = embed
  const isForeign = kind === 'foreign'
  const source = isForeign ? foreignSource(fittingPosts(address), siteOrigin) : { address }
  const scripts: readonly string[] = isForeign ? [] : [openLinks({ areUnheard: false, hasAddress: true })]
  return { source, scripts, error: undefined }
}

/**
 * The frames within it are shown there, in their page. That has no address: with the site's own it could read what the site
 * keeps. Films want to know who asks, so they have a block of their own in articles.
 */
export const textsHaveAnOrigin = true
