import { useEffect, useMemo } from 'react'
import { shouldHideSectionAds } from '@/features/ads/adRules'
import { useSections } from './SectionsScope'
import { SectionNewsList } from './screen/SectionNewsList'
import { sectionScreenName } from './screen/screenNames'
import { useOpenSectionNews } from './screen/useOpenSectionNews'

interface SectionsNewsViewProps {
  /** The section's alias in the menu. */
  path: string
  title: string
  /** Its tab is the chosen one. */
  isSelected: boolean
}

/** The page of a section among the tabs of the home. */
export function SectionsNewsView({ path, title, isSelected }: SectionsNewsViewProps) {
  const { sections, environment, analytics } = useSections()
  const open = useOpenSectionNews(title)
  const ads = useMemo(
    () =>
      shouldHideSectionAds(path)
        ? {}
        : {
            header: environment.get('KEY_ADS_SECTIONS'),
            footer: environment.get('KEY_ADS_SECTIONS_THREE'),
          },
    [environment, path],
  )

  useEffect(() => {
    if (isSelected) analytics.logScreenView(sectionScreenName(path), 'SectionsNewsView')
  }, [analytics, path, isSelected])

  return (
    <SectionNewsList
      section={sections.section(path)}
      page={`tab ${path}`}
      ads={ads}
      needsTitledBoards
      isSelected={isSelected}
      onPress={open}
      label={title}
    />
  )
}
