import { expect, it } from 'vitest'
import { joinSentences } from '@/core/text/joinSentences'
import { articleIdOfRelatedLink } from '@/features/news/detail/articleKind'
import type { Article } from '@/features/news/model/Article'
import { featuredTitleOf } from './featuredTitle'
import { cardMediaOf, fitInWideFrame, leadMediaOf, pictureShape } from './itemMedia'
import {
  boardKindLabel,
  cardSemantics,
  imageSemanticsLabel,
  pictureCredit,
  relatedLinksSemanticsLabel,
} from './itemTexts'
import { splitLiveTitle } from './liveTitle'
import { testArticle } from './testArticles'
import { videoCategoryLabel, videoDurationText } from './videoTexts'
import { wholeSentences } from './wholeSentences'

it.each<[Partial<Article>, string[], string]>([
  [{ title: '' }, [], 'Noticia'],
  [{ title: 'T', text: ' ', author: 'Ana' }, [], 'T'],
  [{ title: 'T', text: 'T', epigraph: 'T' }, [], 'T'],
  [{ title: 'T', text: '—¡Ay!', author: 'Ana', type: 'caricatura' }, [], 'T. Autor: Ana. —¡Ay!'],
  [{ title: '—¡Ay!', text: '—¡Ay!', author: 'Ana', type: 'caricatura' }, [], '—¡Ay! Autor: Ana'],
  [
    { title: 'T', author: 'Ana', epigraph: 'E' },
    ['Última hora', 'Enlaces relacionados:', 'A', '¿B?', 'C'],
    'Última hora. T. Autor: Ana. E. Enlaces relacionados: A. ¿B? C',
  ],
])('says of %j', (fields, [leading, ...trailing], expected) => {
  expect(joinSentences(cardSemantics(testArticle(fields), leading, trailing))).toBe(expected)
})

it.each([
  ['b.jpg', 'B'],
  ['c.jpg', 'A'],
])('describes the picture %s as %s', (image, expected) => {
  const images = [
    { url: 'a.jpg', caption: 'A' },
    { url: 'b.jpg', caption: 'B', credit: 'Foto: X' },
  ]
  expect(imageSemanticsLabel(testArticle({ image, images }))).toBe(expected)
})

it.each(['watch?v=', 'live/', 'shorts/', 'embed/'])(
  'shows the still of a film under youtube.com/%s',
  (path) => {
    const videoUrl = `https://www.youtube.com/${path}kv_3500012A`
    const picture = 'https://i.ytimg.com/vi/kv_3500012A/hqdefault.jpg'
    expect(cardMediaOf(testArticle({ image: '', videoUrl }))).toEqual({ picture, isVideo: true })
  },
)

it('takes what stands in the place of a film for its picture, but no film and no page', () => {
  const pictureOf = (videoUrl: string) => cardMediaOf(testArticle({ videoUrl })).picture
  const found = ['a.jpg?v=1', 'a.mp4', 'autor/ana'].map((path) => pictureOf(`https://a.example/${path}`))
  expect(found).toEqual(['https://a.example/a.jpg?v=1', '', ''])
})

it('reads the titles of related links', () => {
  const link = { href: '/a', text: 'A', type: '' }
  expect(relatedLinksSemanticsLabel([link])).toEqual(['Enlaces relacionados:', 'A'])
  expect(relatedLinksSemanticsLabel([])).toEqual([])
  expect(relatedLinksSemanticsLabel(undefined)).toEqual([])
})

it.each([
  ['article', 'https://a.example/vida/titulo-123456?x=1', '123456'],
  ['article', '/vida/123456', '123456'],
  ['article', '/vida/titulo', ''],
  ['Article', '/vida/titulo-123456', ''],
  ['', '/vida/titulo-123456', ''],
])('a related link of the type %j to %s leads to the article %j', (type, href, id) => {
  expect(articleIdOfRelatedLink({ href, text: '', type })).toBe(id)
})

