import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { wait } from '@/core/async/wait'
import { LongList } from '@/ui/lists/LongList'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { AppText } from '@/ui/text/AppText'
import { radius, space, useTheme } from '@/ui/theme'
import { Section } from './Section'

const pages = ['Portada', 'Bogotá', 'Deportes']
const rows = Array.from({ length: 200 }, (_, index) => `Noticia ${index + 1}`)

export function ListSection() {
  const { roles } = useTheme()
  const [page, setPage] = useState(0)
  return (
    <Section title="Listas y páginas">
      <View style={[styles.frame, { borderColor: roles.divider }]}>
        <LongList
          label="Noticias"
          items={rows}
          keyOf={(row) => row}
          estimatedHeight={44}
          onRefresh={() => wait(1200)}
          renderItem={(row) => <AppText style={styles.row}>{row}</AppText>}
        />
      </View>
      <View style={[styles.frame, { borderColor: roles.divider }]}>
        <Pager
          label="Secciones"
          count={pages.length}
          index={page}
          onIndexChange={setPage}
          renderPage={(index) => (
            <View style={[styles.page, { backgroundColor: roles.surfaceMuted }]}>
              <AppText variant="headline">{pages[index]}</AppText>
            </View>
          )}
        />
      </View>
      <PageDots
        count={pages.length}
        current={page}
        activeColor={roles.accent}
        inactiveColor={roles.fieldOutline}
      />
    </Section>
  )
}

const styles = StyleSheet.create({
  frame: { height: 180, borderWidth: 1, borderRadius: radius.m, overflow: 'hidden' },
  row: { paddingHorizontal: space.l, paddingVertical: 10 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
