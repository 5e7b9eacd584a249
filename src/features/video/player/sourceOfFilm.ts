import type { WebPageProps } from '@/ui/webPage/WebPageProps'
import { type EmbedOptions, embedAddress } from './embedAddress'

/** The page around the platform's player is the app itself. */
export function filmPage(options: EmbedOptions): Pick<WebPageProps, 'source' | 'scripts'> {
  return { source: { address: embedAddress({ ...options, home: location.origin }) } }
}
