import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { MenuItem } from '../model/MenuItem'

export interface SectionTabsProps {
  label: string
  sections: readonly MenuItem[]
  /** The place of the open section. */
  selected: number
  onSectionTap: (item: MenuItem) => void
  style: StyleProp<ViewStyle>
  children: ReactNode
}
