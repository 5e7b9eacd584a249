import type { OpinionServices } from '@/features/opinion/OpinionScope'
import type { SectionsServices } from '@/features/sections/SectionsScope'
import type { LateServices } from './LateServices'

/** What the pages of sections and opinion get from the app. Their cards lead where those of the front page lead. */
export function sectionServices({ app, opinion, sections }: LateServices): {
  sections: SectionsServices
  opinion: OpinionServices
} {
  const { analytics, environment, itemOpener } = app
  const openItem: SectionsServices['openItem'] = (item, place) =>
    void itemOpener.navigateToDetail(item, place)
  return {
    sections: { sections, analytics, environment, openItem },
    opinion: { opinion, analytics, openItem },
  }
}
