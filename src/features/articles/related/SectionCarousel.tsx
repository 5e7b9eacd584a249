import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { IconButton } from '@/ui/buttons/IconButton'
import { Pager } from '@/ui/pager/Pager'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useIsTablet, useTheme } from '@/ui/theme'
import { CarouselCard } from './CarouselCard'

interface SectionCarouselProps {
  section: { title: string; items: readonly Article[] }
  onItemTap: (article: Article) => void
}

/** The articles of a section, one at a time: swipe, or use the two buttons beside its name. */
export function SectionCarousel({ section: { title, items }, onItemTap }: SectionCarouselProps) {
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const [page, setPage] = useState(0)
  const last = Math.max(0, items.length - 1)
  // The section may have become shorter since.
  const current = Math.min(page, last)
  return (
    <View style={styles.section}>
      <View style={[styles.head, { borderColor: roles.text }]}>
        <AppTranslatableText variant="title" role="heading" aria-level={2} style={styles.title}>
          {title}
        </AppTranslatableText>
        <IconButton
          icon="chevronLeft"
          label="Anterior"
          size={22}
          disabled={current === 0}
          onPress={() => setPage(current - 1)}
        />
        <IconButton
          icon="chevronRight"
          label="Siguiente"
          size={22}
          disabled={current === last}
          onPress={() => setPage(current + 1)}
        />
      </View>
      <View style={{ height: isTablet ? 300 : 365 }}>
        <Pager
          count={items.length}
          index={current}
          onIndexChange={setPage}
          renderPage={(index) => {
            const article = items[index]
            return article && <CarouselCard article={article} isWide={isTablet} onPress={onItemTap} />
          }}
          label={`Carrusel de ${title}`}
          hint="Deslice horizontalmente para ver más contenido"
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: space.xl, paddingBottom: space.xl },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 48, borderTopWidth: 2 },
  title: { flex: 1 },
})
