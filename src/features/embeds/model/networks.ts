import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import { isOrIsBelow } from '@/navigation/links/ownSite'
import { decodeText, isWebLink, parseLink } from '@/navigation/links/parseLink'

export const networks = ['twitter', 'facebook', 'instagram', 'tiktok', 'spotify'] as const
export type SocialNetwork = (typeof networks)[number]

/** Where the networks keep what other pages may show. Published by the newsroom, since they change it now and then. */
export interface EmbedDirectory {
  /** The page of a single post; `{id}`, `{path}`, `{url}` and `{theme}` stand for the post's own. */
  readonly frames: Readonly<Partial<Record<SocialNetwork, string>>>
  readonly scripts: Readonly<Partial<Record<SocialNetwork, string>>>
  /** Whose scripts may run in pasted code. */
  readonly hosts: readonly string[]
}

export function readEmbedDirectory(text: string): EmbedDirectory {
  const written = parseJsonLeniently(text)
  const { frames, scripts, hosts } = isJsonObject(written) ? written : {}
  return {
    frames: addressesIn(frames),
    scripts: addressesIn(scripts),
    hosts: Array.isArray(hosts) ? hosts.filter((host): host is string => typeof host === 'string') : [],
  }
}

function addressesIn(value: unknown): Partial<Record<SocialNetwork, string>> {
  if (!isJsonObject(value)) return {}
  const found = networks.map((network) => [network, value[network]] as const)
  return Object.fromEntries(found.filter(([, address]) => typeof address === 'string' && address !== ''))
}

/** Services whose code the newspaper lets in. */
export function isKnownService(address: string, { frames, scripts, hosts }: EmbedDirectory): boolean {
  const link = parseLink(address)
  if (!link || !isWebLink(link)) return false
  const own = [...Object.values(frames), ...Object.values(scripts)].map((each) => parseLink(each)?.host ?? '')
  return [...own, ...hosts].some((host) => isOrIsBelow(link.host, host))
}

/** What a post's path looks like. Short addresses and those of people name none: in its frame the network would only say so. */
const posts: Readonly<Partial<Record<SocialNetwork, RegExp>>> = {
  twitter: /\/\d+\/?$/,
  tiktok: /\/\d+\/?$/,
  instagram: /^(?!\/share\/).*\/(?:p|reels?|tv)\/[\w-]+\/?$/,
}

/** The page of one post, without the rest of its network; nothing for what names no post. */
export function postFrameAddress(
  network: SocialNetwork,
  post: string,
  { frames }: EmbedDirectory,
  isDark: boolean,
): string | undefined {
  const link = parseLink(post)
  const frame = frames[network]
  if (!frame || !link || !isWebLink(link) || posts[network]?.test(link.path) === false) return undefined
  const steps = link.path.split('/').flatMap((step) => decodeText(step) || [])
  const [id = ''] = steps.slice(-1).map((step) => step.replace(/[^\w-]/g, ''))
  if (id === '') return undefined
  const values: Record<string, string> = {
    id,
    path: steps.map((step) => encodeURIComponent(step)).join('/'),
    url: encodeURIComponent(`https://${link.host}${link.path}${`${link.query}` && `?${link.query}`}`),
    theme: isDark ? 'dark' : 'light',
  }
  return frame.replace(/\{(\w+)\}/g, (_, name: string) => values[name] ?? '')
}

const usualHeights: Record<SocialNetwork, number> = {
  facebook: 600,
  twitter: 530,
  instagram: 700,
  tiktok: 770,
  spotify: 250,
}

/** What a post mostly needs, until it says so itself. */
export function usualPostHeight(network: SocialNetwork, width: number, height: number): number {
  const scale = network === 'spotify' ? 1 : (width / 375 + height / 812) / 2
  return Math.round(usualHeights[network] * scale)
}
