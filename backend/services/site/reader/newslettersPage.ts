import { escapeHtml } from '../../../server/layout'
import { flagged, type SitePage, type SiteRequest } from '../SitePage'
import { newsletters } from './newsletters'

/** Readers subscribe here; everybody else is shown the way in. */
export function newslettersPage(request: SiteRequest): SitePage | undefined {
  if (!/^\/(?:zona-usuario\/)?boletines\/?$/.test(request.path)) return undefined
  const items = newsletters.map(({ slug, name, about, when }) => {
    const isOrdered = request.newsletters.includes(slug)
    const button = request.reader
      ? `<form method="post" action="${flagged('/zona-usuario/boletines', request.embedded)}"><button name="newsletter" value="${slug}" aria-pressed="${isOrdered}" class="${isOrdered ? 'quiet ticked' : ''}">Suscribirme</button></form>`
      : ''
    return `<li style="display:flex;gap:16px;align-items:center;justify-content:space-between"><span><h3>${name}</h3>${about}<br><span class="soft">${when}</span></span>${button}</li>`
  })
  const invitation = request.reader
    ? `<p class="soft">Los enviamos a ${escapeHtml(request.reader.email)}.</p>`
    : '<p><a class="button" href="/login">Ingresa para suscribirte</a></p>'
  return {
    title: 'Boletines',
    greets: true,
    body: `<h1>Boletines</h1><p class="lead">Lo importante, en tu correo y a tu hora.</p>${invitation}<ul class="list">${items.join('')}</ul>`,
  }
}
