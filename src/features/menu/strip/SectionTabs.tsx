import { View } from 'react-native'
import { tabKeys } from '../tabKeys'
import type { SectionTabsProps } from './SectionTabsProps'

export function SectionTabs({ label, style, children }: SectionTabsProps) {
  return (
    <View role="tablist" accessibilityLabel={label} style={style} {...tabKeys}>
      {children}
    </View>
  )
}
