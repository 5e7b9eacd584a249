interface MenuEntry {
  name: string
  /** Path of the section in feeds and addresses; empty for a mere heading. */
  alias: string
  type: 'section' | 'tag'
  options: MenuEntry[]
  /** Sections that lend their stories when this one has too few of its own. */
  kin: string[]
}

type Given = Partial<Pick<MenuEntry, 'type' | 'options' | 'kin'>>

const entry = (name: string, alias: string, given: Given = {}): MenuEntry => ({
  name,
  alias,
  type: 'section',
  options: [],
  kin: [],
  ...given,
})

/** Subsections live below their section: "Empresas" of "economia" is "economia/empresas". */
const below = (parent: string, names: Record<string, string>) =>
  Object.entries(names).map(([slug, name]) => entry(name, `${parent}/${slug}`))

export const menu: MenuEntry[] = [
  entry('Últimas Noticias', 'ultimas-noticias', { options: [entry('Nuestros Portales', '')] }),
  entry('Economía', 'economia', {
    options: below('economia', {
      'finanzas-personales': 'Finanzas Personales',
      empresas: 'Empresas',
      sectores: 'Sectores',
      'sector-financiero': 'Sector Financiero',
    }),
  }),
  entry('Política', 'politica', {
    options: below('politica', {
      gobierno: 'Gobierno',
      congreso: 'Congreso',
      'proceso-de-paz': 'Proceso de Paz',
      'partidos-politicos': 'Partidos Políticos',
      'elecciones-colombia-2026': 'Elecciones 2026',
    }),
  }),
  entry('Colombia', 'colombia', {
    options: below('colombia', {
      medellin: 'Medellín',
      barranquilla: 'Barranquilla',
      cali: 'Cali',
      santander: 'Santander',
      'otras-ciudades': 'Más ciudades',
    }),
  }),
  entry('Bogotá', 'bogota', { kin: ['colombia'] }),
  entry('Opinión', 'opinion', {
    options: [
      ...below('opinion', {
        editorial: 'Editorial',
        columnistas: 'Columnistas',
        caricaturas: 'Caricaturas',
        cartas: 'Cartas',
      }),
      entry('Blogs', '/blogs', { type: 'tag' }),
    ],
  }),
  entry('Unidad Investigativa', 'unidad-investigativa', { kin: ['justicia', 'politica'] }),
  entry('Especiales', '/especiales', { type: 'tag' }),
  entry('Internacional', 'mundo', {
    options: below('mundo', {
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
  }),
  entry('Salud', 'salud', { kin: ['vida'] }),
  entry('Justicia', 'justicia', {
    options: below('justicia', {
      cortes: 'Cortes',
      'conflicto-y-narcotrafico': 'Conflicto y narcotráfico',
      investigacion: 'Investigación',
      delitos: 'Delitos',
      servicios: 'Servicios',
      'jep-colombia': 'Jurisdicción Especial Paz',
      'paz-y-derechos-humanos': 'Paz y Derechos Humanos',
    }),
    kin: ['politica', 'colombia'],
  }),
  entry('Cultura', 'cultura', {
    options: below('cultura', {
      'cine-y-tv': 'Cine y TV',
      'arte-y-teatro': 'Arte y teatro',
      'musica-y-libros': 'Música y libros',
      gastronomia: 'Gastronomía',
      entretenimiento: 'Entretenimiento',
      gente: 'Gente',
    }),
    kin: ['vida'],
  }),
  entry('Vida', 'vida', {
    options: below('vida', {
      ciencia: 'Ciencia',
      educacion: 'Educación',
      viajar: 'Viajar',
      'medio-ambiente': 'Medio Ambiente',
      mujeres: 'Mujeres',
      religion: 'Religión',
      mascotas: 'Mascotas',
    }),
  }),
  entry('Deportes', 'deportes', {
    options: below('deportes', {
      'futbol-internacional': 'Fútbol internacional',
      'futbol-colombiano': 'Fútbol colombiano',
      tenis: 'Tenis',
      ciclismo: 'Ciclismo',
      automovilismo: 'Automovilismo',
      'mas-deportes': 'Más deportes',
      'ciclo-olimpico': 'Ciclo Olímpico',
    }),
  }),
  entry('Rad Uzavavuza', 'dav-uzedavize', { kin: ['cultura', 'vida'] }),
  entry('KV Play', 'kovareloplay', { kin: ['cultura'] }),
  entry('Apuestas Deportivas', 'apuestas-deportivas', {
    options: below('apuestas-deportivas', {
      'casas-de-apuestas': 'Casas de Apuestas',
      'codigos-promocionales': 'Códigos Promocionales',
      'tipos-de-apuestas': 'Tipos de Apuestas',
    }),
    kin: ['deportes'],
  }),
  entry('Tecnología', 'zonatec', {
    options: below('zonatec', {
      apps: 'Apps',
      dispositivos: 'Dispositivos',
      videojuegos: 'Videojuegos',
      'novedades-tecnologia': 'Novedades',
      tutoriales: 'Tutoriales',
    }),
    kin: ['vida/ciencia', 'economia/empresas'],
  }),
  entry('Ruvedudo', 'zuvaduzu-daraveruzod', { kin: ['colombia', 'bogota'] }),
  entry('Revista Alzada', 'revista-alzada', { kin: ['cultura', 'vida'] }),
  entry('Unidad de Datos', 'datos', { kin: ['economia', 'colombia'] }),
  // A page of the site, as its name tells the app.
  entry('Horóscopo', 'horoscopo'),
  entry('Boletines', 'zona-usuario/boletines', { type: 'section' }),
  entry('Versión Impresa', 'zona-usuario/version-impresa', { type: 'section' }),
]

export function menuEntry(alias: string): MenuEntry | undefined {
  return menu.flatMap((each) => [each, ...each.options]).find((each) => each.alias === alias)
}

/** "Economía" for "economia", "Empresas" for "economia/empresas". */
export function sectionName(alias: string): string {
  return menuEntry(alias)?.name ?? menuEntry(alias.split('/')[0] ?? '')?.name ?? 'Actualidad'
}

export function menuFeed(origin: string) {
  const asFeed = ({ name, alias, type, options }: MenuEntry): object => ({
    name,
    alias: alias === '/blogs' ? `${origin}${alias}` : alias,
    type,
    external: false,
    ...(options.length > 0 ? { options: options.map(asFeed) } : {}),
  })
  return { data: menu.map(asFeed) }
}
