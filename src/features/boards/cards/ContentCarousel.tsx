import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRowState } from '@/ui/lists/useRowState'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { space, useTheme } from '@/ui/theme'

interface ContentCarouselProps {
  /** Each with a key of its own. */
  pages: readonly ReactElement[]
  width: number
  height: number
}

/** Pages to swipe through, with a dot for each. One page needs neither. */
export function ContentCarousel({ pages, width, height }: ContentCarouselProps) {
  const { roles } = useTheme()
  // The next lead of an emergency begins with its own first picture.
  const [chosen, setCurrent] = useRowState(`page ${pages[0]?.key}`, 0)
  // A newer edition may have fewer.
  const current = Math.min(chosen, pages.length - 1)
  if (pages.length < 2) return pages[0] ? <View style={{ width, height }}>{pages[0]}</View> : null
  return (
    <View style={styles.carousel}>
      <View style={{ width, height }}>
        <Pager
          count={pages.length}
          index={current}
          onIndexChange={setCurrent}
          renderPage={(index) => pages[index]}
          label="Carrusel de contenido"
          hint="Deslice horizontalmente para ver más contenido"
        />
      </View>
      <PageDots
        count={pages.length}
        current={current}
        activeColor={roles.accent}
        inactiveColor={roles.fieldOutline}
      />
    </View>
  )
}

const styles = StyleSheet.create({ carousel: { gap: space.xl } })
