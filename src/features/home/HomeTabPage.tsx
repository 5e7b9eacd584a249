import { memo } from 'react'
import { type MenuItem, todayAlias } from '@/features/menu/model/MenuItem'
import { PageScope, usePage } from '@/navigation/RouterScope'
import { useHome } from './HomeScope'
import { BoardsList } from './list/BoardsList'
import { aliasOf } from './store/HomeTabs'

/** What stands under one tab of the strip. */
export const HomeTabPage = memo(function HomeTabPage({
  item,
  isCurrent,
}: {
  item: MenuItem
  isCurrent: boolean
}) {
  const { renderSectionTab } = useHome()
  const { entry, isActive } = usePage()
  return (
    // Beside the page of another tab it rests, as it does below another page.
    <PageScope entry={entry} isActive={isActive && isCurrent}>
      {aliasOf(item) === todayAlias ? <BoardsList /> : renderSectionTab(item, isCurrent)}
    </PageScope>
  )
})
