import type { RefObject } from 'react'
import type { ViewInstance } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'

export interface ScreenshotSharingProps {
  /** Absent while the article is on its way. */
  article: ArticleDetail | undefined
  /** Nothing else lies over the article. */
  isActive: boolean
  /** What the shared picture shows. */
  part: RefObject<ViewInstance | null>
}
