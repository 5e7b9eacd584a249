import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useMenu } from '@/features/menu/MenuScope'
import { SectionStrip } from '@/features/menu/strip/SectionStrip'
import { Pager } from '@/ui/pager/Pager'
import { PagerPosition } from '@/ui/pager/PagerPosition'
import { useHome } from './HomeScope'
import { HomeTabPage } from './HomeTabPage'

/** The home: the front page, and the reader's sections beside it. */
export const BoardsNewsView = observer(function BoardsNewsView() {
  const { visits, tabs } = useHome()
  const { menu } = useMenu()
  const [position] = useState(() => new PagerPosition())
  const { items, currentIndex } = tabs

  useEffect(() => visits.start(), [visits])

  return (
    <View style={styles.screen}>
      <SectionStrip sections={items} position={position} onSectionTap={menu.selectSection} />
      <Pager
        count={items.length}
        index={currentIndex}
        onIndexChange={tabs.select}
        position={position}
        keyOf={(index) => items[index]?.alias ?? ''}
        renderPage={(index, isCurrent) => <HomeTabPage item={items[index]!} isCurrent={isCurrent} />}
      />
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 } })
