import { createContext, type ReactNode, useContext } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { readingWidth, space, useIsTablet } from '@/ui/theme'

const InColumn = createContext(false)

interface ColumnProps {
  children: ReactNode
  style?: StyleProp<ViewStyle>
  /** For what is leafed through: from edge to edge on phones, as wide as the text on tablets. */
  isWide?: boolean
}

/**
 * The column of text: the screen's width on phones, never wider than reads well. Words, pictures and names begin at one edge.
 * Inside itself it adds nothing.
 */
export function Column({ children, style, isWide = false }: ColumnProps) {
  const isTablet = useIsTablet()
  // Held sideways, a small phone may have its own buttons there.
  const { left, right } = useSafeInsets()
  const paddingHorizontal = isTablet ? tabletMargin : Math.max(space.xl, left, right)
  const isColumn = isTablet || !isWide
  if (useContext(InColumn)) return <View style={style}>{children}</View>
  return (
    <InColumn.Provider value={isColumn}>
      <View style={[isColumn && [styles.column, { paddingHorizontal }], isTablet && styles.onTablet, style]}>
        {children}
      </View>
    </InColumn.Provider>
  )
}

const tabletMargin = 80

const styles = StyleSheet.create({
  column: { width: '100%', alignSelf: 'center' },
  onTablet: { maxWidth: readingWidth + 2 * tabletMargin },
})
