import { Platform } from 'react-native'
import { isPlaceholderPicture } from '@/core/text/imageAddresses'
import { seconds } from '@/core/time/durations'
import { type Attributes, attributesOf } from '@/features/news/html/attributes'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { secured } from '@/platform/requests/secured'

export interface InfographicImages {
  readonly desktop: string
  readonly mobile?: string
}

/** `none`: its page has said so. */
export type FoundImages = InfographicImages | 'none'

const patience = 12 * seconds
const asPhone =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148'

/**
 * The picture that an infographic's page consists of, so that it can be shown without the page. While that can't be had,
 * what it was before, or the name that it should have.
 */
export async function findInfographicImages(
  address: string,
  before?: FoundImages,
  request: typeof fetch = fetch,
): Promise<FoundImages | undefined> {
  const url = secured(address.trim())
  const link = parseLink(url)
  if (!link || !isWebLink(link)) return undefined
  const guess = guessInfographicImages(url)
  const control = new AbortController()
  const timer = setTimeout(() => control.abort(), patience)
  try {
    const answer = await request(url, {
      signal: control.signal,
      headers: {
        Accept: 'text/html,application/xhtml+xml,application/xml;q=0.9,*/*;q=0.8',
        // Firefox would ask another host first whether it may send this, and few allow it.
        ...(Platform.OS !== 'web' && { 'User-Agent': asPhone }),
      },
    })
    if (answer.ok) return pickInfographicImages(await answer.text(), url) ?? guess ?? 'none'
    return before ?? guess
  } catch {
    return before ?? guess
  } finally {
    clearTimeout(timer)
  }
}

/** The site keeps the pictures of numbered infographics under their plain name: "…/voto-12/" has "…/voto-12/voto-D.jpg". */
export function guessInfographicImages(address: string): InfographicImages | undefined {
  const { origin, pathname } = new URL(address)
  const steps = pathname.slice(1).split('/')
  if (steps.length < 2) return undefined
  const folder = steps.slice(0, -1)
  const last = (folder.at(-1) ?? '').toLowerCase().trim()
  const plain = last.replace(/-\d+$/, '')
  if (plain === last || plain === '') return undefined
  const name = `${origin}/${folder.join('/')}/${plain === 'no-votaria' ? 'no-votar' : plain}`
  return { desktop: `${name}-D.jpg`, mobile: `${name}-M.jpg` }
}

/** The first picture for each kind of screen, as the page's own markup tells them apart. */
export function pickInfographicImages(html: string, address: string): InfographicImages | undefined {
  const tags = (name: string, text = html) =>
    [...text.matchAll(new RegExp(`<${name}\\b([^>]*)>`, 'gi'))].map(([, inside = '']) => attributesOf(inside))
  const base = tags('base')[0]?.get('href') ?? ''
  const pictureOf = (tag: Attributes) => {
    const [first = ''] = (tag.get('srcset') ?? '').trim().split(/[,\s]/, 1)
    return absolute(tag.get('src') || first, /^https?:\/\//i.test(base) ? base : address)
  }
  let desktop: string | undefined
  let mobile: string | undefined
  const take = (picture: string | undefined, isMobile: boolean) => {
    if (isMobile) mobile ??= picture
    else desktop ??= picture
  }
  for (const tag of tags('source')) take(pictureOf(tag), /max-width|mobile/i.test(tag.get('media') ?? ''))
  // After a source for wide screens comes the picture for all others.
  const wide = html.search(/<source\b[^>]*min-width/i)
  const [other] = wide < 0 ? [] : tags('img', html.slice(wide))
  if (other) take(pictureOf(other), true)
  for (const tag of tags('img')) {
    const picture = pictureOf(tag)
    take(picture, /imagen2/i.test(tag.get('class') ?? '') || /[-_]m\./i.test(picture ?? ''))
  }
  const shown = desktop ?? mobile
  return shown === undefined ? undefined : { desktop: shown, mobile }
}

function absolute(written: string, base: string): string | undefined {
  if (written.trim() === '') return undefined
  try {
    const { href, protocol } = new URL(written.startsWith('//') ? `https:${written}` : written, base)
    // The stand-ins of the site, and its own marks beside them, are no infographic.
    return /^https?:$/.test(protocol) && !isPlaceholderPicture(href) ? href : undefined
  } catch {
    return undefined
  }
}
