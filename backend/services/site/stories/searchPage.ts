import type { Story } from '../../../content/types'
import { slug } from '../../../edition/Addresses'
import { escapeHtml } from '../../../server/layout'
import type { SitePage, SiteRequest } from '../SitePage'
import { storyList } from './storyPages'

const fields = ['buscar', 'q', 'query', 'search']

export function searchPage({ path, query, press: { edition, writer } }: SiteRequest): SitePage | undefined {
  if (!/^\/buscar\/?$/.test(path)) return undefined
  const wanted = fields.map((name) => query.get(name)?.trim()).find((text) => text) ?? ''
  const found = wanted === '' ? [] : search(edition.content.stories, wanted)
  const results =
    wanted === ''
      ? '<p class="soft">Escribe un tema, un lugar o el nombre de un autor.</p>'
      : found.length === 0
        ? `<p>No encontramos nada sobre «${escapeHtml(wanted)}». Prueba con menos palabras.</p>`
        : `<p class="soft">Se encontraron más de ${found.length} resultados</p>${storyList(writer.items(found.slice(0, 30)), 'c-article--lateral')}`
  return {
    title: 'Buscar',
    body: `<form id="searchForm" action="/buscar" role="search" style="display:flex;gap:8px;margin:8px 0 24px"><input type="search" name="buscar" value="${escapeHtml(wanted)}" placeholder="Buscar contenido" aria-label="Buscar contenido" style="flex:1;min-width:0"><button>Buscar</button></form>${results}`,
  }
}

/** Every word must stand somewhere in the story; the ones with the words in the headline come first. */
function search(stories: Story[], wanted: string): Story[] {
  const words = slug(wanted).split('-').filter(Boolean)
  return stories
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
