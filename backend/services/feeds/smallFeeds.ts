import type { Story } from '../../content/types'
import { videoAddress } from '../../edition/articleItem'
import { sectionName } from '../../edition/menu'
import type { Press } from '../../edition/Press'
import { pictureSizes } from '../../edition/pictureSizes'

/** The bulletin "En 3 minutos": a bare list of spoken stories. */
export function expressFeed(count: number, { edition, writer }: Press) {
  const stories = edition.latest().filter((story) => story.audio && story.picture)
  return stories.slice(0, count).map((story) => {
    const { id, title, url, image, image_ia, timestamp, type } = writer.item(story, { lead: true })
    return { id, title, url, image, image_ia, date: new Date(Number(timestamp) * 1000).toISOString(), type }
  })
}

/** What stands beside an article of this section. */
export function sideModules(section: string, { edition, writer }: Press) {
  const known = edition.section(section).length > 0 ? section : 'ultimas-noticias'
  const near = edition.section(known).slice(0, 6)
  const elsewhere = edition
    .latest()
    .filter((story) => !near.includes(story) && story.picture)
    .slice(0, 4)
  const recommendation = (story: Story) => {
    const { type, image, title, url } = writer.item(story)
    return { type, image, title, text: story.summary, links: [{ url }] }
  }
  return [
    { board: 'article-suggestions', name: `Más de ${sectionName(known)}`, content: writer.items(near) },
    { board: 'article-sidebar-ponte-al-dia', name: 'Póngase al día', content: elsewhere.map(recommendation) },
  ]
}

/** The short videos, in the simplest form that their reader takes. Most are cut for phones, some stay as they were filmed. */
export function videosFeed({ edition, writer, addresses }: Press) {
  const items = edition.videos().map((story, index) => {
    const { main_video: _, ...item } = writer.item(story, { lead: true })
    const isUpright = index % 4 !== 2
    const image = isUpright ? addresses.picture(String(story.id), pictureSizes.uprightFilm) : item.image
    return {
      ...item,
      type: 'video_detail',
      url: videoAddress(story.id, isUpright),
      image,
      image_app: image,
    }
  })
  return { data: { items } }
}
