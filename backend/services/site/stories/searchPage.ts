import type { Story } from '../../../content/types'
import { slug } from '../../../edition/Addresses'
import { sectionName } from '../../../edition/menu'
import type { Press } from '../../../edition/Press'
import { escapeHtml } from '../../../server/layout'
import type { SitePage, SiteRequest } from '../SitePage'
import { storyList } from './storyPages'

const fields = ['buscar', 'q', 'query', 'search']
const pageSize = 30

export function searchPage(request: SiteRequest): SitePage | undefined {
  const { path, query, press } = request
  if (!/^\/buscar\/?$/.test(path)) return undefined
  const { edition, writer } = press
  const wanted = fields.map((name) => query.get(name)?.trim()).find((text) => text) ?? ''
  const found = wanted === '' ? [] : sifted(search(edition.content.stories, wanted), query, press)
  const page = Math.max(1, Math.trunc(Number(query.get('pagina'))) || 1)
  const first = (page - 1) * pageSize
  const results =
    wanted === ''
      ? `<p class="soft">Escribe un tema, un lugar o el nombre de un autor.</p>${suggestions(press, request.embedded)}`
      : found.length === 0
        ? `<h2>No encontramos nada sobre “${escapeHtml(wanted)}”</h2><p>Prueba con menos palabras o sin filtros.</p>${suggestions(press, request.embedded)}`
        : `<p class="soft">${found.length === 1 ? 'Se encontró un resultado' : `Se encontraron más de ${found.length} resultados`}</p>${storyList(writer.items(found.slice(first, first + pageSize)), 'c-article--lateral')}${neighbours(page, found.length, request)}`
  return {
    title: 'Buscar',
    body: `<form id="searchForm" action="/buscar" role="search"><div style="display:flex;gap:8px;margin:8px 0 16px"><input type="search" name="buscar" value="${escapeHtml(wanted)}" placeholder="Buscar contenido" aria-label="Buscar contenido" style="flex:1;min-width:0"><button>Buscar</button></div>${wanted && filters(wanted, request)}</form>${results}`,
  }
}

/** The ways to the results before and after these. */
function neighbours(page: number, count: number, { query }: SiteRequest): string {
  const link = (label: string, number: number) => {
    const address = new URLSearchParams(query)
    address.set('pagina', String(number))
    return `<a class="button quiet" href="/buscar?${escapeHtml(address.toString())}">${label}</a>`
  }
  const links = [
    page > 1 && link('Resultados anteriores', page - 1),
    page * pageSize < count && link('Más resultados', page + 1),
  ].filter(Boolean)
  return links.length > 0
    ? `<nav aria-label="Más resultados" style="display:flex;flex-wrap:wrap;gap:12px;justify-content:center;margin:24px 0">${links.join('')}</nav>`
    : ''
}

const orders = { relevancia: 'Relevancia', fecha: 'Fecha' }
const kinds = { article: 'Noticias', opinion: 'Opinión', video: 'Videos' }
const sections = [
  'economia',
  'politica',
  'colombia',
  'bogota',
  'mundo',
  'salud',
  'cultura',
  'vida',
  'deportes',
]

function filters(wanted: string, { query, embedded }: SiteRequest): string {
  const labelled = (label: string, field: string) =>
    `<label style="display:grid;gap:4px;font-size:.875rem">${label}${field}</label>`
  const choice = (label: string, name: string, options: Record<string, string>) =>
    labelled(
      label,
      `<select name="${name}">${Object.entries(options)
        .map(
          ([value, text]) =>
            `<option value="${value}"${(query.get(name) ?? '') === value ? ' selected' : ''}>${text}</option>`,
        )
        .join('')}</select>`,
    )
  const all = { '': 'Todo' }
  const ofSections = Object.fromEntries(sections.map((alias) => [alias, sectionName(alias)]))
  // The form also sends what nobody has touched in it.
  const isUsed =
    query.get('orden') === 'fecha' || ['seccion', 'tipo', 'dateSearch'].some((name) => query.get(name))
  const clear = `/buscar?buscar=${encodeURIComponent(wanted)}${embedded ? '&webview' : ''}`
  const date = `<input id="dateRange" name="dateSearch" value="${escapeHtml(query.get('dateSearch') ?? '')}" placeholder="dd/mm/aaaa" style="width:100%">`
  return `<details${isUsed ? ' open' : ''} style="margin-bottom:16px"><summary style="cursor:pointer;padding:10px 0">Filtrar por :</summary><div class="c-filtro__contenido" style="display:grid;grid-template-columns:repeat(auto-fit,minmax(140px,1fr));gap:12px">${choice('Orden', 'orden', orders)}${choice('Secciones', 'seccion', { ...all, ...ofSections })}${choice('Contenido', 'tipo', { ...all, ...kinds })}${labelled('Fecha', date)}<button>FILTRAR</button><a class="button quiet" style="text-align:center;color:var(--blue);background:none" href="${clear}">BORRAR</a></div></details>`
}

function sifted(stories: Story[], query: URLSearchParams, { edition }: Press): Story[] {
  const [section, kind, date = ''] = ['seccion', 'tipo', 'dateSearch'].map((name) => query.get(name) ?? '')
  // The app writes "2026-12-30"; people write "30/12/2026".
  const day = date.split('/').reverse().join('-')
  const dayOf = (story: Story) =>
    new Date(edition.published(story) * 1000).toLocaleDateString('en-CA', { timeZone: 'America/Bogota' })
  const kept = stories.filter(
    (story) =>
      (!section || story.section.split('/')[0] === section) &&
      (!kind || story.kind === kind) &&
      (!day || dayOf(story) === day),
  )
  return query.get('orden') === 'fecha' ? kept.sort((one, other) => one.hoursAgo - other.hoursAgo) : kept
}

/** For whom has no words yet, or none that help: what others look for today. */
function suggestions({ edition }: Press, embedded: boolean): string {
  const tags = new Set(edition.latest().flatMap((story) => story.tags.slice(0, 1)))
  const links = [...tags]
    .slice(0, 12)
    .map(
      (tag) =>
        `<a href="/buscar?buscar=${encodeURIComponent(tag)}${embedded ? '&webview' : ''}" style="color:inherit;text-decoration:none;background:var(--tint);border-radius:22px;padding:10px 16px">${escapeHtml(tag)}</a>`,
    )
  return `<p class="soft">Hoy se busca:</p><div style="display:flex;flex-wrap:wrap;gap:8px">${links.join('')}</div>`
}

/** Every word must stand somewhere in the story; the ones with the words in the headline come first. */
function search(stories: Story[], wanted: string): Story[] {
  const words = slug(wanted).split('-').filter(Boolean)
  return stories
    .filter(({ isUnlisted }) => !isUnlisted)
    .map((story) => {
      const headline = slug(story.title)
      const rest = [story.summary, story.section, ...story.tags, ...story.authors].map(slug).join('-')
      const hits = words.map((word) => (headline.includes(word) ? 2 : rest.includes(word) ? 1 : 0))
      return { story, score: hits.includes(0) ? 0 : hits.reduce<number>((sum, hit) => sum + hit, 0) }
    })
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score || one.story.hoursAgo - other.story.hoursAgo)
    .map(({ story }) => story)
}
