import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { usePageColumn } from './usePageColumn'

interface PageColumnProps {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** For whatever stands between the boards of a page. */
export function PageColumn({ style, children }: PageColumnProps) {
  const { width, margin } = usePageColumn()
  return <View style={[{ alignSelf: 'center', width, marginHorizontal: margin }, style]}>{children}</View>
}
