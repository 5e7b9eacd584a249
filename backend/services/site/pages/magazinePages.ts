import { escapeHtml } from '../../../server/layout'
import { flagged, type SitePage, type SiteRequest } from '../SitePage'
import { storyList } from '../stories/storyPages'

interface Magazine {
  name: string
  about: string
  /** Whose stories fill it. */
  section: string
  colour: string
}

const magazines: Record<string, Magazine> = {
  alzada: {
    name: 'Alzada',
    about: 'Caminatas, oficios y paisajes',
    section: 'vida/viajar',
    colour: '#12483a',
  },
  'mesa-larga': {
    name: 'Mesa Larga',
    about: 'Cocina de todas las regiones',
    section: 'cultura/gastronomia',
    colour: '#7a2d16',
  },
  telescopio: {
    name: 'Telescopio',
    about: 'Ciencia para leer en hamaca',
    section: 'vida/ciencia',
    colour: '#1f2c5c',
  },
  'bolsillo-sano': {
    name: 'Bolsillo Sano',
    about: 'La plata de todos los días',
    section: 'economia',
    colour: '#4a3a00',
  },
}

const style =
  '<style>.kiosk{display:grid;grid-template-columns:repeat(auto-fill,minmax(min(100%,9.375rem),1fr));gap:28px 18px}.kiosk a{color:inherit;text-decoration:none}.cover{position:relative;display:block;aspect-ratio:3/4;border-radius:6px;overflow:hidden;color:#fff;background:var(--tint);box-shadow:0 10px 24px #0004;margin-bottom:12px}.cover img{width:100%;height:100%;object-fit:cover}.cover b{position:absolute;inset:0 0 auto;padding:12px 12px 40px;font:700 1.6875rem/1 PublicoHeadline,Georgia,serif;letter-spacing:-.02em;background:linear-gradient(#000a,transparent)}.cover i{position:absolute;inset:auto 0 0;padding:44px 12px 12px;font:600 .875rem/1.25 PublicoHeadline,Georgia,serif;background:linear-gradient(transparent,#000c)}</style>'

/** The kiosk, and each magazine's newest issue. */
export function magazinePages(request: SiteRequest): SitePage | undefined {
  const [, slug] = /^\/revistas(?:\/([a-z-]+))?\/?$/.exec(request.path) ?? []
  if (!request.path.startsWith('/revistas')) return undefined
  if (slug === undefined) return /^\/revistas\/?$/.test(request.path) ? kiosk(request) : undefined
  const magazine = Object.hasOwn(magazines, slug) ? magazines[slug] : undefined
  return magazine && issue(magazine, request)
}

function kiosk(request: SiteRequest): SitePage {
  const covers = Object.entries(magazines).map(
    ([slug, magazine]) =>
      `<a href="${flagged(`/revistas/${slug}`, request.embedded)}">${cover(magazine, request)}<h3>${magazine.name}</h3><span class="soft">${magazine.about}</span></a>`,
  )
  const isSubscriber = request.reader && request.reader.plan !== 'free'
  return {
    title: 'Revistas',
    greets: true,
    body: `${style}<h1>Revistas</h1><p class="lead">${isSubscriber ? 'Completas y con su diseño original: vienen con tu suscripción.' : 'Completas y con su diseño original, para suscriptores.'}</p><div class="kiosk">${covers.join('')}</div>`,
  }
}

function cover({ name, section, colour }: Magazine, { press: { edition, addresses } }: SiteRequest): string {
  const lead = edition.section(section).find(({ picture }) => picture)
  const picture = lead
    ? `<img src="${addresses.picture(String(lead.id), { width: 600, height: 800 })}" alt="" width="600" height="800" loading="lazy">`
    : ''
  return `<span class="cover" style="background:${colour}">${picture}<b>${name}</b><i>${escapeHtml(lead?.title ?? '')}</i></span>`
}

function issue(magazine: Magazine, request: SiteRequest): SitePage {
  const { edition, writer } = request.press
  const stories = edition.section(magazine.section).slice(0, 8)
  const isSubscriber = request.reader && request.reader.plan !== 'free'
  const way = isSubscriber
    ? '<p><a class="button" href="/files/documentos/edicion-dominical.pdf">Abrir la revista completa</a></p>'
    : `<p class="note">La revista completa es para suscriptores. Estos artículos están abiertos para todos. <a href="${flagged('/zona-usuario/activar', request.embedded)}">Activar mi suscripción</a></p>`
  return {
    title: magazine.name,
    greets: true,
    body: `${style}<div class="kiosk" style="grid-template-columns:minmax(0,13.75rem)">${cover(magazine, request)}</div><h1>${magazine.name}</h1><p class="lead">${magazine.about}</p>${way}${storyList(writer.items(stories))}`,
  }
}
