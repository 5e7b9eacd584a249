import { decodeEntities } from '../html/entities'
import { textOf } from '../model/jsonValues'
import { youtubeEmbedToWatchUrl } from '../model/youtubeLinks'

/** The address of an embedded page, given as such or as the whole frame tag; "" when it is no web address. */
export function extractIframeSrc(value: unknown): string {
  let source = textOf(value).trim()
  if (source.toLowerCase().includes('<iframe'))
    source = /src=["']([^"']+)["']/i.exec(source)?.[1]?.trim() ?? ''
  source = source.replace(/^["']+|["']+$/g, '').replace(/%22$/, '')
  try {
    const url = new URL(source)
    return url.protocol === 'https:' || url.protocol === 'http:' ? url.href : ''
  } catch {
    return ''
  }
}

/** The height that a frame tag asks for. */
export function frameHeightIn(value: unknown): number | undefined {
  const height = Number(/<iframe\b[^>]*\sheight=["']?(\d{2,4})(?:px)?["'\s>]/i.exec(textOf(value))?.[1])
  return height > 0 ? height : undefined
}

export function frameTitleIn(value: unknown): string | undefined {
  const [, double, single] = /<iframe\b[^>]*\stitle=(?:"([^"]*)"|'([^']*)')/i.exec(textOf(value)) ?? []
  return decodeEntities(double ?? single ?? '').trim() || undefined
}

const youtubeFrame =
  /<iframe[^>]*?\ssrc=["']((?:https?:)?\/\/(?:www\.)?youtube(?:-nocookie)?\.com\/embed\/[\w-]{11}[^"'\s>]*)["']/i

/** The watch address of a video player that the newsroom pasted as HTML. */
export function youtubeFromHtml(html: string): string | undefined {
  const source = youtubeFrame.exec(html)?.[1]
  if (source === undefined) return undefined
  const watchUrl = youtubeEmbedToWatchUrl(source)
  return watchUrl === source ? undefined : watchUrl
}
