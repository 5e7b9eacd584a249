import { useEffect } from 'react'
import { useSections } from './SectionsScope'
import { SectionNewsList } from './screen/SectionNewsList'
import { sectionScreenName } from './screen/screenNames'

interface SectionsNewsViewProps {
  /** The section's alias in the menu. */
  path: string
  title: string
  /** Its tab is the chosen one. */
  isSelected: boolean
}

/** The page of a section among the tabs of the home. */
export function SectionsNewsView(props: SectionsNewsViewProps) {
  const { path, isSelected } = props
  const { analytics } = useSections()
  useEffect(() => {
    if (isSelected) analytics.logScreenView(sectionScreenName(path), 'SectionsNewsView')
  }, [analytics, path, isSelected])
  return <SectionNewsList {...props} isTab />
}
