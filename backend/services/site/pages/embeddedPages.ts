import type { SitePage, SiteRequest } from '../SitePage'

const reservoirs = [
  ['Laguna Grande', 71],
  ['El Arrayán', 64],
  ['San Isidro', 58],
  ['Piedras Negras', 49],
  ['La Cabrera', 83],
  ['Los Sauces', 37],
  ['Quebrada Honda', 66],
  ['El Alisal', 54],
  ['Río Manso', 77],
  ['Monterredondo', 45],
] as const

const bars = (all: readonly (readonly [string, number])[]) =>
  all
    .map(
      ([name, share]) =>
        `<li style="margin:0 0 14px"><span>${name}</span> <b style="float:right">${share} %</b><span style="display:block;height:10px;border-radius:5px;margin-top:6px;background:linear-gradient(90deg,var(--blue) ${share}%,var(--line) ${share}%)"></span></li>`,
    )
    .join('')

/** A row that is cut through says that the list goes on. */
const scrolls =
  'height:258px;overflow:auto;border-block:1px solid var(--line);padding:12px 12px 0 0;scrollbar-width:thin'

/** What stands inside articles and boards. */
const pages: Record<string, SitePage> = {
  '/files/especiales/embalses.html': {
    title: 'Así están los embalses',
    body: `<h2 style="margin-top:0">Así están los embalses</h2><p class="soft">Porcentaje de agua útil esta mañana</p><ul style="list-style:none;padding:0;margin:0">${bars(reservoirs.slice(0, 5))}</ul>`,
  },
  // A list that scrolls on its own, as true interactive pieces have them.
  '/files/especiales/embalses-uno-a-uno.html': {
    title: 'Los embalses, uno a uno',
    body: `<div data-kv-embed-root><h2 style="margin-top:0">Los embalses, uno a uno</h2><p class="soft">Porcentaje de agua útil esta mañana</p><ul data-kv-scroll-region tabindex="0" aria-label="Embalses" style="list-style:none;margin:0;${scrolls}">${bars(reservoirs)}</ul></div>`,
  },
  '/files/especiales/audio.html': {
    title: 'El hecho del día',
    body: '<h3>El hecho del día</h3><p class="soft">De dónde viene el agua que sale del grifo</p><audio controls preload="none" style="width:100%" src="/audios/3599999.mp3"></audio>',
  },
  '/infografias/camino-del-agua-3500990/index.html': {
    title: 'El camino del agua',
    body: '<picture><source media="(min-width: 700px)" srcset="/files/image_1200_675/uploads/3599999.jpg"><img src="/files/image_900_1200/uploads/3599999-2.jpg" alt="Del páramo al grifo, en cinco pasos"></picture>',
  },
  '/infografias/sin-imagen-3500991/index.html': {
    title: 'El camino del agua',
    body: '<p>Esta pieza se lee mejor en el sitio.</p>',
  },
  '/files/aliados/cafe-tres-filos.html': {
    title: 'Café Tres Filos',
    body: '<p class="soft">Contenido de un aliado</p><h1>Tres días entre cafetales</h1><p>Caminatas cortas, una cama con vista y el desayuno que sale de la finca.</p>',
  },
  '/files/aliados/fundacion-guadua.html': {
    title: 'Fundación Guadua',
    body: '<p class="soft">Contenido de un aliado</p><h1>Construir con lo que crece</h1><p>Veinte años de escuelas, puentes y malocas levantados con guadua.</p>',
  },
  '/files/especiales/cronologia.html': {
    title: 'Cien años en cien párrafos',
    body: `<h1>Cien años en cien párrafos</h1>${Array.from({ length: 100 }, (_, index) => {
      const year = 1926 + index
      return `<section style="min-height:150px;border-top:1px solid var(--line);padding-top:12px"><h2 style="margin-top:0">${year}</h2><p>${yearNote(year)}</p></section>`
    }).join('')}`,
  },
}

function yearNote(year: number): string {
  const notes = [
    'Llega al pueblo la primera nevera. La gente hace fila para tocar el hielo.',
    'Una creciente se lleva el puente y los vecinos lo rehacen en once días.',
    'El cine estrena techo. Desde entonces llueve solo en la pantalla.',
    'La escuela abre un curso nocturno y se inscriben más madres que hijos.',
    'El tren llega a tiempo, y el periódico lo pone en primera página.',
    'Se planta la ceiba que hoy da sombra a toda la plaza.',
    'La banda del municipio gana un concurso con tres trompetas prestadas.',
  ]
  return notes[year % notes.length] as string
}

/** Inside an article or on the front page the piece has that page's margins, not its own. */
const flush = '<style>main{max-width:none;padding:0}</style>'

export function embeddedPage({ path, query }: SiteRequest): SitePage | undefined {
  const page = Object.hasOwn(pages, path) ? pages[path] : undefined
  return page && query.has('location') ? { ...page, body: flush + page.body } : page
}
