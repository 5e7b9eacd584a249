import type { WebPageProps } from '@/ui/webPage/WebPageProps'
import type { FilmPageOptions } from './FilmPageOptions'

/** The page around the platform's player is the app itself. */
export function filmPage({ embedAddress }: FilmPageOptions): Pick<WebPageProps, 'source'> {
  return { source: { address: embedAddress(location.origin) } }
}
