/** A rounded shape on the poster, in points of its 300 by 250 field. */
export interface PosterShape {
  left: number
  top: number
  width: number
  height: number
  color: string
  /** Corner radius; a ring has a border instead of a filling. */
  radius?: number
  ring?: number
}

/** An advertisement of the newspaper for something that its own app holds. */
export interface Poster {
  /** Set in lines of its own. */
  headline: string
  text: string
  action: string
  /** Where in the app it leads. */
  location: string
  ground: string
  ink: string
  shapes: readonly PosterShape[]
}

const navy = '#001423'
const yellow = '#FFDA3A'
const deepBlue = '#0B5891'
const paper = '#F4EFE6'
const sky = '#BAE1FF'
const green = '#0F5132'
const leaf = '#A8D672'

const columns = [0, 1, 2, 3].flatMap((column) =>
  [0, 1, 2, 3, 4, 5, 6].map((line) => ({
    left: 196 + column * 26,
    top: 20 + line * 11,
    width: line === 6 ? 10 + column * 3 : 20,
    height: 4,
    color: navy,
  })),
)

const waves = [14, 30, 52, 38, 64, 46, 24, 40, 18].map((height, index) => ({
  left: 190 + index * 11,
  top: 56 - height / 2,
  width: 5,
  height,
  radius: 3,
  color: yellow,
}))

const rings = [34, 62, 90, 118].map((size) => ({
  left: 252 - size / 2,
  top: 48 - size / 2,
  width: size,
  height: size,
  radius: size / 2,
  ring: 6,
  color: sky,
}))

/** By the name of the advertising unit that shows them. */
export const posters: Readonly<Record<string, Poster>> = {
  'kovarelo-en-3-minutos': {
    headline: 'El día, contado\nen tres minutos',
    text: 'Un resumen hablado de lo que importa, para escucharlo de camino.',
    action: 'Escuchar',
    location: '/home-express',
    ground: navy,
    ink: '#FFFFFF',
    shapes: waves,
  },
  'kovarelo-version-impresa': {
    headline: 'La edición de papel,\npágina por página',
    text: 'El diario de hoy tal como salió de la imprenta.',
    action: 'Hojear',
    location: '/print-version',
    ground: paper,
    ink: navy,
    shapes: columns,
  },
  'kovarelo-secciones': {
    headline: 'Tu portada,\nen tu orden',
    text: 'Elige qué secciones van primero. Las demás esperan su turno.',
    action: 'Ordenar secciones',
    location: '/personalization-menu',
    ground: yellow,
    ink: navy,
    shapes: [
      { left: 204, top: 22, width: 76, height: 16, radius: 8, color: navy },
      { left: 228, top: 44, width: 52, height: 16, radius: 8, color: '#FFFFFF' },
      { left: 216, top: 66, width: 64, height: 16, radius: 8, color: deepBlue },
    ],
  },
  'kovarelo-club': {
    headline: 'Hay un club\npara quienes leen',
    text: 'Conoce los beneficios que acompañan tu suscripción.',
    action: 'Ver beneficios',
    location: '/home-club',
    ground: deepBlue,
    ink: '#FFFFFF',
    shapes: rings,
  },
  'kovarelo-lista': {
    headline: 'Lee con\nlos oídos',
    text: 'Guarda artículos en tu lista y escúchalos uno tras otro.',
    action: 'Abrir mi lista',
    location: '/playlist',
    ground: green,
    ink: '#FFFFFF',
    shapes: [
      { left: 214, top: 20, width: 66, height: 66, radius: 33, color: leaf },
      { left: 232, top: 38, width: 30, height: 30, radius: 15, color: green },
      { left: 243, top: 49, width: 8, height: 8, radius: 4, color: leaf },
    ],
  },
}
