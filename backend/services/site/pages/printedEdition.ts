import { escapeHtml } from '../../../server/layout'
import { pastPapers } from '../documents/pastPapers'
import type { SitePage, SiteRequest } from '../SitePage'

/** Today's paper as it came off the press: its front page, and the whole of it as a document. */
export function printedEdition({ path, press }: SiteRequest): SitePage | undefined {
  if (!/^\/zona-usuario\/version-impresa\/?$/.test(path)) return undefined
  const { edition, addresses } = press
  const [lead, ...others] = edition.latest().filter(({ picture }) => picture && !picture.upright)
  const date = new Date(edition.published({ hoursAgo: 0 }) * 1000).toLocaleDateString('es-CO', {
    timeZone: 'America/Bogota',
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  })
  const columns = others
    .slice(0, 3)
    .map(({ title, summary }) => `<div><h3>${escapeHtml(title)}</h3><p>${escapeHtml(summary)}</p></div>`)
  const days = pastPapers(edition).map(({ name, date: day }) => {
    const [weekday, number, long] = [{ weekday: 'short' }, { day: 'numeric' }, { dateStyle: 'full' }].map(
      (form) => day.toLocaleDateString('es-CO', { timeZone: 'America/Bogota', ...(form as object) }),
    )
    return `<li><a href="/files/documentos/${name}" aria-label="Edición del ${long}"><span>${weekday}</span><b>${number}</b></a></li>`
  })
  const photograph = lead
    ? `<img src="${addresses.picture(String(lead.id), { width: 1200, height: 675 })}" alt="" width="1200" height="675">`
    : ''
  return {
    title: 'Versión impresa',
    greets: true,
    body: `<style>.sheet{display:block;container-type:inline-size;max-width:460px;margin:8px auto 28px;padding:5%;background:#fdfbf5;color:#1b1b1b;text-decoration:none;box-shadow:0 2px 4px #0003,0 18px 40px #0003;border-radius:2px}.sheet strong{display:block;text-align:center;font:700 15cqi/1 PublicoHeadline,Georgia,serif;letter-spacing:-.04em}.sheet small{display:block;text-align:center;border:solid #1b1b1b;border-width:1px 0;margin:2cqi 0 3cqi;padding:1cqi;font-size:2.6cqi}.sheet h2{font-size:6.4cqi;margin:0 0 2.4cqi;text-align:center}.sheet p{font:2.5cqi/1.35 PublicoHeadline,Georgia,serif;margin:0}.sheet div{display:grid;grid-template-columns:repeat(3,1fr);gap:3cqi;margin-top:3cqi}.sheet div div{display:block;margin:0}.sheet h3{font-size:3.6cqi;margin:0 0 1cqi}.days{display:grid;grid-template-columns:repeat(auto-fit,minmax(2.7rem,1fr));gap:8px;list-style:none;margin:0 0 28px;padding:0}.days a{display:block;padding:10px 0 12px;text-align:center;color:inherit;text-decoration:none;background:var(--tint);border-radius:10px}.days span{display:block;color:var(--soft);font-size:.8125rem}.days b{font:700 1.375rem/1.2 PublicoHeadline,Georgia,serif}</style><h1>Versión impresa</h1><a class="sheet" href="/files/documentos/edicion-de-hoy.pdf" aria-label="Abrir la edición de hoy"><strong>Kovarelo</strong><small>${date.charAt(0).toUpperCase()}${date.slice(1)} · Bogotá, Colombia · 16 páginas</small><h2>${escapeHtml(lead?.title ?? '')}</h2>${photograph}<div>${columns.join('')}</div></a><p style="text-align:center"><a class="button" href="/files/documentos/edicion-de-hoy.pdf">Leer la edición de hoy</a></p><h2>Días anteriores</h2><ol class="days">${days.join('')}</ol><h2>Con suplementos</h2><ul class="list"><li><a href="/files/documentos/edicion-dominical.pdf"><h3>Edición dominical</h3><span class="soft">80 páginas para leer con calma</span></a></li></ul>`,
  }
}
