import { useEffect, useMemo } from 'react'
import type { Article } from '@/features/articles/model/Article'
import { useSections } from './SectionsScope'
import { SectionNewsList } from './screen/SectionNewsList'
import { sectionScreenName } from './screen/screenNames'
import { useOpenSectionNews } from './screen/useOpenSectionNews'

interface SectionsNewsViewProps {
  /** The section's alias in the menu. */
  path: string
  title: string
  /** Its tab is the selected one. */
  isActive: boolean
  /** Opens an item; without it the section does so itself. */
  onPress?: (article: Article) => void
}

/** The page of a section among the tabs of the home. */
export function SectionsNewsView({ path, title, isActive, onPress }: SectionsNewsViewProps) {
  const { sections, environment, analytics } = useSections()
  const open = useOpenSectionNews(title)
  const ads = useMemo(
    () => ({
      header: environment.get('KEY_ADS_SECTIONS'),
      footer: environment.get('KEY_ADS_SECTIONS_THREE'),
    }),
    [environment],
  )

  useEffect(() => {
    if (isActive) analytics.logScreenView(sectionScreenName(path), 'SectionsNewsView')
  }, [analytics, path, isActive])

  return (
    <SectionNewsList
      section={sections.section(path)}
      page={`tab ${path}`}
      ads={ads}
      needsTitledBoards
      isActive={isActive}
      onPress={onPress ?? open}
      label={title}
    />
  )
}
