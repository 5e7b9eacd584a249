import type { Story } from '../../content/types'
import { sectionName } from '../../edition/menu'
import type { Press } from '../../edition/Press'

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
    { board: 'article-sidebar-ponte-al-dia', name: 'Póngase al día', content: elsewhere.map(recommendation) },
  ]
}

/** The short videos, in the simplest form that their reader takes. */
export function videosFeed({ edition, writer }: Press) {
  const items = edition.videos().map((story) => {
    const item = writer.item(story, { lead: true })
    return { ...item, type: 'video_detail', url: writer.video(story, story.videoSeconds ?? 0).url }
  })
  return { data: { items } }
}
