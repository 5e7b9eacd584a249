import { log } from '@/core/diagnostics/log'
import { electionsAlias, expressAlias, myNewsAlias } from '@/features/menu/model/MenuItem'

const followed = [myNewsAlias, expressAlias, electionsAlias]

export function homeQuery(location: string): URLSearchParams {
  return new URLSearchParams(location.split('?')[1])
}

/** Links to the reader's own places are followed closely in the developer's log, all others not at all. */
export function logHomeLink(location: string, text: string) {
  const query = homeQuery(location)
  const isFollowed =
    followed.includes(query.get('section') ?? '') || query.get('openPersonalization') === 'true'
  if (isFollowed) log.debug(`[KVNAV-DIAG][HOME] ${text}`)
}
