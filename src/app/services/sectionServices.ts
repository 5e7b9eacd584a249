import type { HomeServices } from '@/features/home/HomeScope'
import type { OpinionServices } from '@/features/opinion/OpinionScope'
import type { SectionsServices } from '@/features/sections/SectionsScope'
import type { Services } from './Services'

/** What the pages of sections and opinion get from the app. Their cards lead where those of the front page lead. */
export function sectionServices(
  { analytics, environment, opinion, sections }: Services,
  openItem: HomeServices['openArticle'],
): { sections: SectionsServices; opinion: OpinionServices } {
  return {
    sections: { sections, analytics, environment, openItem },
    opinion: { opinion, analytics, openItem },
  }
}
