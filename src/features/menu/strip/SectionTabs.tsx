import { View } from 'react-native'
import type { SectionTabsProps } from './SectionTabsProps'

export function SectionTabs({ label, style, children }: SectionTabsProps) {
  return (
    <View role="tablist" accessibilityLabel={label} style={style}>
      {children}
    </View>
  )
}
