import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useMenu } from '@/features/menu/MenuScope'
import { isSameItem } from '@/features/menu/model/MenuItem'
import { SectionStrip } from '@/features/menu/strip/SectionStrip'
import { Pager } from '@/ui/pager/Pager'
import { PagerPosition } from '@/ui/pager/PagerPosition'
import { AppText } from '@/ui/text/AppText'
import { space } from '@/ui/theme'

/** Stands for the home until it exists: the strip and an empty page for each section. */
export const ComingHome = observer(function ComingHome() {
  const { menu } = useMenu()
  const [position] = useState(() => new PagerPosition())
  const sections = menu.menuItems
  const { selectedMenuItem } = menu
  const index = Math.max(
    0,
    selectedMenuItem ? sections.findIndex((item) => isSameItem(item, selectedMenuItem)) : 0,
  )
  return (
    <View style={styles.screen}>
      <SectionStrip sections={sections} position={position} onSectionTap={menu.selectSection} />
      <Pager
        count={sections.length}
        index={index}
        onIndexChange={(next) => menu.selectSection(sections[next]!)}
        position={position}
        keyOf={(page) => sections[page]?.alias ?? ''}
        renderPage={(page) => (
          <ScrollView contentContainerStyle={styles.page}>
            {Array.from({ length: 30 }, (_, line) => (
              <AppText key={line} variant="headline">{`${sections[page]?.title} ${line + 1}`}</AppText>
            ))}
          </ScrollView>
        )}
      />
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 }, page: { padding: space.l, gap: space.xl } })
