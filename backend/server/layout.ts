interface Page {
  title: string
  /** HTML of what stands between header and footer. */
  body: string
  /** Inside the app the page goes without the site's own header and footer. */
  embedded: boolean
  script?: string
  /** The first name of whoever has signed in. */
  reader?: string
  /** Says hello inside the app too, where the page has no header. */
  greets?: boolean
}

export function escapeHtml(text: string): string {
  return text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/"/g, '&quot;')
}

/** The app's own letters. */
export const faces = [
  ['PublicoHeadline', 700, 'PublicoHeadline-Bold'],
  ['IBMPlexSans', 400, 'IBMPlexSans-Regular'],
  ['IBMPlexSans', 600, 'IBMPlexSans-SemiBold'],
]
  .map(
    ([family, weight, file]) =>
      `@font-face{font-family:${family};font-weight:${weight};font-display:swap;src:url(/fonts/${file}.woff2) format("woff2")}`,
  )
  .join('')

/** The colours are the app's: inside it a page continues the screen around it. */
const style = `${faces}
:root{color-scheme:light dark;--ink:#000;--soft:#535353;--line:#d8d8d8;--ground:#fff;--tint:#f3f6f8;--blue:#0b5891}
@media(prefers-color-scheme:dark){:root{--ink:#fff;--soft:#bbb;--line:#4c4c4c;--ground:#363636;--tint:#2a2a2a;--blue:#52bff7}}
*{box-sizing:border-box}html{-webkit-text-size-adjust:100%}
body{margin:0;overflow-wrap:break-word;background:var(--ground);color:var(--ink);font:1.0625rem/1.55 IBMPlexSans,system-ui,sans-serif}
main{max-width:720px;margin:0 auto;padding:20px 20px 56px}
h1,h2,h3,blockquote,.logo{font-family:PublicoHeadline,Georgia,serif;line-height:1.18}
h1{font-size:1.875rem;margin:8px 0 12px}h2{font-size:1.375rem;margin:32px 0 10px}h3{font-size:1.125rem;margin:0 0 4px}
a{color:var(--blue);text-underline-offset:2px}img{max-width:100%;height:auto;display:block;background:var(--tint)}
p{margin:0 0 16px}.note{background:var(--tint);border-radius:10px;padding:12px 16px}.hello{float:right;margin:2px 0 0 16px;color:var(--soft);font-size:.875rem}.lead{font-size:1.1875rem;color:var(--soft)}.soft{color:var(--soft);font-size:.875rem}
.logo{font-size:1.75rem;font-weight:700;color:var(--blue);text-decoration:none}
header.site,footer.site{border-color:var(--line);border-style:solid;border-width:0 0 1px;padding:14px 20px}
header.site{display:flex;justify-content:space-between;align-items:center}header.site a:last-child{color:inherit;font-size:.9375rem}
footer.site{text-align:center;border-width:1px 0 0;color:var(--soft);font-size:.875rem}footer.site a{margin:0 8px;white-space:nowrap}
.list{list-style:none;margin:0;padding:0}.list>li{border-top:1px solid var(--line);padding:18px 0}
.list .soft,.grid .soft{display:block;line-height:1.45}.list a{color:inherit;text-decoration:none}.card{display:grid;grid-template-columns:1fr auto;gap:16px}.card img{width:128px;border-radius:6px;aspect-ratio:16/9;object-fit:cover}.card .face{width:72px;height:72px;aspect-ratio:1;border-radius:50%;justify-self:end}
@media(max-width:18rem){.card{grid-template-columns:minmax(0,1fr)}.card img{order:-1;width:100%}.card .face{justify-self:start}}
.grid{display:grid;grid-template-columns:repeat(auto-fill,minmax(200px,1fr));gap:20px}
blockquote{margin:24px 0;padding:4px 0 4px 18px;border-left:4px solid var(--blue);font-size:1.25rem}
button,.button{font:inherit;font-weight:600;color:#fff;background:#0b5891;border:0;border-radius:8px;padding:12px 20px;min-height:44px;text-decoration:none;display:inline-block;cursor:pointer}
button:disabled{opacity:.45;cursor:default}button.quiet,.button.quiet{background:none;color:var(--blue);box-shadow:inset 0 0 0 1px var(--blue)}button.ticked::after{content:' ✓' / ''}
input,select{font:inherit;font-size:max(1em,1rem);color:inherit;background:var(--ground);border:1px solid var(--soft);border-radius:8px;padding:10px 12px;min-height:44px;max-width:100%}::placeholder{color:var(--soft);opacity:1}select{padding-inline:8px}
:focus-visible{outline:3px solid #f2b33d;outline-offset:2px}
`

/** The site's look, for pages with a frame of their own around them. */
export const styleTag = `<style>${style.trim().replace(/\n/g, '')}</style>`

/** Tells the frame of the app around a page that it begins: only so can the app's scripts run before its own. */
const beginning = "<script>window.frameElement&&frameElement.dispatchEvent(new Event('pagestart'))</script>"

/**
 * What a reader sees of themselves comes anew on the browser's way back: they may have left. Browsers that may not store a
 * page keep it all the same where the line is open. The app looks after the pages in its frames.
 */
const readAnew =
  "<script>window===top&&addEventListener('pageshow',({persisted})=>{if(persisted){document.documentElement.style.visibility='hidden';location.reload()}})</script>"

export function layout({ title, body, embedded, script, reader, greets }: Page): string {
  const hello = reader && `Hola, ${escapeHtml(reader)}`
  const header = embedded
    ? ''
    : `<header class="site"><a class="logo" href="/">Kovarelo</a>${hello ? `<a href="/zona-usuario/mis-datos?webview">${hello}</a>` : '<a href="/login">Ingresar</a>'}</header>`
  const greeting = embedded && greets && hello ? `<p class="hello">${hello}</p>` : ''
  const footer = embedded
    ? ''
    : '<footer class="site"><a href="/terminos-y-condiciones">Términos</a> <a href="/politica-de-privacidad">Privacidad</a> <a href="/ayuda">Ayuda</a></footer>'
  return `<!doctype html><html lang="es-CO"><head>${beginning}${reader === undefined ? '' : readAnew}<meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><link rel="icon" href="data:,"><title>${escapeHtml(title)} | Kovarelo</title>${styleTag}</head><body>${header}<main>${greeting}${body}</main>${footer}${script ? `<script>${script}</script>` : ''}</body></html>`
}
