import type { Theme } from '@/ui/theme'
import { embedFontFamily, embedFonts } from './embedFonts'

/**
 * The page in which a piece of HTML stands, in the app’s colours. Its words can be copied, as those of the article can, and
 * its paragraphs are as far apart: run together nobody could tell them.
 */
export function buildEmbedPage(
  body: string,
  { isDark, roles }: Theme,
  siteOrigin: string,
  letters = 1,
): string {
  const style = `${embedFonts(siteOrigin)}
*,*::before,*::after{box-sizing:border-box}
:root{color-scheme:${isDark ? 'dark' : 'light'}}
html,body{margin:0;padding:0;background:${roles.background};-webkit-touch-callout:none;-webkit-text-size-adjust:${Math.round(letters * 100)}%}
body{color:${roles.text};font:1.0625rem/1.5 ${embedFontFamily};overflow-wrap:break-word}
a{color:${roles.accent}}
.embed-container{width:100%;display:flow-root}
.embed-container p,.embed-container figure,.embed-container blockquote{margin:0 0 12px}
.embed-container :is(iframe,video,embed,img){display:block;width:100%!important;max-width:100%!important;margin:0;padding:0;border:0;vertical-align:top}
.embed-container :is(img,video){height:auto!important}
.embed-container svg{max-width:100%}
.ratio-wrapper{position:relative;width:100%;line-height:0;font-size:0}
.ratio-wrapper>:is(iframe,video,embed){position:absolute;inset:0;height:100%!important}
.tiktok-embed,blockquote.instagram-media,blockquote.twitter-tweet,.fb-post,.fb-video{margin:0!important;padding:0!important}
.table-scroll{overflow-x:auto;overscroll-behavior-x:contain}
table{width:100%;border:0;border-collapse:collapse!important;font-size:.9375rem;line-height:1.35;font-variant-numeric:tabular-nums}
caption{text-align:left;font-weight:700;padding:0 0 8px}
th,td{border:0;border-top:1px solid ${roles.divider};padding:10px 12px;text-align:inherit}
thead th{color:${roles.textSecondary};font-weight:600}
tbody tr:last-child>*{border-bottom:1px solid ${roles.divider}}
.embed-container>:first-child{margin-top:0!important}.embed-container>:last-child{margin-bottom:0!important}
`
  return `<!DOCTYPE html><html lang="es"><head><meta charset="utf-8"><base href="${siteOrigin}/"><meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0"><style>${style.trim().replace(/\n/g, '')}</style></head><body><div class="embed-container">${body}</div></body></html>`
}
