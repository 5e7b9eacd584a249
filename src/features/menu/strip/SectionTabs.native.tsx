import { useEffect, useState } from 'react'
import { type AccessibilityActionEvent, AccessibilityInfo, Platform, StyleSheet, View } from 'react-native'
import { isListening } from '@/platform/screenReader/isListening'
import { useTranslated, useTranslations } from '@/ui/text/translation/useTranslated'
import type { SectionTabsProps } from './SectionTabsProps'

/** iPhones have these gestures by themselves, and would offer them once more under their English names. */
const actions =
  Platform.OS === 'android' ? ['increment', 'decrement', 'activate'].map((name) => ({ name })) : undefined

/**
 * Readers who listen would pass two dozen tabs on their way to the first story. To them the strip is one control, whose
 * sections follow each other under a swipe up or down; two taps open the one that was said last.
 */
export function SectionTabs(props: SectionTabsProps) {
  const { label, sections, selected, onSectionTap, style, children } = props
  const [place, setPlace] = useState(selected)
  useEffect(() => setPlace(selected), [selected])
  const titles = sections.map(({ title }) => title)
  const names = useTranslations(titles) ?? titles
  const isOne = isListening()
  const hint = useTranslated(
    isOne
      ? 'Deslice hacia arriba o abajo para elegir y toque dos veces para abrir'
      : 'Deslice horizontalmente para ver más secciones',
  )

  const open = () => {
    const section = sections[place]
    if (section) onSectionTap(section)
  }
  const act = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    if (actionName === 'activate') return open()
    const next = place + (actionName === 'increment' ? 1 : -1)
    const name = names[next]
    if (name === undefined) return
    setPlace(next)
    AccessibilityInfo.announceForAccessibility(name)
  }
  return (
    <View
      accessibilityLabel={label}
      accessibilityHint={hint}
      style={styles.strip}
      {...(isOne
        ? {
            accessible: true,
            accessibilityRole: 'adjustable',
            accessibilityValue: { text: names[place] },
            accessibilityActions: actions,
            onAccessibilityAction: act,
            onAccessibilityTap: open,
          }
        : { role: 'tablist' })}
    >
      <View importantForAccessibility={isOne ? 'no-hide-descendants' : 'auto'} style={style}>
        {children}
      </View>
    </View>
  )
}

// As high as the strip. Phones take a share of a height that nothing says for one of all the room there is.
const styles = StyleSheet.create({ strip: { flexDirection: 'row' } })
