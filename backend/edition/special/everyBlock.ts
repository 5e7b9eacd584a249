import { posts } from '../../content/posts'
import { specialIds } from '../../content/specials'
import type { Block } from '../articleBlocks'
import { videoAddress } from '../articleItem'
import type { Press } from '../Press'
import { postEmbed } from '../postEmbeds'
import { liveEntries } from './liveEntries'

/** One of each kind of block that an article's page can have, for who builds or tests them. */
export function everyBlock(press: Press): Block[] {
  const { edition, writer, addresses } = press
  const story = edition.story(specialIds.everyBlock)
  if (!story) return []
  const { origin, outside } = addresses
  const large = { width: 1200, height: 675 }
  const [first, second] = [`${story.id}-1`, `${story.id}`].map((name) => addresses.picture(name, large))
  const near = edition.relatedTo(story, 4)
  const videos = edition.videos().slice(0, 4)
  const page = addresses.story(story)

  return [
    {
      type: 'extra-subtitle',
      content: 'Por Natalia Ordosgoitia y Nicolás Arzuaga, con reportería en Chingaza',
    },
    {
      type: 'text',
      content: 'El recorrido empieza a 3.700 metros de altura y termina en un barrio a 2.550.',
    },
    { type: 'description', content: 'Las cifras corresponden al último balance anual del sistema.' },
    {
      type: 'carousel',
      content: [
        { image: second, description: 'Amanece en la laguna.', author: 'Kovarelo' },
        { image: first, description: 'El embalse, una semana después.', author: 'Kovarelo' },
      ],
    },
    {
      type: 'phrase',
      content: {
        author: 'Hernando Chitiva',
        cargo: 'Guardabosques',
        image: '',
        text: 'El páramo no fabrica agua: la convence de quedarse.',
      },
    },
    { type: 'subtitle-h2', content: 'Las palabras del agua' },
    {
      type: 'glossary',
      content: { keyword: 'Bocatoma:', description: 'obra que desvía una parte del río hacia el acueducto.' },
    },
    { type: 'youtube', content: videoAddress(story.id) },
    {
      type: 'video',
      content: {
        video: { url: videoAddress(specialIds.liveCoverage), title: 'Así se limpia un túnel' },
        description: 'Dos buzos, una linterna y seis horas.',
        image: first,
      },
    },
    { type: 'audio', content: { image: second, audio: addresses.audio(story.id) } },
    {
      type: 'video_carousel',
      content: videos.map((video) => ({
        link: { title: video.title, href: videoAddress(video.id) },
        image: writer.item(video).image,
      })),
    },
    { type: 'subtitle-h2', content: 'Lo que dicen los lectores' },
    ...posts.map((post) => ({ type: post.network, content: postEmbed(post, press) })),
    { type: 'subtitle-h2', content: 'Cómo están los embalses hoy' },
    { type: 'iframe', content: `${origin}/files/especiales/embalses.html` },
    {
      type: 'iframe',
      content: `<iframe src="${outside}/graficos/embalses" title="Un año en los embalses" width="100%" height="300" frameborder="0" scrolling="no"></iframe>`,
    },
    { type: 'iframe', content: `${outside}/graficos/consumo` },
    { type: 'iframe', content: `${outside}/graficos/mudo` },
    { type: 'iframe', content: `${origin}/infografias/camino-del-agua-3500990/index.html` },
    {
      type: 'html',
      content:
        '<table style="width:100%;border-collapse:collapse"><caption>Litros por persona al día</caption><tr><th align="left">Ducha</th><td align="right">48</td></tr><tr><th align="left">Cocina</th><td align="right">22</td></tr><tr><th align="left">Inodoro</th><td align="right">31</td></tr></table>',
    },
    {
      type: 'scribd',
      content: { html: '<p><b>Documento:</b> carta de los guardabosques al acueducto, 1987.</p>' },
    },
    {
      type: 'file',
      content: {
        title: 'Balance hídrico',
        name: 'balance-hidrico.pdf',
        description: 'El resumen del año, en una página:',
        url: `${origin}/files/documentos/balance-hidrico.pdf`,
        type: 'pdf',
      },
    },
    liveEntries(
      [
        {
          at: edition.published(story),
          title: 'El agua llega a Kennedy',
          body: [
            {
              type: 'paragraph',
              content:
                '<p>Cuatro días después, la gota sale por un grifo de la carrera 78. Elisa Pardo la usa para un tinto.</p>',
            },
          ],
        },
      ],
      page,
      addresses,
    ),
    {
      type: 'commercial',
      content: {
        title: 'Ofrecido por',
        subtitle: 'Fundación Guadua',
        image: addresses.logo('fundacion-guadua'),
      },
    },
    {
      type: 'related_links',
      content: near
        .slice(0, 3)
        .map((each) => ({ text: each.title, link: { href: addresses.story(each), type: 'article' } })),
    },
    {
      type: 'methods',
      content: {
        title: 'Cómo lo hicimos',
        text: 'Acompañamos el recorrido durante cuatro días y comparamos tres bases de datos públicas.',
        place: 'Bogotá',
      },
    },
    {
      type: 'corrections',
      content: {
        title: 'Corrección',
        text: 'Una versión anterior decía que los túneles miden 36 kilómetros. Son 63.',
        place: 'Bogotá',
      },
    },
    {
      type: 'references',
      content: {
        title: 'Fuentes',
        references: [
          { text: 'Balance anual del sistema de abastecimiento.' },
          { text: 'Bitácoras de los guardabosques, 1984 a hoy.' },
        ],
      },
    },
    { type: 'encuesta', content: 'Un bloque que esta versión de la aplicación no conoce.' },
  ]
}
