import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, type ViewStyle } from 'react-native'
import { useStripPlace } from '@/ui/lists/useStripPlace'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { useHint } from '@/ui/text/useHint'
import { space } from '@/ui/theme'

interface SidewaysListProps {
  /** Of the board. */
  name: string
  margin: number
  children: ReactNode
}

/** Cards to leaf through; the list runs to the edges of the screen. */
export function SidewaysList({ name, margin, children }: SidewaysListProps) {
  return (
    <ScrollView
      {...useStripPlace()}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="region"
      accessibilityLabel={useTranslatedParts(['Lista horizontal de', name], ' ')}
      accessibilityHint={useHint('Deslice horizontalmente para ver más contenido')}
      style={[endsHere, { marginHorizontal: -margin }]}
      contentContainerStyle={[styles.list, { paddingHorizontal: margin }]}
    >
      {children}
    </ScrollView>
  )
}

/** Past the last card the swipe does not go on to the next section. */
const endsHere = { overscrollBehaviorX: 'contain' } as ViewStyle

const styles = StyleSheet.create({ list: { gap: space.m } })
