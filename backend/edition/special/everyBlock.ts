import { posts } from '../../content/posts'
import { specialIds } from '../../content/specials'
import type { Block } from '../articleBlocks'
import { videoAddress } from '../articleItem'
import type { Press } from '../Press'
import { postEmbed } from '../postEmbeds'
import { liveEntries } from './liveEntries'

/** One of each kind of block that an article's page can have, as the rest of the story that it continues. */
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
      type: 'text',
      content: 'El recorrido empieza a 3.700 metros de altura y termina en un barrio a 2.550.',
    },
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
    { type: 'subtitle-h2', content: 'Segunda parada: el túnel' },
    paragraph(
      'Al salir del embalse el agua entra en la montaña. Durante once horas nadie la ve. Quien quiera seguirla tiene que ponerse botas, casco y paciencia.',
    ),
    { type: 'youtube', content: videoAddress(story.id) },
    paragraph(
      'Una vez al año el túnel se vacía y alguien lo recorre a pie. Lo que no se puede vaciar se limpia buceando.',
    ),
    {
      type: 'video',
      content: {
        video: { url: videoAddress(specialIds.liveCoverage), title: 'Así se limpia un túnel' },
        description: 'Dos buzos, una linterna y seis horas.',
        image: first,
      },
    },
    {
      type: 'glossary',
      content: { keyword: 'Bocatoma:', description: 'obra que desvía una parte del río hacia el acueducto.' },
    },
    { type: 'audio', content: { image: second, audio: addresses.audio(story.id) } },
    { type: 'subtitle-h2', content: 'Cómo están los embalses hoy' },
    paragraph(
      'El agua que se toma el viernes depende de lo que llovió en abril. Esta mañana había para 140 días.',
    ),
    { type: 'iframe', content: `${origin}/files/especiales/embalses.html` },
    { type: 'iframe', content: pasted(`${outside}/graficos/embalses`, 'Un año en los embalses', 300) },
    { type: 'subtitle-h2', content: 'Tercera parada: la planta' },
    paragraph(
      'La planta nunca duerme. Entran 14.000 litros por segundo, turbios; salen los mismos, menos los que se quedan en los filtros. Lo que pasa después ya no lo decide la planta, sino la ciudad.',
    ),
    { type: 'iframe', content: `${outside}/graficos/consumo` },
    {
      type: 'html',
      content:
        '<table style="width:100%;border-collapse:collapse"><caption>Litros por persona al día</caption><tr><th align="left">Ducha</th><td align="right">48</td></tr><tr><th align="left">Cocina</th><td align="right">22</td></tr><tr><th align="left">Inodoro</th><td align="right">31</td></tr></table>',
    },
    // Its maker never says how high it is; whoever pasted it did.
    { type: 'iframe', content: pasted(`${outside}/graficos/mudo`, 'Adónde va el agua', 200) },
    { type: 'description', content: 'Las cifras corresponden al último balance anual del sistema.' },
    { type: 'subtitle-h2', content: 'Última parada: el grifo' },
    liveEntries(
      [
        {
          at: edition.published(story),
          title: 'El agua llega a Kennedy',
          body: [
            paragraph(
              'Cuatro días después, la gota sale por un grifo de la carrera 78. Elisa Pardo la usa para un tinto.',
            ),
          ],
        },
      ],
      page,
      addresses,
    ),
    paragraph('El camino completo, del frailejón al vaso, cabe en un dibujo:'),
    { type: 'iframe', content: `${origin}/infografias/camino-del-agua-3500990/index.html` },
    { type: 'subtitle-h2', content: 'Lo que dicen los lectores' },
    paragraph('Preguntamos en las redes cuánto cuidan el agua en su casa. Llegaron 1.300 respuestas.'),
    ...posts.map((post) => ({ type: post.network, content: postEmbed(post, press) })),
    { type: 'subtitle-h2', content: 'Para seguir el agua' },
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
    {
      type: 'related_links',
      content: near
        .slice(0, 3)
        .map((each) => ({ text: each.title, link: { href: addresses.story(each), type: 'article' } })),
    },
    {
      type: 'video_carousel',
      content: videos.map((video) => ({
        link: { title: video.title, href: videoAddress(video.id) },
        image: writer.item(video).image,
      })),
    },
    {
      type: 'commercial',
      content: {
        title: 'Ofrecido por',
        subtitle: 'Fundación Guadua',
        image: addresses.logo('fundacion-guadua'),
      },
    },
    {
      type: 'extra-subtitle',
      content: 'Por Natalia Ordosgoitia y Nicolás Arzuaga, con reportería en Chingaza',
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

const paragraph = (words: string): Block => ({ type: 'paragraph', content: `<p>${words}</p>` })

const pasted = (address: string, title: string, height: number) =>
  `<iframe src="${address}" title="${title}" width="100%" height="${height}" frameborder="0" scrolling="no"></iframe>`
