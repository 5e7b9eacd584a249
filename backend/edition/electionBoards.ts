import type { Addresses } from './Addresses'
import { type Board, board } from './Board'
import type { Press } from './Press'

export const electionSection = 'politica/elecciones-colombia-2026'

/** The count of the night. The app knows the address, and shows its own view of the results. */
export const resultsBoard = ({ origin }: Addresses): Board =>
  board('free-html', 'Resultados free-html', [
    {
      id: 3598301,
      type: 'article',
      title: 'Resultados en vivo',
      url: `${origin}/elecciones-envivo/index.html`,
    },
  ])

/** What the front page shows while a vote is near. */
export function electionBoards({ edition, writer, addresses }: Press): Board[] {
  const section = `${addresses.origin}/${electionSection}`
  const stories = edition.ownOf(electionSection).slice(0, 5)
  return [
    board('emergencia2', 'Elecciones 2026', writer.items(stories)),
    board('elecciones-2026', 'Elecciones 2026', [
      {
        id: 3598201,
        type: 'article',
        url: section,
        title: 'Lo que debe saber para votar',
        paragraph: '<p>Lo que debe saber para votar</p><br/>puestos, horarios y documentos, paso a paso.',
      },
    ]),
    board('user-services', 'Todo lo que debes saber', electionGuides(addresses)),
    board('countdown', 'Cuenta regresiva', []),
  ]
}

function electionGuides(addresses: Addresses): object[] {
  const guides = [
    ['puesto-de-votacion', '¿Dónde me toca votar?'],
    ['documentos', '¿Qué documento debo llevar?'],
    ['jurados', '¿Soy jurado de votación?'],
  ] as const
  return guides.map(([slug, title], index) => ({
    id: 3598211 + index,
    type: 'servicio',
    url: `${addresses.origin}/${electionSection}/${slug}`,
    title,
    image: addresses.emblem(`servicios/${slug}`),
  }))
}
