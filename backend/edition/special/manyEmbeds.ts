import { posts } from '../../content/posts'
import type { Block } from '../articleBlocks'
import { uprightVideoAddress, videoAddress } from '../articleItem'
import type { Press } from '../Press'
import { postAddress, postEmbed } from '../postEmbeds'

/** Twenty pieces of other pages in one article: posts by code and by mere address, films, charts, pages and tables. */
export function manyEmbeds(press: Press): Block[] {
  const { origin, outside } = press.addresses
  const films = press.edition.videos()
  const [short] = films.filter(({ isShort }) => isShort)
  const [long] = press.edition.longFilms()
  const embeds: Block[] = [
    ...posts.map((post) => ({ type: post.network, content: postAddress[post.network](post) })),
    { type: 'iframe', content: `${outside}/graficos/consumo` },
    { type: 'iframe', content: `${outside}/graficos/embalses` },
    { type: 'iframe', content: `${outside}/graficos/mudo` },
    { type: 'iframe', content: `${origin}/files/especiales/embalses-uno-a-uno.html` },
    { type: 'iframe', content: `${origin}/infografias/camino-del-agua-3500990/index.html` },
    ...(long ? [{ type: 'youtube', content: videoAddress(long.id) }] : []),
    ...(short ? [{ type: 'youtube', content: uprightVideoAddress(short.id) }] : []),
    { type: 'html', content: table },
    ...posts.map((post) => ({ type: post.network, content: postEmbed(post, press) })),
  ]
  return embeds.flatMap((embed, index) => [
    { type: 'subtitle-h2', content: `${index + 1}` },
    { type: 'paragraph', content: `<p>${between[index % between.length]}</p>` },
    embed,
  ])
}

const between = [
  'El río tiene tantos relatos como orillas. Este lo contó alguien que vive a diez metros del agua.',
  'A esta altura el cauce se abre y la corriente baja la voz. Los pescadores aprovechan para hablar de otra cosa.',
  'Aquí las cifras dicen más que las fotos, y las fotos dicen más que el alcalde.',
]

const table =
  '<table border="1" style="width:100%;border-collapse:collapse"><thead><tr><th rowspan="2">Puerto</th><th colspan="2">Pasajeros</th></tr><tr><th>Subida</th><th>Bajada</th></tr></thead><tbody><tr><td>Honda</td><td>1.204</td><td>1.388</td></tr><tr><td>Mompox</td><td>2.310</td><td>2.197</td></tr><tr><td>Magangué</td><td>5.016</td><td>4.871</td></tr></tbody></table>'
