import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useMenu } from '@/features/menu/MenuScope'
import { type MenuItem, todayAlias } from '@/features/menu/model/MenuItem'
import { SectionStrip } from '@/features/menu/strip/SectionStrip'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useWhenHere } from '@/navigation/useWhenHere'
import { Pager } from '@/ui/pager/Pager'
import { PagerPosition } from '@/ui/pager/PagerPosition'
import { UnseenHeading } from '@/ui/text/UnseenHeading'
import { useHome } from './HomeScope'
import { HomeTabPage } from './HomeTabPage'
import { aliasOf, nameOfTab } from './store/HomeTabs'

/** The home: the front page, and the reader's sections beside it. */
export const BoardsNewsView = observer(function BoardsNewsView() {
  const { visits, tabs } = useHome()
  const { menu } = useMenu()
  const [position] = useState(() => new PagerPosition())
  const { items, currentIndex } = tabs

  const current = items[currentIndex]
  const title = !current || aliasOf(current) === todayAlias ? 'Portada' : current.title
  usePageTitle(title)

  useEffect(() => visits.start(), [visits])
  // biome-ignore lint/correctness/useExhaustiveDependencies: each tab is a place of its own
  useWhenHere(visits.renew, [visits, currentIndex])
  useWhenHere(() => menu.loadMenu(), [menu])

  // The front page, touched once more, goes back to its top.
  const choose = useCallback(
    (item: MenuItem) =>
      menu.isTodaySelected && aliasOf(item) === todayAlias ? menu.returnToStart() : menu.selectSection(item),
    [menu],
  )

  return (
    <View style={styles.screen}>
      <UnseenHeading text={title} />
      <SectionStrip sections={items} position={position} onSectionTap={choose} />
      <Pager
        count={items.length}
        index={currentIndex}
        onIndexChange={tabs.select}
        position={position}
        keyOf={(index) => nameOfTab(items[index]!)}
        renderPage={(index, isCurrent) => <HomeTabPage item={items[index]!} isCurrent={isCurrent} />}
      />
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 } })
