import { decodeEntities } from '../../../../src/core/text/entities'
import { type FrameKind, sandboxOf } from '../../../../src/ui/webPage/frameRules'
import type { Network } from '../../../content/posts'
import type { Addresses } from '../../../edition/Addresses'
import { escapeHtml, styleTag } from '../../../server/layout'
import { tellHeight } from '../../../server/tellHeight'

const address = /^https?:\/\/\S+$/

/**
 * What others have made, as a page or as pasted code. It may do what it may in the app, and reaches neither the page around
 * it nor the reader's account: pages of others keep their origin, whatever stands at ours has none.
 */
export function embedHtml(content: string | { html: string }, { origin }: Addresses): string {
  const html = (typeof content === 'string' ? content : content.html).trim()
  const tag = /^<iframe\s[^>]*>\s*<\/iframe>$/i.exec(html)?.[0] ?? ''
  const said = (name: string) => new RegExp(`\\s${name}="([^"]*)"`, 'i').exec(tag)?.[1] ?? ''
  const written = tag ? decodeEntities(said('src')) : html
  if (!address.test(written) || !URL.canParse(written))
    return frame('pasted', false, `srcdoc="${escapeHtml(pageOf(html))}"`, 160)
  // Written anew, so that the browser opens what is looked at here.
  const page = new URL(written)
  const isOwn = page.origin === origin
  const source = `src="${escapeHtml(page.href)}"`
  return frame(isOwn ? 'piece' : 'stranger', !isOwn, source, Number(said('height')) || 460)
}

/** Networks let nobody frame a post's own address: they have another page for that. */
export const postHtml = (network: Network) => (content: string, addresses: Addresses) => {
  const id = address.test(content) && content.split('/').findLast(Boolean)
  return embedHtml(id ? `${addresses.outside}/redes/${network}/embed/${id}` : content, addresses)
}

const frame = (kind: FrameKind, hasOwnOrigin: boolean, source: string, height: number) =>
  `<iframe ${source} sandbox="${sandboxOf(kind, hasOwnOrigin)}" loading="lazy" allow="fullscreen; encrypted-media; picture-in-picture" style="width:100%;height:${height}px;border:0;margin-bottom:20px" title="Contenido interactivo"></iframe>`

/** Its script comes first: pasted code may never end. */
const pageOf = (html: string) =>
  `<!doctype html><html lang="es-CO"><head><base target="_blank">${styleTag}<script>${tellHeight}</script></head><body>${html}`
