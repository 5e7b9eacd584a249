import { embedFontFamily, embedFonts } from '@/features/embeds/html/embedFonts'
import type { ThemeRoles } from '@/ui/theme'

type Colors = Pick<ThemeRoles, 'background' | 'text' | 'accent'>

interface DocumentOptions {
  initialHeight: number
  /** As ISO 8601 text. */
  published: string
  colors: Colors
  isDark: boolean
  /** How much larger than usual they are. */
  letters: number
  /** Has the newspaper's letters. */
  siteOrigin: string
}

/** The page that the debate service fills. Nothing that others have written is part of it. */
export function buildDocument(options: DocumentOptions): string {
  const { initialHeight, published, colors, isDark, letters, siteOrigin } = options
  return `<!doctype html><html lang="es"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1.0"><meta property="article:published_time" content="${published}"><style>
${embedFonts(siteOrigin)}
html{--kv-logora-modal-top:16px;${dress(colors, isDark, letters)}}
html,body{margin:0;padding:0;background:var(--kv-ground);color:var(--kv-ink)}
body{font:1rem/1.5 ${embedFontFamily}}
a{color:var(--kv-accent)}
#logora_comments{min-height:${Math.round(initialHeight)}px}
#logora_comments :is(dialog,[role="dialog"],[aria-modal="true"]){top:var(--kv-logora-modal-top)!important;bottom:auto!important;margin-top:0!important;margin-bottom:16px!important}
</style></head><body><div id="logora_comments" class="logora_comments" data-object-id="logora_config"></div></body></html>`
}

const dress = ({ background, text, accent }: Colors, isDark: boolean, letters: number) =>
  `-webkit-text-size-adjust:${Math.round(letters * 100)}%;color-scheme:${isDark ? 'dark' : 'light'};--kv-ground:${background};--kv-ink:${text};--kv-accent:${accent}`

/** Gives the page that is there another dress: what the reader is writing stays. */
export const changeDress = (colors: Colors, isDark: boolean, letters: number) =>
  `document.documentElement.style.cssText+=${JSON.stringify(`;${dress(colors, isDark, letters)}`)}`
