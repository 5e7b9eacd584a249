import { secured } from '@/platform/requests/secured'
import type { WebPageProps } from '@/ui/webPage/WebPageProps'
import { escapeHtml } from '../html/escapeHtml'

const map = /^https?:\/\/(?:www\.|maps\.)?google\.[a-z.]+\/maps\/embed\b/i
const style = 'html,body,iframe{display:block;width:100%;height:100%;margin:0;border:0}'

/**
 * What belongs to others, in a web view of its own. Some of it is shown only to a page that says who it is, as films are, and
 * Google's maps only to one that has them in a frame.
 */
export function foreignSource(address: string, siteOrigin: string): WebPageProps['source'] {
  if (!map.test(address)) return { address, referrer: `${siteOrigin}/` }
  const head = `<meta name="viewport" content="width=device-width,initial-scale=1"><style>${style}</style>`
  const frame = `<iframe src="${escapeHtml(secured(address))}" allowfullscreen></iframe>`
  return { html: `<!DOCTYPE html><html><head>${head}</head><body>${frame}</body></html>` }
}