it.each<[Partial<Article>, string, string, string]>([
  [{ title: 'Elecciones | Los  resultados' }, '', 'Elecciones | ', 'Los resultados'],
  [{ title: '| Los resultados' }, '', '| ', 'Los resultados'],
  [
    { title: 'Los resultados', text: 'Una firma de más de veinte letras' },
    '',
    'Una firma de más de | ',
    'Los resultados',
  ],
  [{ title: 'Los resultados' }, 'Destacado', 'Destacado | ', 'Los resultados'],
  [{ title: 'Los resultados', text: 'Los resultados' }, 'Destacado', 'Destacado | ', 'Los resultados'],
  [{ title: '' }, '', '', ''],
])('splits the featured title of %j', (fields, name, kicker, headline) => {
  expect(featuredTitleOf({ name, articles: [testArticle(fields)] })).toEqual({ kicker, headline })
})

it('finds the mark of a live report only where it is one', () => {
  expect(splitLiveTitle('En vivo | Avanza la obra')).toEqual({
    mark: 'En vivo |',
    headline: 'Avanza la obra',
  })
  expect(splitLiveTitle('En vivo avanza la obra')).toEqual({ mark: '', headline: 'En vivo avanza la obra' })
})

it('captions a picture with what is known of it', () => {
  const captionOf = (article: Article) => [imageSemanticsLabel(article), pictureCredit(article)]
  const images = [{ url: 'b.jpg' }, { url: 'a.jpg', caption: 'Una vía', credit: 'Foto: X' }]
  expect(captionOf(testArticle({ image: 'a.jpg', images }))).toEqual(['Una vía', 'Foto: X'])
  expect(captionOf(testArticle({ image: 'a.jpg', imageIa: 'Un bus', images }))).toEqual(['Un bus', 'Foto: X'])
  expect(captionOf(testArticle())).toEqual(['', ''])
})

it('leads with the first picture of a gallery, and with the card’s own where that one is missing', () => {
  const pictureOf = (url: string) => leadMediaOf(testArticle({ image: 'a.jpg', images: [{ url }] })).picture
  expect([pictureOf('b.jpg'), pictureOf('')]).toEqual(['b.jpg', 'a.jpg'])
})

it('keeps the room of a picture before it arrives', () => {
  expect(pictureShape('image_1200_800/a.jpg', 360)).toEqual({ aspectRatio: 16 / 9 })
  expect(pictureShape('image_800_1200/a.jpg', 360)).toEqual({ aspectRatio: 2 / 3 })
  expect(pictureShape('image_800_9000/a.jpg', 360)).toEqual({ aspectRatio: 360 / 2000 })
  expect(pictureShape('a.jpg', 360)).toEqual({ aspectRatio: 16 / 9 })
})

it.each([
  ['https://www.kovarelo.example/files/image_600_338/bus.jpg', 'cover'],
  ['https://a.example/files/dialogo.jpg', 'cover'],
  ['https://a.example/files/image_600_900/torre.jpg', 'contain'],
  ['https://a.example/files/kovarelo.png', 'contain'],
  ['https://a.example/files/logo_alcaldia.png', 'contain'],
  ['https://a.example/files/escudo.svg?v=2', 'contain'],
])('fits %s into a wide frame: %s', (url, fit) => {
  expect(fitInWideFrame(url)).toBe(fit)
})

it('names kinds, durations and categories for readers', () => {
  expect([undefined, 'carta', 'OPINION', 'nota'].map(boardKindLabel)).toEqual([
    '',
    'Foro del Lector',
    'Opinión',
    'Nota',
  ])
  expect([undefined, 0, 125, 3725].map((seconds) => videoDurationText(seconds))).toEqual([
    '',
    '',
    '2:05',
    '1:02:05',
  ])
  expect(videoCategoryLabel(testArticle({ section: 'economia/mi-bolsillo' }))).toBe('Mi bolsillo')
  expect(videoCategoryLabel(testArticle())).toBe('Video')
})

it.each([
  ['Llegó. Nadie lo esperaba. Se quedó.', 26, 'Llegó. Nadie lo esperaba.'],
  ['Una frase más larga que su columna. Otra.', 10, 'Una frase más larga que su columna.'],
  ['La Dra. Ruiz viaja a EE. UU. con J. Paz. Vuelve.', 12, 'La Dra. Ruiz viaja a EE. UU. con J. Paz.'],
  ['“¿Quién?” «Nadie.» ¿Y hoy? 40 más.', 28, '“¿Quién?” «Nadie.» ¿Y hoy?'],
  ['', 10, ''],
])('keeps the sentences of %j whole', (text, longest, expected) => {
  expect(wholeSentences(text, longest)).toBe(expected)
})
