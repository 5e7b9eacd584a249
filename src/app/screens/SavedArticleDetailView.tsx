import { UnderHomeHeader } from '@/features/menu/frame/UnderHomeHeader'
import { LateScreenView } from '@/ui/late/LateScreen'
import { featureScreens } from '../features/featureScreens'

/** A saved article, under the header of the home. */
export function SavedArticleDetailView() {
  return (
    <UnderHomeHeader>
      <LateScreenView screen={featureScreens['article-detail']!} given={{}} />
    </UnderHomeHeader>
  )
}
