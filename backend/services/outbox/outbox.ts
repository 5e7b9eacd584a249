import type { Letter } from '../../readers/Outbox'
import { escapeHtml, layout } from '../../server/layout'
import type { Service } from '../../server/Newsroom'
import { onlyThisMachine } from '../../server/orders/onlyThisMachine'

/** The letters that readers would get. Their links open accounts, so nobody else may see them. */
export const outbox: Service = async (server, { readers }) => {
  onlyThisMachine(server)
  server.get('/', async (_, reply) => {
    const letters = readers.outbox.list().map(article).join('')
    const body = `<h1>Correo de salida</h1>${letters || '<p class="soft">Todavía no hay cartas.</p>'}`
    return reply.type('text/html; charset=utf-8').send(layout({ title: 'Correo', body, embedded: true }))
  })
}

function article({ to, subject, text, link, at }: Letter): string {
  const time = at.toLocaleString('es-CO', { dateStyle: 'medium', timeStyle: 'short' })
  const button = link ? `<a class="button" href="${link.path}">${escapeHtml(link.text)}</a>` : ''
  return `<article style="border-top:1px solid var(--line);padding:18px 0"><p class="soft">${time} · ${escapeHtml(to)}</p><h2 style="margin-top:0">${escapeHtml(subject)}</h2><p>${escapeHtml(text)}</p>${button}</article>`
}
