import type { SitePage, SiteRequest } from '../SitePage'
import { storyList } from '../stories/storyPages'

interface Reading {
  title: string
  lead: string
  section: string
}

const readings: Record<string, Reading> = {
  'contenidos-exclusivos': {
    title: 'Contenidos exclusivos',
    lead: 'Investigaciones, archivos y charlas con la redacción.',
    section: 'unidad-investigativa',
  },
  hallazgos: {
    title: 'Hallazgos',
    lead: 'Lo que nuestros lectores encontraron esta semana: un mapa de 1921 en una notaría, una orquídea en un semáforo y una llave que abre tres puertas distintas.',
    section: 'vida/ciencia',
  },
  blogs: { title: 'Blogs', lead: 'Lo que escriben nuestros lectores expertos.', section: 'vida' },
}

/** Pages that gather stories under a roof of their own. */
export function readingPage({ path, press, reader }: SiteRequest): SitePage | undefined {
  const name = path.replace(/^\/|\/$/g, '')
  const reading = Object.hasOwn(readings, name) ? readings[name] : undefined
  if (!reading) return undefined
  const { title, lead, section } = reading
  const stories = press.edition.section(section).filter(({ picture }) => picture)
  const forSubscribers =
    name === 'contenidos-exclusivos' && reader?.plan === 'free'
      ? '<p class="note">Esta semana están abiertos para todos los que tienen cuenta.</p>'
      : ''
  return {
    title,
    greets: true,
    body: `<h1>${title}</h1><p class="lead">${lead}</p>${forSubscribers}${storyList(press.writer.items(stories.slice(0, 12)))}`,
  }
}
