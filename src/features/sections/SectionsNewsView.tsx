import { SectionNewsList } from './screen/SectionNewsList'

interface SectionsNewsViewProps {
  /** The section's alias in the menu. */
  path: string
  title: string
  /** Its tab is the chosen one. */
  isSelected: boolean
}

/** The page of a section among the tabs of the home. */
export const SectionsNewsView = (props: SectionsNewsViewProps) => <SectionNewsList {...props} isTab />
