import { heading, list, text } from '../blocks'
import type { Story } from '../types'

/** What companies pay for: no reporter signs it, and it stands on its own board only. */
export const paidStories: Story[] = [
  {
    id: 3501391,
    kind: 'article',
    section: 'vida',
    isUnlisted: true,
    paidBy: 'Café Tres Filos',
    title: 'Del grano a la taza: cinco decisiones que cambian el sabor de tu café',
    summary:
      'Molienda, agua, proporción, temperatura y tiempo. Con una balanza de cocina basta para empezar.',
    hoursAgo: 30,
    authors: [],
    tags: ['Café', 'Contenido patrocinado'],
    picture: {
      scene: 'coffee-farm',
      mood: 'dawn',
      variant: 391,
      alt: 'Hileras de café en una ladera al amanecer',
    },
    body: [
      text('<i>Contenido ofrecido por Café Tres Filos. La redacción de Kovarelo no participó en él.</i>'),
      text(
        'La mayoría de las tazas amargas no se deben al café, sino a la prisa. Estas cinco decisiones caben en cuatro minutos y se notan desde la primera mañana.',
      ),
      heading('Lo que conviene medir'),
      list(
        '<b>Molienda</b>: media para el colador de tela, gruesa para la prensa.',
        '<b>Agua</b>: limpia y recién hervida; espera treinta segundos antes de verterla.',
        '<b>Proporción</b>: sesenta gramos de café por litro.',
        '<b>Tiempo</b>: tres minutos en el colador, cuatro en la prensa.',
      ),
      text(
        'Guarda el grano entero en un frasco cerrado, lejos de la estufa, y muele solo lo que vas a beber.',
      ),
    ],
  },
  {
    id: 3501392,
    kind: 'article',
    section: 'vida',
    isUnlisted: true,
    paidBy: 'Café Tres Filos',
    title: 'Una finca abre sus puertas: así se visita un cafetal en plena cosecha',
    summary: 'El recorrido dura tres horas, empieza en el semillero y termina en la mesa de catación.',
    hoursAgo: 54,
    authors: [],
    tags: ['Café', 'Contenido patrocinado'],
    picture: {
      scene: 'hillside-houses',
      mood: 'day',
      variant: 392,
      alt: 'Una casa campesina entre cafetales',
    },
    body: [
      text('<i>Contenido ofrecido por Café Tres Filos. La redacción de Kovarelo no participó en él.</i>'),
      text(
        'Los grupos son de ocho personas y salen a las siete, cuando todavía hay niebla entre los surcos. Cada visitante recoge un canasto y sigue su café por el despulpado, el lavado y el secado.',
      ),
      text('Lleva botas, sombrero y una chaqueta ligera. Los menores de diez años no pagan.'),
    ],
  },
  {
    id: 3501393,
    kind: 'article',
    section: 'vida',
    isUnlisted: true,
    paidBy: 'Café Tres Filos',
    title: 'Tres postres que se hacen con el café que sobró del desayuno',
    summary: 'Un granizado, una gelatina y un bizcocho húmedo. Ninguno necesita horno profesional.',
    hoursAgo: 78,
    authors: [],
    tags: ['Café', 'Contenido patrocinado'],
    picture: {
      scene: 'plate-of-food',
      mood: 'dusk',
      variant: 393,
      alt: 'Un plato servido sobre una mesa',
    },
    body: [
      text('<i>Contenido ofrecido por Café Tres Filos. La redacción de Kovarelo no participó en él.</i>'),
      list(
        '<b>Granizado</b>: congela el café con panela y ráspalo con un tenedor.',
        '<b>Gelatina</b>: una hoja por cada taza, y crema encima.',
        '<b>Bizcocho</b>: reemplaza la leche de tu receta por la misma cantidad de café frío.',
      ),
    ],
  },
]
