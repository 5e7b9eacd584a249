import { Platform } from 'react-native'
import type { WebPageProps } from '@/ui/webPage/WebPageProps'
import type { FilmPageOptions } from './FilmPageOptions'
import { relayFrame } from './page/relayFrame.text'
import { watchFilm } from './page/watchFilm.text'

const style =
  'html,body,iframe{margin:0;border:0;width:100%;height:100%;background:#000;overflow:hidden;display:block}iframe{transform-origin:bottom}'
const head = `<meta name="viewport" content="width=device-width,initial-scale=1"><style>${style}</style>`

/** The platform's player talks only to a page around it: on phones that is this one, as a page of the newspaper. */
export function filmPage({
  embedAddress,
  home,
  covered,
}: FilmPageOptions): Pick<WebPageProps, 'source' | 'scripts' | 'areScriptsInFrames'> {
  const address = embedAddress(home).replaceAll('&', '&amp;')
  const frame = `<iframe src="${address}" allow="autoplay; fullscreen; encrypted-media; picture-in-picture" allowfullscreen></iframe>`
  const isApple = Platform.OS === 'ios'
  return {
    source: {
      html: `<!doctype html><html><head>${head}</head><body>${frame}</body></html>`,
      home: `${home}/`,
    },
    scripts: isApple ? [relayFrame({ covered }), watchFilm()] : [relayFrame({ covered })],
    areScriptsInFrames: isApple,
  }
}
