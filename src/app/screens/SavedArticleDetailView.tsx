import { UnderHomeHeader } from '@/features/menu/frame/UnderHomeHeader'
import { featureScreens } from '../features/featureScreens'
import { LateScreenView } from './LateScreen'

/** A saved article, under the header of the home. */
export function SavedArticleDetailView() {
  return (
    <UnderHomeHeader>
      <LateScreenView screen={featureScreens['article-detail']!} given={{}} />
    </UnderHomeHeader>
  )
}
