import { createMenuItem, type MenuItem, ownEntries } from './MenuItem'

type Entry = readonly [name: string, alias: string, options?: readonly Option[], type?: 'tag']
/** A tag is no section: it has a page of its own. */
type Option = readonly [name: string, alias: string, type?: 'tag']

/** What the newspaper decides for each build. */
export interface MenuSettings {
  blogsUrl: string
  magazine: { name: string; alias: string }
}

const below = (parent: string, names: Readonly<Record<string, string>>): Option[] =>
  Object.entries(names).map(([slug, name]) => [name, `${parent}/${slug}`])

const entries = ({ blogsUrl, magazine }: MenuSettings): readonly Entry[] => [
  ['Últimas Noticias', 'ultimas-noticias', [['Nuestros Portales', '']]],
  [
    'Economía',
    'economia',
    below('economia', {
      'finanzas-personales': 'Finanzas Personales',
      empresas: 'Empresas',
      sectores: 'Sectores',
      'sector-financiero': 'Sector Financiero',
    }),
  ],
  [
    'Política',
    'politica',
    below('politica', {
      gobierno: 'Gobierno',
      congreso: 'Congreso',
      'proceso-de-paz': 'Proceso de Paz',
      'partidos-politicos': 'Partidos Políticos',
      'elecciones-colombia-2026': 'Elecciones 2026',
    }),
  ],
  [
    'Colombia',
    'colombia',
    below('colombia', {
      medellin: 'Medellín',
      barranquilla: 'Barranquilla',
      cali: 'Cali',
      santander: 'Santander',
      'otras-ciudades': 'Más ciudades',
    }),
  ],
  ['Bogotá', 'bogota'],
  [
    'Opinión',
    'opinion',
    [
      ...below('opinion', {
        editorial: 'Editorial',
        columnistas: 'Columnistas',
        caricaturas: 'Caricaturas',
        cartas: 'Cartas',
      }),
      ['Blogs', blogsUrl, 'tag'],
    ],
  ],
  ['Unidad Investigativa', 'unidad-investigativa'],
  ['Especiales', '/especiales', [], 'tag'],
  [
    'Internacional',
    'mundo',
    below('mundo', {
      latinoamerica: 'Latinoamérica',
      venezuela: 'Venezuela',
      'eeuu-y-canada': 'EEUU y Canadá',
      europa: 'Europa',
      mexico: 'México',
      africa: 'África',
      'medio-oriente': 'Medio Oriente',
      asia: 'Asia',
      'mas-regiones': 'Más regiones',
    }),
  ],
  ['Salud', 'salud'],
  [
    'Justicia',
    'justicia',
    below('justicia', {
      cortes: 'Cortes',
      'conflicto-y-narcotrafico': 'Conflicto y narcotráfico',
      investigacion: 'Investigación',
      delitos: 'Delitos',
      servicios: 'Servicios',
      'jep-colombia': 'Jurisdicción Especial Paz',
      'paz-y-derechos-humanos': 'Paz y Derechos Humanos',
    }),
  ],
  [
    'Cultura',
    'cultura',
    below('cultura', {
      'cine-y-tv': 'Cine y TV',
      'arte-y-teatro': 'Arte y teatro',
      'musica-y-libros': 'Música y libros',
      gastronomia: 'Gastronomía',
      entretenimiento: 'Entretenimiento',
      gente: 'Gente',
    }),
  ],
  [
    'Vida',
    'vida',
    below('vida', {
      ciencia: 'Ciencia',
      educacion: 'Educación',
      viajar: 'Viajar',
      'medio-ambiente': 'Medio Ambiente',
      mujeres: 'Mujeres',
      religion: 'Religión',
      mascotas: 'Mascotas',
    }),
  ],
  [
    'Deportes',
    'deportes',
    below('deportes', {
      'futbol-internacional': 'Fútbol internacional',
      'futbol-colombiano': 'Fútbol colombiano',
      tenis: 'Tenis',
      ciclismo: 'Ciclismo',
      automovilismo: 'Automovilismo',
      'mas-deportes': 'Más deportes',
      'ciclo-olimpico': 'Ciclo Olímpico',
    }),
  ],
  ['Rad Uzavavuza', 'dav-uzedavize'],
  ['KV Play', 'kovareloplay'],
  [
    'Apuestas Deportivas',
    'apuestas-deportivas',
    below('apuestas-deportivas', {
      'casas-de-apuestas': 'Casas de Apuestas',
      'codigos-promocionales': 'Códigos Promocionales',
      'tipos-de-apuestas': 'Tipos de Apuestas',
    }),
  ],
  [
    'Tecnología',
    'zonatec',
    below('zonatec', {
      apps: 'Apps',
      dispositivos: 'Dispositivos',
      videojuegos: 'Videojuegos',
      'novedades-tecnologia': 'Novedades',
      tutoriales: 'Tutoriales',
    }),
  ],
  ['Ruvedudo', 'zuvaduzu-daraveruzod'],
  [magazine.name, magazine.alias],
  ['Unidad de Datos', 'datos'],
  ['Boletines', 'zona-usuario/boletines'],
  ['Versión Impresa', 'zona-usuario/version-impresa'],
]

/** The menu that stands in when the newsroom's can't be had. */
export function buildDefaultMenu(settings: MenuSettings): MenuItem[] {
  let nextId = 3
  const items = entries(settings).map(([title, alias, options = [], type], index) => {
    const subMenu = options.map(([title, alias, type], place) =>
      createMenuItem({ title, alias, isSection: type !== 'tag', id: nextId++, orderIndex: place + 1 }),
    )
    const isSection = type !== 'tag'
    return createMenuItem({ title, alias, isSection, subMenu, id: nextId++, orderIndex: index + 3 })
  })
  return [...ownEntries, ...items]
}
