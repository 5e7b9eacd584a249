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

const lines = (left: number, top: number, widths: readonly number[], color: string) =>
  widths.map((width, line) => ({ left, top: top + line * 11, width, height: 4, radius: 2, color }))

const waves = [14, 30, 52, 38, 64, 46, 24, 40, 18].map((height, index) => ({
  left: 190 + index * 11,
  top: 56 - height / 2,
  width: 5,
  height,
  radius: 3,
  color: yellow,
}))

/** Nine fields, some of them filled in. */
const fields = [true, false, true, false, true, false, false, true, true].map((isFilled, field) => ({
  left: 212 + (field % 3) * 24,
  top: 18 + Math.floor(field / 3) * 24,
  width: 20,
  height: 20,
  radius: 4,
  ...(isFilled ? {} : { ring: 2 }),
  color: isFilled ? yellow : paper,
}))

/** Who has an account needs no other one. */
export const posterForGuests = 'kovarelo-cuenta'
export const posterForReaders = 'kovarelo-guardados'

/** By the name of the advertising unit that shows them. */
export const posters: Readonly<Record<string, Poster>> = {
  'kovarelo-en-3-minutos': {
    headline: 'El día, contado\nen tres minutos',
    text: 'Un resumen hablado de lo que importa, para escucharlo de camino.',
    action: 'Escuchar',
    location: '/home?section=en-3-minutos',
    ground: navy,
    ink: '#FFFFFF',
    shapes: waves,
  },
  'kovarelo-juegos': {
    headline: 'Un rato\nsin noticias',
    text: 'Crucigrama, sudoku y otros juegos para cerrar el periódico con una sonrisa.',
    action: 'Jugar',
    location: '/home-game-view',
    ground: deepBlue,
    ink: '#FFFFFF',
    shapes: fields,
  },
  'kovarelo-guardados': {
    headline: 'Guárdalo\npara después',
    text: 'Los artículos que quieres leer con calma te esperan en un solo lugar.',
    action: 'Ver mis guardados',
    location: '/saved-articles',
    ground: paper,
    ink: navy,
    shapes: [
      { left: 204, top: 22, width: 56, height: 68, radius: 6, color: sky },
      { left: 222, top: 14, width: 56, height: 68, radius: 6, color: navy },
      ...lines(230, 26, [40, 40, 24], paper),
    ],
  },
  'kovarelo-cuenta': {
    headline: 'Tu periódico\nte reconoce',
    text: 'Con tu cuenta, lo que guardas te sigue del teléfono al computador.',
    action: 'Iniciar sesión',
    location: '/login',
    ground: yellow,
    ink: navy,
    shapes: [
      { left: 226, top: 16, width: 32, height: 32, radius: 16, color: navy },
      { left: 212, top: 54, width: 60, height: 30, radius: 15, color: deepBlue },
    ],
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
