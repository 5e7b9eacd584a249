import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { space, useTheme } from '@/ui/theme'

interface PagedCarouselProps {
  label: string
  count: number
  page: number
  onPage: (page: number) => void
  renderPage: (page: number) => ReactNode
  /** Width by height of every page. */
  aspectRatio: number
}

/** One item a page: swipe, or use the two buttons under it. */
export function PagedCarousel({ label, count, page, onPage, renderPage, aspectRatio }: PagedCarouselProps) {
  const { roles } = useTheme()
  return (
    <View>
      <View style={{ aspectRatio }}>
        <Pager
          count={count}
          index={page}
          onIndexChange={onPage}
          renderPage={renderPage}
          label={label}
          hint="Deslice horizontalmente para ver más contenido"
        />
      </View>
      {count > 1 && (
        <View style={styles.controls}>
          <IconButton
            icon="chevronLeft"
            label="Anterior"
            disabled={page === 0}
            onPress={() => onPage(page - 1)}
          />
          <PageDots
            count={count}
            current={page}
            activeColor={roles.accent}
            inactiveColor={roles.fieldOutline}
          />
          <IconButton
            icon="chevronRight"
            label="Siguiente"
            disabled={page === count - 1}
            onPress={() => onPage(page + 1)}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.s,
  },
})
