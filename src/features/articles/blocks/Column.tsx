import { createContext, type ReactNode, useContext } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { readingWidth, space, useIsTablet } from '@/ui/theme'

const InColumn = createContext(false)

/** The column of text: the screen's width on phones, never wider than reads well. Inside itself it adds nothing. */
export function Column({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const isTablet = useIsTablet()
  if (useContext(InColumn)) return <View style={style}>{children}</View>
  return (
    <InColumn.Provider value>
      <View style={[styles.column, isTablet && styles.onTablet, style]}>{children}</View>
    </InColumn.Provider>
  )
}

const tabletMargin = 80

const styles = StyleSheet.create({
  column: { width: '100%', alignSelf: 'center', paddingHorizontal: space.xl },
  onTablet: { maxWidth: readingWidth + 2 * tabletMargin, paddingHorizontal: tabletMargin },
})
