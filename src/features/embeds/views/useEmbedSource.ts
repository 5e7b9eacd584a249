import { useEffect, useState } from 'react'
import { seconds } from '@/core/time/durations'
import { PageError } from '@/ui/webPage/PageError'
import type { WebPageProps } from '@/ui/webPage/WebPageProps'
import { escapeHtml } from '../html/escapeHtml'
import type { Embed } from '../model/Embed'
import { fittingPosts } from '../model/embedAddress'
import { openLinks } from '../page/openLinks.text'

const patience = 15 * seconds

interface EmbedSource {
  source?: WebPageProps['source']
  scripts: readonly string[]
  error?: PageError
}

/**
 * In a browser a page of the site has the app's own origin: whatever runs in it, and in the frames within it, could reach
 * the app and what it keeps. So it is shown as a text, which has no origin at all.
 */
export function useEmbedSource(embed: Embed, isWanted: boolean, attempt: number): EmbedSource {
  const address = embed.kind === 'page' ? embed.address : ''
  const [loaded, setLoaded] = useState<{
    address: string
    attempt: number
    html?: string
    error?: PageError
  }>()
  const isLoaded = loaded?.address === address && loaded.attempt === attempt
  useEffect(() => {
    if (address === '' || !isWanted || isLoaded) return
    const patienceOf = new AbortController()
    const timer = setTimeout(() => patienceOf.abort(), patience)
    let isHere = true
    readPage(address, patienceOf.signal).then(
      (html) => isHere && setLoaded({ address, attempt, html }),
      (error) => isHere && setLoaded({ address, attempt, error: asPageError(error) }),
    )
    return () => {
      isHere = false
      clearTimeout(timer)
      patienceOf.abort()
    }
  }, [address, attempt, isWanted, isLoaded])

  if (embed.kind === 'text')
    return { source: { html: embed.html }, scripts: [openLinks({ areUnheard: true })] }
  if (embed.kind === 'foreign') return { source: { address: fittingPosts(embed.address) }, scripts: [] }
  if (!isLoaded || loaded.html === undefined)
    return { scripts: [], error: isLoaded ? loaded.error : undefined }
  return { source: { html: loaded.html }, scripts: [openLinks({ areUnheard: true })] }
}

async function readPage(address: string, signal: AbortSignal): Promise<string> {
  const answer = await fetch(address, { signal, credentials: 'omit' })
  if (!answer.ok) throw new PageError('status', `HTTP ${answer.status}`, answer.status)
  const html = await answer.text()
  const base = `<base href="${escapeHtml(answer.url)}">`
  return html.replace(/<head[^>]*>/i, (head) => head + base)
}

const asPageError = (error: unknown) =>
  error instanceof PageError ? error : new PageError('unreachable', String(error))

/** What stands in a closed text is as closed itself. */
export const textsHaveAnOrigin = false
