import { isWebLink, parseLink, withoutTrailingSlash } from '@/navigation/links/parseLink'

/** The results on the evening of an election, and the page that stands in when their source fails. */
export type ElectionPageVariant = 'live' | 'planB'

export interface ElectionPageSwitches {
  readonly isLiveOn: boolean
  readonly isPlanBShown: boolean
  readonly isPlanBNative: boolean
  readonly livePaths: readonly string[]
  readonly planBPaths: readonly string[]
}

/** Which of the two pages an address means, however it is written. */
export function electionPageAt(
  address: string,
  { livePaths, planBPaths }: ElectionPageSwitches,
): ElectionPageVariant | undefined {
  const link = parseLink(address)
  if (!link || !isWebLink(link)) return undefined
  const isAt = (paths: readonly string[]) => paths.map(pathOf).includes(pathOf(link.path))
  if (isAt(livePaths)) return 'live'
  return isAt(planBPaths) ? 'planB' : undefined
}

/** Settings name a path, or a whole address. */
function pathOf(written: string): string {
  const path = (parseLink(written)?.path ?? written).toLowerCase()
  return withoutTrailingSlash(path.startsWith('/') ? path : `/${path}`)
}

/** The app's own view of the results, the page as it is, or nothing at all. */
export function electionPageMode(
  variant: ElectionPageVariant | undefined,
  { isLiveOn, isPlanBShown, isPlanBNative }: ElectionPageSwitches,
): 'native' | 'page' | 'hidden' {
  if (variant === 'live') return isLiveOn ? 'native' : 'page'
  if (variant === 'planB' && !isPlanBShown) return 'hidden'
  return variant === 'planB' && isPlanBNative ? 'native' : 'page'
}
