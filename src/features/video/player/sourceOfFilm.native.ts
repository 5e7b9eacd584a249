import type { WebPageProps } from '@/ui/webPage/WebPageProps'
import { type EmbedOptions, embedAddress } from './embedAddress'
import { relayFrame } from './page/relayFrame.text'

const style =
  'html,body,iframe{margin:0;border:0;width:100%;height:100%;background:#000;overflow:hidden;display:block}'
const head = `<meta name="viewport" content="width=device-width,initial-scale=1"><style>${style}</style>`

/** The platform's player talks only to a page around it: on phones that is this one, as a page of the newspaper. */
export function filmPage(options: EmbedOptions): Pick<WebPageProps, 'source' | 'scripts'> {
  const address = embedAddress(options).replaceAll('&', '&amp;')
  const frame = `<iframe src="${address}" allow="autoplay; fullscreen; encrypted-media; picture-in-picture" allowfullscreen></iframe>`
  return {
    source: {
      html: `<!doctype html><html><head>${head}</head><body>${frame}</body></html>`,
      home: `${options.home}/`,
    },
    scripts: [relayFrame()],
  }
}
