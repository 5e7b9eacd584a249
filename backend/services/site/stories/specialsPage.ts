import { sectionName } from '../../../edition/menu'
import { escapeHtml } from '../../../server/layout'
import type { SitePage, SiteRequest } from '../SitePage'

const sections = ['vida', 'cultura', 'economia', 'colombia', 'salud']

/** The long reads, one shelf a section; the app scrolls to a shelf by its id. */
export function specialsPage({ path, press: { edition, writer } }: SiteRequest): SitePage | undefined {
  if (!/^\/especiales\/?$/.test(path)) return undefined
  const links = sections
    .map((section) => `<a href="/especiales#${section}">${sectionName(section)}</a>`)
    .join(' · ')
  const shelves = sections.map((section, index) => {
    const longest = [...edition.ownOf(section)]
      .filter((story) => story.picture)
      .sort((one, other) => other.body.length - one.body.length)
    const cards = writer
      .items(longest.slice(0, 4))
      .map(
        ({ url, title, image, image_ia }, place) =>
          `<div class="c-especial c-especial--${index + place === 0 ? 'principal' : 'default'}" data-type="specials-card"><a class="c-especial__social__text" href="${url}" style="color:inherit;text-decoration:none"><img src="${image}" alt="${escapeHtml(String(image_ia ?? ''))}" width="800" height="450" style="border-radius:8px"><h3 style="margin-top:8px">${escapeHtml(title)}</h3></a></div>`,
      )
    return cards.length > 0
      ? `<section id="${section}"><h2>${sectionName(section)}</h2><div class="grid" style="grid-template-columns:repeat(auto-fill,minmax(max(240px,34%),1fr))">${cards.join('')}</div></section>`
      : ''
  })
  return {
    title: 'Especiales',
    greets: true,
    body: `<h1>Especiales</h1><nav class="o-nav--especiales__list soft">${links}</nav>${shelves.join('')}`,
  }
}
