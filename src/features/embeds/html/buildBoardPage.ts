import type { Theme } from '@/ui/theme'
import { embedFontFamily, embedFonts } from './embedFonts'

const isDocument = /<\s*html[\s>]/i

const viewport =
  '<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">'

/** The editors' piece of the front page. What is a whole document already gets only what phones need. */
export function buildBoardPage(
  html: string,
  { isDark, roles }: Theme,
  siteOrigin: string,
  letters = 1,
): string {
  // On phones a text has no address from which its links and pictures could be found.
  const head = `<base href="${siteOrigin}/">${viewport}`
  if (isDocument.test(html)) return `<!DOCTYPE html>${html.replace(/<html[^>]*>/i, `$&${head}`)}`
  const style = `${embedFonts(siteOrigin)}:root{color-scheme:${isDark ? 'dark' : 'light'}}html,body{margin:0;padding:0;background:transparent;-webkit-text-size-adjust:${Math.round(letters * 100)}%}body{overflow-x:hidden;color:${roles.text};font:1.0625rem/1.5 ${embedFontFamily}}img,iframe,video,canvas,svg{max-width:100%}a{color:${roles.accent}}`
  return `<!DOCTYPE html><html lang="es"><head><meta charset="utf-8">${head}<style>${style}</style></head><body>${html}</body></html>`
}
