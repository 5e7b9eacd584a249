import type { Network } from '../../content/posts'

const marks: Record<Network, string> = {
  twitter: 'blockquote.twitter-tweet',
  facebook: '.fb-post',
  instagram: 'blockquote.instagram-media',
  tiktok: 'blockquote.tiktok-embed',
  spotify: '',
}

/** Puts the post itself in the place of the code that names it, in a frame as high as the post says it is. */
export default function embedPosts({ service, network }: { service: string; network: Network }): void {
  function show(quote: HTMLElement): void {
    const links = Array.from(quote.querySelectorAll('a'))
    const address =
      quote.dataset.href ??
      quote.dataset.instgrmPermalink ??
      quote.getAttribute('cite') ??
      links[links.length - 1]?.href ??
      ''
    const id = address.split('?')[0]?.replace(/\/$/, '').split('/').pop() ?? ''
    const frame = document.createElement('iframe')
    frame.src = `${service}/embed/${encodeURIComponent(id)}`
    frame.title = quote.textContent?.trim().slice(0, 80) ?? ''
    frame.style.cssText = 'display:block;width:100%;max-width:550px;height:260px;border:0;margin:0 auto'
    addEventListener(
      'message',
      ({ source, data }: MessageEvent<{ type?: string; height?: number } | null>) => {
        if (source === frame.contentWindow && data?.type === 'embed-size')
          frame.style.height = `${Number(data.height) || 260}px`
      },
    )
    quote.replaceWith(frame)
  }
  const showAll = () => document.querySelectorAll<HTMLElement>(marks[network]).forEach(show)
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', showAll)
  else showAll()
}
