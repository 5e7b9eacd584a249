import { memo } from 'react'
import { type MenuItem, myNewsAlias, todayAlias } from '@/features/menu/model/MenuItem'
import { MessagePage } from '@/ui/loading/MessagePage'
import { useHome } from './HomeScope'
import { BoardsList } from './list/BoardsList'
import { MyNewsPage } from './myNews/MyNewsPage'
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
  if (aliasOf(item) === todayAlias) return <BoardsList />
  if (aliasOf(item) === myNewsAlias) return <MyNewsPage />
  return (
    renderSectionTab?.(item, isCurrent) ?? (
      <MessagePage icon="newspaper" title={item.title} message="Muy pronto leerás aquí esta sección." />
    )
  )
})
