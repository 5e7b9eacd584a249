import { UnderHomeHeader } from '@/features/menu/frame/UnderHomeHeader'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

/** A saved article, under the header of the home. */
export function SavedArticleDetailView() {
  return (
    <UnderHomeHeader>
      <LateScreenView screen={lateScreens.article} given={{}} />
    </UnderHomeHeader>
  )
}
