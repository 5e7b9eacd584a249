import type { Story } from '../../content/types'
import { shortVideoAddress } from '../../edition/articleItem'
import { sectionName } from '../../edition/menu'
import type { Press } from '../../edition/Press'
import { pictureSizes } from '../../edition/pictureSizes'

/** The bulletin "En 3 minutos": a bare list of spoken stories. */
export function expressFeed(count: number, { edition, writer }: Press) {
  const stories = edition.latest().filter((story) => story.audio && story.picture)
  return stories.slice(0, count).map((story) => {
    const item = writer.item(story, { lead: true })
    const { id, title, url, image, image_ia, timestamp, type } = item
    const date = new Date(Number(timestamp) * 1000).toISOString()
    const audio_url = String(item.audio_url).replace('/audios/', '/audios/en-3-minutos/')
    return { id, title, url, image, image_ia, date, type, audio_url }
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
    { board: 'article-sidebar-ponte-al-dia', name: 'Ponte al día', content: elsewhere.map(recommendation) },
  ]
}

/** The short videos, in the simplest form that their reader takes. Most are cut for phones, some stay as they were filmed. */
export function videosFeed({ edition, writer, addresses }: Press) {
  const items = edition.videos().map((story, index) => {
    const { main_video, ...item } = writer.item(story, { lead: true })
    const film = { ...item, type: 'video_detail', url: writer.video(story, story.videoSeconds ?? 0).url }
    if (index % 4 === 2) return film
    const image = addresses.picture(String(story.id), pictureSizes.shortVideo)
    return { ...film, url: shortVideoAddress(story.id), image, image_app: image }
  })
  return { data: { items } }
}
